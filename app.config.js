const { firebaseFiles, readSettings } = require('./settings/read');

const { linkDomain, mapsKeyAndroid, mapsKeyIos, googleClientIdIos } = readSettings();
const firebase = firebaseFiles();
const images = './src/assets/images';
const fonts = './node_modules/@expo-google-fonts';

/** The font files under the names that the screens use. iOS takes the name from the file (src/shell/fonts.ts). */
const fontFiles = {
  'Roboto-Light': `${fonts}/roboto/300Light/Roboto_300Light.ttf`,
  'Roboto-Regular': `${fonts}/roboto/400Regular/Roboto_400Regular.ttf`,
  Roboto: `${fonts}/roboto/400Regular/Roboto_400Regular.ttf`,
  'Roboto-Medium': `${fonts}/roboto/500Medium/Roboto_500Medium.ttf`,
  'Roboto-Bold': `${fonts}/roboto/700Bold/Roboto_700Bold.ttf`,
  'ITCAvantGardeStd-Md': `${fonts}/outfit/500Medium/Outfit_500Medium.ttf`,
  'ITCAvantGardeStd-Demi': `${fonts}/outfit/600SemiBold/Outfit_600SemiBold.ttf`,
};

/** An iPhone would keep the answers of the back end, patients' data among them, readable in a file. */
function withoutHttpCache(config) {
  const { withAppDelegate } = require('expo/config-plugins');
  const start = '    let delegate = ReactNativeDelegate()\n';
  return withAppDelegate(config, ({ modResults, ...rest }) => {
    if (!modResults.contents.includes(start)) throw new Error('AppDelegate.swift starts in another way');
    const contents = modResults.contents.replace(
      start,
      `    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider {
      let configuration = URLSessionConfiguration.default
      configuration.httpCookieAcceptPolicy = .always
      configuration.urlCache = nil
      return configuration
    }
${start}`,
    );
    return { ...rest, modResults: { ...modResults, contents } };
  });
}

/** Google's maps and sign-in are static libraries on iPhones, so those of Firebase have to be as well. */
const firebaseOnIphones = [
  ['@react-native-firebase/app', { ios: { disableSPM: true } }],
  ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
  [
    'expo-build-properties',
    {
      ios: {
        useFrameworks: 'static',
        forceStaticLinking: ['RNFBAnalytics', 'RNFBApp', 'RNFBPerf', 'RNFBRemoteConfig'],
      },
    },
  ],
];

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Halwen',
  slug: 'halwen',
  version: '1.0.0',
  scheme: 'halwenapp',
  orientation: 'portrait',
  userInterfaceStyle: 'light', // the phone's own dark mode would hide the clock and darken its dialogs
  icon: `${images}/app-icon.png`,
  experiments: { reactCompiler: true },
  web: {
    bundler: 'metro',
    output: 'single',
    favicon: `${images}/favicon.png`,
    themeColor: '#F2F6FB',
    description: 'Shop, order medicine and use your Perkline card.',
  },
  ios: {
    bundleIdentifier: 'example.halwen.app',
    googleServicesFile: firebase.ios,
    // Firebase would report each request by itself, with the customer's e-mail address in it: the app reports its own.
    infoPlist: { firebase_performance_instrumentation_enabled: false },
    associatedDomains: [`applinks:${linkDomain}`, `applinks:*.${linkDomain}`],
  },
  android: {
    package: 'example.halwen.app',
    googleServicesFile: firebase.android,
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    // Libraries bring these; the app neither draws over others nor counts steps, and shows no advertisements.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.ACTIVITY_RECOGNITION',
      'com.google.android.gms.permission.AD_ID',
    ],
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
    withoutHttpCache,
    ...(firebase.ios ? firebaseOnIphones : []),
    'expo-asset',
    [
      'expo-font',
      {
        android: {
          fonts: Object.entries(fontFiles).map(([fontFamily, path]) => ({
            fontFamily,
            fontDefinitions: [{ path, weight: 400 }],
          })),
        },
        ios: { fonts: [...new Set(Object.values(fontFiles))].filter((path) => path.includes('roboto')) },
      },
    ],
    'expo-image',
    'expo-secure-store',
    ['expo-sensors', { motionPermission: false }],
    '@react-native-community/datetimepicker',
    // Google hands the customer back to the app through its client identifier, read backwards.
    ['@react-native-google-signin/google-signin', { iosUrlScheme: googleClientIdIos.split('.').reverse().join('.') }],
    [
      'expo-camera',
      {
        cameraPermission:
          'Halwen scans barcodes, and takes photos of prescriptions and medical aid cards, and for your profile.',
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: 'Halwen sends photos of your prescriptions, and one for your profile.',
        microphonePermission: false,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Halwen finds the stores near you.',
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
      },
    ],
    // The maps on both phones are Google's, which knows the app by its key.
    ['react-native-maps', { androidGoogleMapsApiKey: mapsKeyAndroid, iosGoogleMapsApiKey: mapsKeyIos }],
    ['expo-local-authentication', { faceIDPermission: 'Halwen signs you in with Face ID.' }],
    ['expo-splash-screen', { image: `${images}/splash.png`, imageWidth: 240, backgroundColor: '#ffffff' }],
  ],
};
