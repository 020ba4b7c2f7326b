// npm run bench: how long people wait for the app, told as ratios to empty apps that are built and served alike, so
// that the numbers of two machines compare. Runs of both alternate; the medians count.
import { mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildPage, findChromium, installChromium, installPackages, pages, run, serve } from './setUp.mjs';

await Promise.all([installPackages(), installChromium()]);
const { chromium } = await import('@playwright/test');
const { tsImport } = await import('tsx/esm/api');
const { signIn } = await tsImport('../test/journeys/signIn.ts', import.meta.url);

const emptyApp = `
  import { registerRootComponent } from 'expo';
  import { Text, View } from 'react-native';

  registerRootComponent(() => <View><Text>Empty</Text></View>);
`;

const emptyTabs = `
  import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
  import { NavigationContainer } from '@react-navigation/native';
  import { registerRootComponent } from 'expo';
  import { Text } from 'react-native';

  const Tab = createBottomTabNavigator();
  const Page = ({ route }) => <Text>{route.name}</Text>;

  registerRootComponent(() => (
    <NavigationContainer>
      <Tab.Navigator screenOptions={{ headerShown: false }}>
        {['MyHalwen', 'Shop', 'Perkline', 'Pharmacy', 'Cart'].map((name) => (
          <Tab.Screen key={name} name={name} component={Page} />
        ))}
      </Tab.Navigator>
    </NavigationContainer>
  ));
`;

/** Builds and serves a page that shares only its libraries with the app. */
async function serveEmpty(source) {
  const project = mkdtempSync(join(tmpdir(), 'halwen-bench-'));
  process.on('exit', () => rmSync(project, { recursive: true }));
  symlinkSync(join(process.cwd(), 'node_modules'), join(project, 'node_modules'));
  const app = { name: 'Empty', slug: 'empty', experiments: { reactCompiler: true }, web: { bundler: 'metro' } };
  writeFileSync(join(project, 'package.json'), JSON.stringify({ name: 'empty', version: '1.0.0', main: 'index.js' }));
  writeFileSync(join(project, 'app.json'), JSON.stringify({ expo: app }));
  writeFileSync(join(project, 'index.js'), source);
  const page = join(project, 'dist');
  const { code, output } = await run(['expo', 'export', '--platform', 'web', '--output-dir', page, project]);
  if (code) throw new Error(output);
  return serve(page, '0');
}

const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

const halwen = await serve(await buildPage(pages.app), '0');
const browser = await chromium.launch({ executablePath: findChromium() });
const newPage = () => browser.newPage({ viewport: { width: 375, height: 812 }, deviceScaleFactor: 2 });

/** From opening the page with an empty cache to its first text, which comes with the whole first screen. */
async function measureStart(address) {
  const page = await newPage();
  await page.addInitScript(() => {
    const look = () => {
      if (!document.querySelector('#root [dir=auto]')) return requestAnimationFrame(look);
      requestAnimationFrame(() => {
        window.firstScreen = performance.now();
      });
    };
    look();
  });
  await page.goto(address);
  await page.waitForFunction(() => window.firstScreen);
  const start = await page.evaluate(() => {
    const loaded = ['navigation', 'resource']
      .flatMap((type) => performance.getEntriesByType(type))
      .filter(({ responseEnd }) => responseEnd < window.firstScreen);
    const sum = (size) => loaded.reduce((total, entry) => total + entry[size], 0);
    return { time: window.firstScreen, transferred: sum('transferSize'), raw: sum('decodedBodySize') };
  });
  await page.close();
  return start;
}

async function compareStarts() {
  const starts = { Halwen: [], 'an empty app': [] };
  const addresses = [halwen, await serveEmpty(emptyApp)];
  for (let turn = 0; turn <= 15; turn++) {
    for (const [index, measured] of Object.values(starts).entries()) {
      const start = await measureStart(addresses[index]);
      if (turn) measured.push(start); // the first turn warms the servers up
    }
  }
  console.log('From opening the page to its first usable screen:');
  const times = Object.entries(starts).map(([name, measured]) => {
    const [time, transferred, raw] = ['time', 'transferred', 'raw'].map((key) =>
      median(measured.map((one) => one[key])),
    );
    const sizes = `${Math.round(transferred / 1000)} kB transferred, ${Math.round(raw / 1000)} kB raw`;
    console.log(`  ${name}: ${Math.round(time)} ms, ${sizes}`);
    return time;
  });
  console.log(`  ratio ${(times[0] / times[1]).toFixed(2)} (aim: 1.5 or less)`);
}

/**
 * From a tap on a tab to the frame after the one in which its screen has drawn content of its own: a text outside all
 * buttons and tabs. A placeholder has none, and blocks and pictures that come later are not waited for.
 */
const measureTap = (page, name) =>
  page.getByRole('tab', { name }).evaluate(async (tab) => {
    const frame = () => new Promise(requestAnimationFrame);
    const isContent = (text) =>
      text.textContent && !text.closest('[role=button], [role=tab], a') && text.checkVisibility();
    const isDrawn = () => tab.ariaSelected === 'true' && [...document.querySelectorAll('[dir=auto]')].some(isContent);
    const tapped = performance.now();
    tab.click();
    do await frame();
    while (!isDrawn());
    await frame();
    return performance.now() - tapped;
  });

async function compareTabs() {
  const signedIn = await newPage();
  await signIn(signedIn, halwen, 'thandi');
  const empty = await newPage();
  await empty.goto(await serveEmpty(emptyTabs));
  const taps = { Halwen: [], 'empty tabs': [] };
  for (const page of [signedIn, empty]) {
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  }
  for (let turn = 0; turn <= 8; turn++) {
    for (const name of ['Shop', 'Perkline', 'Pharmacy', 'MyHalwen']) {
      for (const [index, measured] of Object.values(taps).entries()) {
        const page = [signedIn, empty][index];
        await page.bringToFront();
        const time = await measureTap(page, name);
        if (turn) measured.push(time);
        await page.waitForTimeout(500); // what comes later must not slow the next tap down
      }
    }
  }
  console.log('From a tap on a tab to its screen, on a processor four times slower:');
  const times = Object.entries(taps).map(([name, measured]) => {
    console.log(`  ${name}: ${Math.round(median(measured))} ms`);
    return median(measured);
  });
  console.log(`  ratio ${(times[0] / times[1]).toFixed(2)} (aim: 2 or less)`);
}

await compareStarts();
await compareTabs();
await browser.close();
process.exit();
