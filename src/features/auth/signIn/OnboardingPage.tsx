import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { dBConstants } from '../../../core/dBConstants';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { Loader } from '../../../shell/widgets/Loader';
import { Blocks } from '../../content/Blocks';
import { keptPage } from '../../content/contentPage';
import { FadingButton } from './FadingButton';
import { getWalkthrough } from './walkthrough';

/** What the app can do, in slides: the first screen of a phone on which nobody has signed in yet. */
export function OnboardingPage({ navigation }: PageProps<'OnboardingPage'>) {
  const [components, setComponents] = useState(() => keptPage(dBConstants.OnboardingLandingUrl)?.components); // none while loading
  const palette = usePalette();
  const styles = pageStyles(palette);

  useEffect(() => {
    getWalkthrough().then(setComponents);
  }, []);

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <Header skip color={palette.GrayShadowBackgroundColor} />
      <ScrollView bounces={false} contentContainerStyle={styles.slides}>
        <Blocks page={{ components }} />
      </ScrollView>
      <View style={styles.buttons}>
        <FadingButton
          width={widthPx(155.5)}
          height={heightPx(48)}
          onPress={() =>
            navigation.navigate(pageConstants.RegistrationNavigator, { screen: pageConstants.EnterPerklinePage })
          }
        >
          {appConstants.CreateAccount}
        </FadingButton>
        <FadingButton
          isOutlined
          width={widthPx(155.5)}
          height={heightPx(48)}
          onPress={() => navigation.navigate(pageConstants.LoginPage)}
        >
          {appConstants.SignIn}
        </FadingButton>
      </View>
      <Loader showLoader={!components} />
    </SafeAreaView>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayShadowBackgroundColor },
    slides: { flexGrow: 1, justifyContent: 'center' },
    buttons: {
      paddingTop: heightPx(16),
      paddingBottom: heightPx(30),
      flexDirection: 'row',
      justifyContent: 'center',
      gap: widthPx(16),
    },
  }),
);
