// npm run bench: how long people wait for the app, told as ratios to an empty app that is built and served alike, so
// that the numbers of two machines compare. Runs of both alternate; the medians count.
import { mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildPage, findChromium, installChromium, installPackages, pages, run, serve } from './setUp.mjs';

await Promise.all([installPackages(), installChromium()]);
const { chromium } = await import('@playwright/test');

const emptyApp = `
  import { registerRootComponent } from 'expo';
  import { Text, View } from 'react-native';

  registerRootComponent(() => (
    <View>
      <Text>Empty</Text>
    </View>
  ));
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

/** Builds a page that has nothing in common with the app but its libraries. */
async function buildEmpty(source) {
  const project = mkdtempSync(join(tmpdir(), 'halwen-bench-'));
  process.on('exit', () => rmSync(project, { recursive: true }));
  symlinkSync(join(process.cwd(), 'node_modules'), join(project, 'node_modules'));
  const app = { name: 'Empty', slug: 'empty', experiments: { reactCompiler: true }, web: { bundler: 'metro' } };
  writeFileSync(join(project, 'package.json'), JSON.stringify({ name: 'empty', version: '1.0.0', main: 'index.js' }));
  writeFileSync(join(project, 'app.json'), JSON.stringify({ expo: app }));
  writeFileSync(join(project, 'index.js'), source);
  const { code, output } = await run([
    'expo',
    'export',
    '--platform',
    'web',
    '--output-dir',
    join(project, 'dist'),
    project,
  ]);
  if (code) throw new Error(output);
  return join(project, 'dist');
}

const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];
const kilobytes = (bytes) => `${Math.round(bytes / 1000)} kB`;

async function open(browser, address, { throttled = 1 } = {}) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, deviceScaleFactor: 2 });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  if (throttled > 1) await devTools.send('Emulation.setCPUThrottlingRate', { rate: throttled });
  await page.addInitScript(() => {
    const look = () => {
      if (document.querySelector('#root [dir=auto]'))
        requestAnimationFrame(() => (window.firstScreen = performance.now()));
      else requestAnimationFrame(look);
    };
    look();
  });
  await page.goto(address);
  return { page, context };
}

/** From opening the page with an empty cache to its first text, which comes with the whole first screen. */
async function measureStart(browser, address) {
  const { page, context } = await open(browser, address);
  const time = await (await page.waitForFunction(() => window.firstScreen)).jsonValue();
  const loaded = await page.evaluate(() =>
    [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')]
      .filter(({ responseEnd }) => responseEnd < window.firstScreen)
      .map(({ transferSize, decodedBodySize }) => [transferSize, decodedBodySize]),
  );
  await context.close();
  const sum = (column) => loaded.reduce((total, sizes) => total + sizes[column], 0);
  return { time, transferred: sum(0), raw: sum(1) };
}

const runs = 15;
const addresses = {
  Halwen: await serve(await buildPage(pages.app), '0'),
  'An empty app': await serve(await buildEmpty(emptyApp), '0'),
};
const browser = await chromium.launch({ executablePath: findChromium() });
const starts = { Halwen: [], 'An empty app': [] };
for (let turn = 0; turn <= runs; turn++) {
  for (const [name, address] of Object.entries(addresses)) {
    const start = await measureStart(browser, address);
    if (turn) starts[name].push(start); // the first round warms the servers up
  }
}
console.log('From opening the page to its first usable screen:');
for (const [name, measured] of Object.entries(starts)) {
  const [time, transferred, raw] = ['time', 'transferred', 'raw'].map((what) =>
    median(measured.map((start) => start[what])),
  );
  console.log(`  ${name}: ${Math.round(time)} ms, ${kilobytes(transferred)} transferred, ${kilobytes(raw)} raw`);
}
const ratio = median(starts.Halwen.map(({ time }) => time)) / median(starts['An empty app'].map(({ time }) => time));
console.log(`  ratio: ${ratio.toFixed(2)} (aim: 1.5 or less)`);
process.exit();
