import { delay } from '../platform/delay';
import { quietMoment } from '../platform/quietMoment';
import { TrackError } from '../platform/trackError';

const files = {
  'Roboto-Regular': require('@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf'),
  'Roboto-Medium': require('@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf'),
  'ITCAvantGardeStd-Demi': require('@expo-google-fonts/outfit/600SemiBold/Outfit_600SemiBold.ttf'),
  Roboto: require('@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf'),
  'Roboto-Light': require('@expo-google-fonts/roboto/300Light/Roboto_300Light.ttf'),
  'Roboto-Bold': require('@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf'),
  'ITCAvantGardeStd-Md': require('@expo-google-fonts/outfit/500Medium/Outfit_500Medium.ttf'),
};

const fetched = (families: string[]) => Promise.all(families.map((family) => document.fonts.load(`16px "${family}"`)));

/**
 * Names the font files to the browser and fetches those that every first screen needs. A slow connection doesn't hold the
 * screen back for long: it then shows its texts in another face until theirs is there. The other files come later.
 */
export async function loadFonts() {
  const faces = Object.entries(files).map(
    ([family, file]) => `@font-face { font-family: "${family}"; src: url("${file}"); font-display: swap; }`,
  );
  const style = document.createElement('style');
  style.textContent = faces.join('\n');
  document.head.append(style);

  const families = Object.keys(files);
  const first = fetched(families.slice(0, 3));
  first
    .then(quietMoment)
    .then(() => fetched(families.slice(3)))
    .catch(TrackError);
  await Promise.race([first, delay(1500)]);
}
