import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { dBConstants } from '../../core/dBConstants';
import { imageConstants } from '../../core/imageConstants';
import { Utility } from '../../core/Utility';
import { sensor } from '../../platform/biometrics';
import { openAppSettings } from '../../platform/links';
import { TrackError } from '../../platform/trackError';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { useOneAtATime } from '../../shell/useOneAtATime';
import { openSheet } from '../../shell/widgets/openSheet';
import { Picture } from '../../shell/widgets/Picture';
import { SlidingWindow } from '../../shell/widgets/SlidingWindow';
import { Text } from '../../shell/widgets/Text';
import { TextLink } from '../../shell/widgets/TextLink';
import { FadingButton } from './signIn/FadingButton';

/** Offers a customer who has just signed in with a password to use finger or face from now on. */
export const offerBiometrics = () => openSheet<void>((close) => <BiometricsModal closeDisplay={close} />);

function BiometricsModal({ closeDisplay }: { closeDisplay: () => void }) {
  const { run } = useOneAtATime();
  const styles = modalStyles(usePalette());

  const closeAndAllowForApp = () =>
    run(async () => {
      await allowForApp().catch(TrackError);
      closeDisplay();
    });

  return (
    <SlidingWindow label={appConstants.LogInWith}>
      <SafeAreaView edges={['bottom']} style={styles.page}>
        <Header close onBack={closeDisplay} />
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.phone}>
            <Picture source={imageConstants.RectangleFaceId} width="100%" height="100%" style={styles.frame} />
            <View style={styles.square}>
              <Picture source={imageConstants.Settings} width={heightPx(45)} height={heightPx(110)} />
            </View>
          </View>
          <Text role="heading" isTitle style={styles.title}>
            {appConstants.LogInWith}
          </Text>
          <Text style={styles.description}>{appConstants.BiometricsDescription}</Text>
          <FadingButton width={widthPx(327)} onPress={closeAndAllowForApp}>
            {`${appConstants.EnableBtnText}biometrics`}
          </FadingButton>
          <View style={styles.later}>
            <TextLink role="button" onPress={closeDisplay}>
              {appConstants.MaybeLater}
            </TextLink>
          </View>
        </ScrollView>
      </SafeAreaView>
    </SlidingWindow>
  );
}

/** Where no finger or face is set up yet, the phone's settings open. */
async function allowForApp() {
  const { kind } = await sensor();
  if (kind) await Utility.setSecureValue(dBConstants.IsBiometric, true);
  else openAppSettings().catch(TrackError);
}

const modalStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    content: { flexGrow: 1, paddingVertical: heightPx(24), alignItems: 'center', backgroundColor: palette.Gray500 },
    // One scale for all of it, else the parts would drift apart on a short phone.
    phone: { width: heightPx(224.66), height: heightPx(347.9) },
    frame: { borderRadius: 24 },
    square: {
      position: 'absolute',
      top: heightPx(90.79),
      left: heightPx(57.66),
      width: heightPx(110),
      height: heightPx(110),
      borderRadius: 8,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.GrayWhite,
    },
    title: {
      marginTop: heightPx(24),
      fontFamily: 'ITCAvantGardeStd-Demi',
      fontSize: fontPx(24),
      lineHeight: fontPx(30),
      textAlign: 'center',
      color: palette.PrimaryDarkColor,
    },
    description: {
      width: widthPx(311),
      marginTop: heightPx(8),
      marginBottom: heightPx(24),
      ...typeScale.lead,
      textAlign: 'center',
      color: palette.Gray800,
    },
    later: { marginTop: heightPx(8) },
  }),
);
