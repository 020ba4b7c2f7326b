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
      <Text role="button">Empty</Text>
    </View>
  ));
`;

const emptyTabs = `
  import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
  import { NavigationContainer } from '@react-navigation/native';
  import { registerRootComponent } from 'expo';
  import { Text } from 'react-native';

  const Tab = createBottomTabNavigator();
  const Page = ({ route }) => <Text role="heading">{route.name}</Text>;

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
  const { code, output } = await run(['expo', 'export', project, '--platform', 'web', '--output-dir', join(project, 'dist')]);
  if (code) throw new Error(output);
  return join(project, 'dist');
}

const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];
const kilobytes = (bytes) => `${Math.round(bytes / 1000)} kB`;
