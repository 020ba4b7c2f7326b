import { loadAsync } from 'expo-font';
import { Platform } from 'react-native';

/**
 * The build puts the font files into the phone's app (app.config.js). Only iOS needs help: it knows a font by the name
 * in its file, and the display face goes by another one here.
 */
export async function loadFonts() {
  if (Platform.OS !== 'ios') return;
  await loadAsync({
    'ITCAvantGardeStd-Md': require('@expo-google-fonts/outfit/500Medium/Outfit_500Medium.ttf'),
    'ITCAvantGardeStd-Demi': require('@expo-google-fonts/outfit/600SemiBold/Outfit_600SemiBold.ttf'),
  });
}
