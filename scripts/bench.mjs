// npm run bench: how long people wait for the app, told as ratios to two small apps that are built and served alike, so
// that the numbers of two machines compare. Runs of both alternate; the medians count.
import { mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { buildPage, findChromium, installChromium, installPackages, pages, run, serve } from './setUp.mjs';

await Promise.all([installPackages(), installChromium()]);
const { chromium } = await import('@playwright/test');
const { tsImport } = await import('tsx/esm/api');
const { signIn } = await tsImport('../test/journeys/signIn.ts', import.meta.url);

/** The least that an app of this kind starts with: its providers, one navigator, and two buttons to press. */
const smallApp = `
  import { NavigationContainer } from '@react-navigation/native';
  import { createNativeStackNavigator } from '@react-navigation/native-stack';
  import { registerRootComponent } from 'expo';
  import { Pressable, Text, View } from 'react-native';
  import { SafeAreaProvider } from 'react-native-safe-area-context';
  import { Provider } from 'react-redux';
  import { legacy_createStore } from 'redux';

  const store = legacy_createStore((state = {}) => state);
  const Stack = createNativeStackNavigator();
  const FirstPage = () => (
    <View>
      {['Create account', 'Sign in'].map((name) => (
        <Pressable key={name} role="button">
          <Text>{name}</Text>
        </Pressable>
      ))}
    </View>
  );

  registerRootComponent(() => (
    <SafeAreaProvider>
      <Provider store={store}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="FirstPage" component={FirstPage} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </SafeAreaProvider>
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

/** Builds and serves a page that shares only its libraries with the app. */
async function serveReference(source) {
  const project = mkdtempSync(join(tmpdir(), 'halwen-bench-'));
  process.on('exit', () => rmSync(project, { recursive: true }));
  symlinkSync(join(process.cwd(), 'node_modules'), join(project, 'node_modules'));
  const app = { name: 'Reference', slug: 'reference', experiments: { reactCompiler: true }, web: { bundler: 'metro' } };
  writeFileSync(
    join(project, 'package.json'),
    JSON.stringify({ name: 'reference', version: '1.0.0', main: 'index.js' }),
  );
  writeFileSync(join(project, 'app.json'), JSON.stringify({ expo: app }));
  writeFileSync(join(project, 'index.js'), source);
  const page = join(project, 'dist');
  const { code, output } = await run(['expo', 'export', '--platform', 'web', '--output-dir', page, project]);
  if (code) throw new Error(output);
  return serve(page, '0');
}

const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
const kilobytes = (bytes) => `${Math.round(bytes / 1000)} kB`;

const folder = await buildPage(pages.app);
const halwen = await serve(folder, '0');
const browser = await chromium.launch({ executablePath: findChromium() });
const newPage = () => browser.newPage({ viewport: { width: 375, height: 812 }, deviceScaleFactor: 2 });

/**
 * What every start loads before anything runs. What two areas share lies in the common part, whether the first screen
 * needs it or not: it grows unseen.
 */
function printSizes() {
  const scripts = join(folder, '_expo/static/js/web');
  const loaded = [...readFileSync(join(folder, 'index.html'), 'utf8').matchAll(/src="[^"]*\/([^"/]+\.js)"/g)];
  console.log('Loaded by every start:');
  for (const [, name] of loaded) {
    const code = readFileSync(join(scripts, name));
    const part = name.startsWith('__common') ? 'the common part' : name.replace(/-\w+\.js$/, '');
    console.log(`  ${part}: ${kilobytes(code.length)}, ${kilobytes(gzipSync(code).length)} compressed`);
  }
}

/**
 * From opening the page with an empty cache to a first screen that can be used: its content and its two buttons are
 * there, and neither a loader nor anything else lies on them.
 */
async function measureStart({ address, content }) {
  const page = await newPage();
  await page.addInitScript((wanted) => {
    const isFree = (button) => {
      const { left, top, width, height } = button.getBoundingClientRect();
      return button.contains(document.elementFromPoint(left + width / 2, top + height / 2));
    };
    const look = () => {
      const buttons = [...document.querySelectorAll('#root [role=button]')];
      const isUsable = document.querySelector(wanted) && buttons.length >= 2 && buttons.every(isFree);
      if (!isUsable) return requestAnimationFrame(look);
      requestAnimationFrame(() => {
        window.firstScreen = performance.now();
      });
    };
    look();
  }, content);
  await page.goto(address);
  await page.waitForFunction(() => window.firstScreen);
  const time = await page.evaluate(() => window.firstScreen);
  await page.close();
  return time;
}

/** Prints the medians of the app and its reference, and how they compare. */
function printRatio(heading, measured, aim) {
  console.log(heading);
  const [own, reference] = Object.entries(measured).map(([name, times]) => {
    console.log(`  ${name}: ${median(times).toFixed(1)} ms`);
    return median(times);
  });
  console.log(`  ratio ${(own / reference).toFixed(2)} (aim: ${aim} or less)`);
}

async function compareStarts() {
  const starts = { Halwen: [], 'an app of two buttons': [] };
  const compared = [
    { address: halwen, content: '[role=tab]' }, // the dots under the slides
    { address: await serveReference(smallApp), content: '[role=button]' },
  ];
  for (let turn = 0; turn <= 9; turn++) {
    for (const [index, measured] of Object.values(starts).entries()) {
      const time = await measureStart(compared[index]);
      if (turn) measured.push(time); // the first turn warms the servers up
    }
  }
  printRatio('From opening the page to its first usable screen:', starts, 1.3);
}

/**
 * The processor time of the page from a tap on a tab to the frame after the one in which its screen has drawn content of
 * its own: a text outside all buttons and tabs. A placeholder has none, and blocks and pictures that come later are not
 * waited for. The page stands still while its clock is read, so that nothing before or after counts.
 */
async function measureTap({ page, devTools }, name) {
  const used = async () => {
    await new Promise((resolve) => devTools.once('Debugger.paused', resolve));
    const { metrics } = await devTools.send('Performance.getMetrics');
    return metrics.find((metric) => metric.name === 'ThreadTime').value * 1000;
  };
  const tapped = page.getByRole('tab', { name }).evaluate(async (element) => {
    const frame = () => new Promise(requestAnimationFrame);
    const isContent = (text) =>
      text.textContent && !text.closest('[role=button], [role=tab], a') && text.checkVisibility();
    const isDrawn = () =>
      element.ariaSelected === 'true' && [...document.querySelectorAll('[dir=auto]')].some(isContent);
    // biome-ignore lint/suspicious/noDebugger: it stops the page for its clock
    debugger;
    element.click();
    do await frame();
    while (!isDrawn());
    await frame();
    // biome-ignore lint/suspicious/noDebugger: as above
    debugger;
  });
  const before = await used();
  const after = used();
  await devTools.send('Debugger.resume');
  const time = (await after) - before;
  await devTools.send('Debugger.resume');
  await tapped;
  return time;
}

/** A page that tells how long it has kept the processor busy; other programs don't count. */
async function timedPage() {
  const page = await newPage();
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Performance.enable');
  return { page, devTools };
}

/** Until members have said what they like, a sheet asks for it at each visit of their card and covers the tabs. */
async function choosePreferences(page) {
  const press = (name) => page.getByRole('button', { name, exact: true }).click();
  await page.getByRole('tab', { name: 'Perkline' }).click();
  await press('Personalise my Perkline');
  await page.getByRole('checkbox', { name: 'Perfume' }).click();
  await press('Save Preferences');
  await press('Done');
}

async function compareTabs(signedIn) {
  await choosePreferences(signedIn.page);
  const empty = await timedPage();
  await empty.page.goto(await serveReference(emptyTabs));
  const taps = { Halwen: [], 'five empty tabs': [] };
  for (const { page, devTools } of [signedIn, empty]) {
    await devTools.send('Debugger.enable');
    await page.mouse.move(-1, -1); // nothing rests on a phone's screen
  }
  for (let turn = 0; turn <= 5; turn++) {
    for (const name of ['Shop', 'Perkline', 'Pharmacy', 'MyHalwen']) {
      for (const [index, measured] of Object.values(taps).entries()) {
        const timed = [signedIn, empty][index];
        await timed.page.bringToFront();
        const time = await measureTap(timed, name);
        if (turn) measured.push(time); // the first turn draws the screens for the first time
        await timed.page.waitForTimeout(500); // what comes later must not count for the next tap
      }
    }
  }
  await empty.page.close();
  await signedIn.devTools.send('Debugger.disable');
  printRatio('Processor time from a tap on a tab to its screen:', taps, 2);
}

/** From a word in the search field to the frame after its first products; gives what was asked for them as well. */
async function measureSearch(page, word) {
  const field = page.getByLabel('Products, Brands & Categories', { exact: true });
  await field.fill('');
  await page.waitForTimeout(500);
  const [question, time] = await Promise.all([
    page.waitForRequest('**/queries'),
    field.evaluate(async (input, sought) => {
      const frame = () => new Promise(requestAnimationFrame);
      const isFound = (tile) => tile.ariaLabel?.toLowerCase().includes(sought);
      const start = await new Promise((typed) => {
        input.addEventListener('input', () => typed(performance.now()), { once: true });
      });
      while (![...document.querySelectorAll('[role=link]')].some(isFound)) await frame();
      await frame();
      return performance.now() - start;
    }, word),
    page.waitForTimeout(50).then(() => field.fill(word)),
  ]);
  return { time, question };
}

/** What the back end alone takes to answer, and one frame of a page that has nothing to draw. */
const measureAnswer = (page, question) =>
  page.evaluate(
    async ([address, asked]) => {
      const start = performance.now();
      await (await fetch(address, asked)).json();
      const answer = performance.now() - start;
      const frame = () => new Promise(requestAnimationFrame);
      await frame();
      const first = await frame();
      return answer + (await frame()) - first;
    },
    [question.url(), { method: 'POST', headers: question.headers(), body: question.postData() }],
  );

async function compareSearches({ page }) {
  await page.getByRole('tab', { name: 'Shop' }).click();
  await page.getByText('Search Products, Brands & Categories').click();
  const empty = await newPage();
  await empty.goto(`${halwen}/control/requests?path=none`);
  const searches = { Halwen: [], 'the answer and an empty frame': [] };
  for (let turn = 0; turn <= 5; turn++) {
    for (const word of ['soap', 'shampoo']) {
      await page.bringToFront();
      const { time, question } = await measureSearch(page, word);
      await empty.bringToFront();
      const answer = await measureAnswer(empty, question);
      if (turn) for (const [index, measured] of Object.values(searches).entries()) measured.push([time, answer][index]);
    }
  }
  await empty.close();
  printRatio('From the last letter of a search to its first products:', searches, 2);
}

/**
 * Moves a list from its top to its end, about three screens a second, on a phone a quarter as fast as this machine. Gives
 * the milliseconds between one frame and the next, and in how many of them a product was in sight.
 */
async function measureScroll(page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return page.evaluate(async () => {
    const frame = () => new Promise(requestAnimationFrame);
    const list = [...document.querySelectorAll('div')].findLast((box) => box.scrollHeight > 2 * box.clientHeight);
    const isInSight = (tile) => {
      const { top, bottom } = tile.getBoundingClientRect();
      return bottom > 0 && top < innerHeight;
    };
    const isAtEnd = () => list.scrollTop + list.clientHeight > list.scrollHeight - 1;
    const times = [];
    let filled = 0;
    let last = await frame();
    while (!isAtEnd() || list.querySelector('[aria-busy=true]')) {
      list.scrollTop += 40;
      const next = await frame();
      times.push(next - last);
      last = next;
      if ([...list.querySelectorAll('[role=link]')].some(isInSight)) filled++;
    }
    return { times, filled };
  });
}

async function printFrames({ page }) {
  // The pictures of the local back end are drawings, which cost a browser far more than a shop's photos.
  const photo = await page.screenshot({ type: 'jpeg', clip: { x: 0, y: 0, width: 300, height: 300 } });
  // Whenever the browser clears its memory, its test tools copy each picture that goes, except those with an error's
  // status. No customer waits for that.
  const answer = { status: 404, contentType: 'image/jpeg', body: photo };
  await page.route('**/medias/**', (route) => route.fulfill(answer));
  await page.goto(`${halwen}/linkURL/OH10001`);
  await page
    .getByRole('link', { name: /, R \d/ })
    .first()
    .waitFor();
  await page.bringToFront();
  await page.waitForTimeout(5000); // the other screens load
  const { times, filled } = await measureScroll(page);
  const share = (count) => `${((100 * count) / times.length).toFixed(1)} of 100`;
  console.log('While a thousand products scroll by on a slow phone:');
  console.log(`  frames in time: ${share(times.filter((time) => time < 25).length)} (aim: 95 or more)`);
  console.log(`  over 50 ms: ${times.filter((time) => time > 51).length} of ${times.length} (aim: none)`);
  console.log(`  with products in sight: ${share(filled)}`);
}

printSizes();
await compareStarts();
const signedIn = await timedPage();
await signIn(signedIn.page, halwen, 'thandi');
await compareTabs(signedIn);
await compareSearches(signedIn);
await printFrames(signedIn);
await browser.close();
process.exit();
