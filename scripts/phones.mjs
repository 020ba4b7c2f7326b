// Proves the phones' builds as far as a machine without their toolchains can: the releases of both, whose roads are
// walked without a phone (test/phones), and the generated native projects with what they ask of the phone.
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join, parse } from 'node:path';
import { buildPage, codeOf, installPackages, releases, run } from './setUp.mjs';

await installPackages();
const folder = mkdtempSync(join(tmpdir(), 'halwen-phones-'));
process.on('exit', () => rmSync(folder, { recursive: true }));

// As for a release, the settings lie outside of the project. Android's release is linked to Firebase, the other is not:
// so both ways are proven.
const settings = join(folder, 'settings', 'release.json');
cpSync('test/phones/google-services.json', join(folder, 'settings', 'google-services.json'));
const given = JSON.parse(readFileSync(process.env.HALWEN_SETTINGS, 'utf8'));
writeFileSync(settings, JSON.stringify({ ...given, firebaseAndroid: 'google-services.json', firebaseIos: 'none' }));
process.env.HALWEN_SETTINGS = settings;

const { linkDomain, mapsKeyAndroid, mapsKeyIos, googleClientIdIos } = given;
const androidPermission = (name) => `<uses-permission android:name="android.permission.${name}"/>`;
const iosText = (key, text) => `<key>${key}</key><string>${text}</string>`;

/** What must stand in the native projects, and what must not: a permission too many scares people off. */
const nativeFiles = {
  'android/app/src/main/AndroidManifest.xml': {
    has: [
      ...['CAMERA', 'ACCESS_FINE_LOCATION', 'USE_BIOMETRIC', 'POST_NOTIFICATIONS'].map(androidPermission),
      '<data android:scheme="halwenapp"/>',
      `<data android:scheme="https" android:host="${linkDomain}"/>`,
      `<data android:scheme="https" android:host="*.${linkDomain}"/>`,
      `<data android:scheme="http" android:host="${linkDomain}"/>`,
      `<meta-data android:name="com.google.android.geo.API_KEY" android:value="${mapsKeyAndroid}"/>`,
    ],
    lacks: [
      ...['RECORD_AUDIO', 'SYSTEM_ALERT_WINDOW', 'ACTIVITY_RECOGNITION'].map(androidPermission),
      'android:usesCleartextTraffic="true"',
    ],
  },
  // Only development builds may speak plain http, which the local back end needs.
  'android/app/src/debug/AndroidManifest.xml': { has: ['android:usesCleartextTraffic="true"'], lacks: [] },
  'android/app/src/main/res/values/strings.xml': {
    has: ['<string name="expo_system_ui_user_interface_style" translatable="false">light</string>'],
    lacks: [],
  },
  'android/app/build.gradle': { has: ["apply plugin: 'com.google.gms.google-services'"], lacks: [] },
  'ios/Halwen/Info.plist': {
    has: [
      iosText(
        'NSCameraUsageDescription',
        'Halwen scans barcodes, and takes photos of prescriptions and medical aid cards, and for your profile.',
      ),
      iosText('NSPhotoLibraryUsageDescription', 'Halwen sends photos of your prescriptions, and one for your profile.'),
      iosText('NSLocationWhenInUseUsageDescription', 'Halwen finds the stores near you.'),
      iosText('NSFaceIDUsageDescription', 'Halwen signs you in with Face ID.'),
      '<string>halwenapp</string>',
      '<key>firebase_performance_instrumentation_enabled</key><false/>',
      `<string>${googleClientIdIos.split('.').reverse().join('.')}</string>`,
    ],
    lacks: ['NSMicrophoneUsageDescription', 'NSLocationAlwaysUsageDescription', 'NSMotionUsageDescription'],
  },
  'ios/Halwen/AppDelegate.swift': {
    has: ['configuration.urlCache = nil', `GMSServices.provideAPIKey("${mapsKeyIos}")`],
    lacks: ['FirebaseApp'],
  },
  'ios/Podfile': { has: ["pod 'react-native-maps/Google'"], lacks: ['react-native-google-maps'] },
  'ios/Halwen/Halwen.entitlements': {
    has: [`<string>applinks:${linkDomain}</string>`, `<string>applinks:*.${linkDomain}</string>`],
    lacks: [],
  },
};

const compilers = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' };

/** The phones' own compiler has to understand the code. */
async function compile(code) {
  const compiler = join('node_modules/hermes-compiler/hermesc', compilers[process.platform], 'hermesc');
  const outcome = await run([compiler, '-emit-binary', '-O0', '-w', '-out', join(folder, parse(code).name), code]);
  return outcome.code ? [outcome.output] : [];
}

const roads = readdirSync('test/phones/roads').map((file) => parse(file).name);

/** Walks every road on a phone of its own, a few at a time. */
async function walkRoads(system) {
  const faults = [];
  const waiting = [...roads];
  const walker = async () => {
    for (let road = waiting.shift(); road; road = waiting.shift()) {
      const walk = () => run(['node', '--import', 'tsx', 'test/phones/run.ts', system, road, codeOf(system)]);
      const first = await walk();
      const { code, output } = first.code ? await walk() : first; // a busy machine may be too slow once
      if (code) faults.push(`${road}: ${output.trimEnd()}`);
    }
  };
  await Promise.all(Array.from({ length: Math.max(1, availableParallelism() / 2) }, walker));
  return faults;
}

async function releaseOf(system) {
  await buildPage(releases[system]);
  const faults = await Promise.all([compile(codeOf(system)), walkRoads(system)]);
  return faults.flat();
}

/** Generated in a copy, since the generator writes into the project that it stands in. */
async function nativeProjects() {
  const project = join(folder, 'project');
  for (const file of ['app.config.js', 'package.json', 'index.ts', 'settings', 'src/assets/images']) {
    cpSync(file, join(project, file), { recursive: true });
  }
  symlinkSync(join(process.cwd(), 'node_modules'), join(project, 'node_modules'));
  const { code, output } = await run(['expo', 'prebuild', '--no-install', project]);
  if (code) return [output];
  return Object.entries(nativeFiles).flatMap(([file, { has, lacks }]) => {
    const text = readFileSync(join(project, file), 'utf8').replace(/>\s+</g, '><');
    return [
      ...has.filter((part) => !text.includes(part)).map((part) => `${file} lacks ${part}`),
      ...lacks.filter((part) => text.includes(part)).map((part) => `${file} has ${part}`),
    ];
  });
}

/** Android knows a picture by the letters, digits and underscores of its name: of two that agree in those, one is lost. */
async function pictureNames() {
  const files = readdirSync('src/assets/images');
  const names = files.map((file) =>
    parse(file)
      .name.toLowerCase()
      .replace(/[^a-z0-9_]/g, ''),
  );
  return files
    .filter((_file, place) => names.indexOf(names[place]) < place)
    .map((file) => `${file} takes another's place`);
}

const proofs = {
  [`Android release, ${roads.length} roads`]: () => releaseOf('android'),
  [`iOS release, ${roads.length} roads`]: () => releaseOf('ios'),
  'Native projects': nativeProjects,
  'Picture names': pictureNames,
};

const outcomes = await Promise.all(
  Object.entries(proofs).map(async ([name, prove]) => {
    const start = Date.now();
    const faults = await prove().catch((error) => [error.message]);
    const seconds = Math.round((Date.now() - start) / 1000);
    console.log(`${faults.length ? '✗' : '✓'} ${name} (${seconds} s)`, ...faults.map((fault) => `\n${fault}`));
    return faults.length === 0;
  }),
);
const passed = outcomes.filter(Boolean).length;
console.log(`\nphones: ${passed} passed, ${outcomes.length - passed} failed`);
process.exit(passed < outcomes.length ? 1 : 0);
