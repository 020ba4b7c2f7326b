const { readSettings } = require('./settings/read');

const { linkDomain, mapsKeyAndroid, mapsKeyIos } = readSettings();
const images = './src/assets/images';

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Halwen',
  slug: 'halwen',
  version: '1.0.0',
  scheme: 'halwenapp',
  orientation: 'portrait',
  icon: `${images}/app-icon.png`,
  userInterfaceStyle: 'light',
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single', favicon: `${images}/favicon.png` },
  ios: {
    bundleIdentifier: 'example.halwen.app',
    associatedDomains: [`applinks:${linkDomain}`, `applinks:*.${linkDomain}`],
    config: { googleMapsApiKey: mapsKeyIos },
  },
  android: {
    package: 'example.halwen.app',
    config: { googleMaps: { apiKey: mapsKeyAndroid } },
    adaptiveIcon: {
      foregroundImage: `${images}/app-icon-foreground.png`,
      backgroundImage: `${images}/app-icon-background.png`,
      monochromeImage: `${images}/app-icon-monochrome.png`,
    },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: [
          { scheme: 'https', host: linkDomain },
          { scheme: 'https', host: `*.${linkDomain}` },
          { scheme: 'http', host: linkDomain },
        ],
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
  },
  plugins: [
    'expo-asset',
    'expo-font',
    'expo-image',
    'expo-notifications',
    'expo-secure-store',
    'expo-sensors',
    '@react-native-community/datetimepicker',
    [
      'expo-camera',
      { cameraPermission: 'Halwen scans barcodes with the camera.', microphonePermission: false, recordAudioAndroid: false },
    ],
    [
      'expo-image-picker',
      { photosPermission: 'Halwen sends photos of your prescriptions.', microphonePermission: false },
    ],
    ['expo-location', { locationWhenInUsePermission: 'Halwen finds the stores near you.' }],
    ['expo-local-authentication', { faceIDPermission: 'Halwen signs you in with Face ID.' }],
    ['expo-splash-screen', { image: `${images}/splash.png`, imageWidth: 240, backgroundColor: '#ffffff' }],
  ],
};
