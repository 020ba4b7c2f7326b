const files = {
  'Roboto-Light': require('@expo-google-fonts/roboto/300Light/Roboto_300Light.ttf'),
  'Roboto-Regular': require('@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf'),
  Roboto: require('@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf'),
  'Roboto-Medium': require('@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf'),
  'Roboto-Bold': require('@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf'),
  'ITCAvantGardeStd-Md': require('@expo-google-fonts/outfit/500Medium/Outfit_500Medium.ttf'),
  'ITCAvantGardeStd-Demi': require('@expo-google-fonts/outfit/600SemiBold/Outfit_600SemiBold.ttf'),
};

/** Names the font files to the browser, which fetches each when a text first needs it and meanwhile shows the text. */
export async function loadFonts() {
  const faces = Object.entries(files).map(
    ([family, file]) => `@font-face { font-family: "${family}"; src: url("${file}"); font-display: swap; }`,
  );
  const style = document.createElement('style');
  style.textContent = faces.join('\n');
  document.head.append(style);
}
