import { NavigationContainer } from '@react-navigation/native';
import { registerRootComponent } from 'expo';
import { type ComponentType, type ReactNode, useEffect } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { followBrowserHistory } from '../../src/platform/browserHistory';
import { colorThemes } from '../../src/shell/colorThemes';
import { loadFonts } from '../../src/shell/fonts';
import { navigationRef } from '../../src/core/navigationRef';
import { stackSettings } from '../../src/shell/returningRouter';
import { createStackNavigator } from '../../src/shell/stack';
import { Text } from '../../src/shell/widgets/Text';
import { SheetHost } from '../../src/shell/widgets/openSheet';
import { ToastHost, toastConfig } from '../../src/shell/widgets/toast';
import { formSamples } from './forms';
import { pageSamples } from './pages';
import { pieceSamples } from './pieces';
import { plainSamples } from './plain';
import { windowSamples } from './windows';

/** Samples that stand side by side, by their titles. */
export type Samples = { [title: string]: ComponentType };

const parts: { [title: string]: Samples } = {
  Plain: plainSamples,
  Pieces: pieceSamples,
  Forms: formSamples,
  Windows: windowSamples,
};
const { lightModeColor } = colorThemes;

const Stack = createStackNavigator<{ [title: string]: undefined }>();

/** Every widget of the kit in its states, to look and choose. A sheet that lies on a screen opens a page of its own. */
function Gallery() {
  useEffect(() => followBrowserHistory(navigationRef), []);
  return (
    <SafeAreaProvider>
      <NavigationContainer ref={navigationRef} theme={lightModeColor} documentTitle={{ enabled: false }}>
        <Stack.Navigator {...stackSettings}>
          <Stack.Screen name="Gallery" component={AllSamples} />
          {Object.entries(pageSamples).map(([title, Page]) => (
            <Stack.Screen key={title} name={title}>
              {({ navigation }) => (
                <View style={styles.page}>
                  <Link onPress={navigation.goBack}>Back to the gallery</Link>
                  <Page />
                </View>
              )}
            </Stack.Screen>
          ))}
        </Stack.Navigator>
        <SheetHost />
        <ToastHost config={toastConfig} />
      </NavigationContainer>
    </SafeAreaProvider>
  );
}

function AllSamples({ navigation }: { navigation: { navigate: (title: string) => void } }) {
  return (
    <ScrollView style={styles.page}>
      {Object.entries(parts).flatMap(([part, samples]) => [
        <Text key={part} role="heading" style={styles.part}>
          {part}
        </Text>,
        ...Object.entries(samples).map(([title, Sample]) => (
          <View key={title} role="region" aria-label={title} style={styles.card}>
            <Text style={styles.title}>{title}</Text>
            <Sample />
          </View>
        )),
      ])}
      <Text role="heading" style={styles.part}>
        Pages
      </Text>
      {Object.keys(pageSamples).map((title) => (
        <Link key={title} onPress={() => navigation.navigate(title)}>
          {title}
        </Link>
      ))}
    </ScrollView>
  );
}

/** Opens a page or a window of the gallery. */
export function Link({ onPress, children }: { onPress: () => void; children: ReactNode }) {
  return (
    <Pressable role="button" onPress={onPress} style={styles.link}>
      <Text style={styles.linkText}>{children}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: lightModeColor.colors.PrimaryBG },
  part: {
    margin: 16,
    fontFamily: 'ITCAvantGardeStd-Demi',
    fontSize: 26,
    color: lightModeColor.colors.PrimaryDarkColor,
  },
  card: { marginBottom: 8, paddingVertical: 16, gap: 12, alignItems: 'center', backgroundColor: '#ffffff' },
  title: { alignSelf: 'flex-start', marginLeft: 16, fontFamily: 'Roboto-Regular', fontSize: 12, color: '#606a7b' },
  link: { minHeight: 44, paddingHorizontal: 16, justifyContent: 'center' },
  linkText: { fontFamily: 'Roboto-Medium', fontSize: 14, color: lightModeColor.colors.PrimaryColor },
});

loadFonts();
registerRootComponent(Gallery);
