// What the npm commands need before they can work. It runs before anything is installed, so it has only Node itself.
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import {
  accessSync,
  constants,
  existsSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));

/** Both are handed on to every program that is started here: Expo stays off the network, the settings are named. */
process.env.EXPO_OFFLINE ??= '1';
process.env.EXPO_NO_TELEMETRY ??= '1';
process.env.HALWEN_SETTINGS ??= 'settings/development.json';
process.env.PATH = [join(process.cwd(), 'node_modules/.bin'), process.env.PATH].join(delimiter);

/** Runs a program to its end and gives its exit code and what it printed. With `show`, it prints to the terminal. */
export function run(command, { show = false, env = {} } = {}) {
  return new Promise((resolve) => {
    const [program, ...options] = command;
    const child = spawn(program, options, {
      env: { ...process.env, ...env },
      stdio: ['ignore', ...(show ? ['inherit', 'inherit'] : ['pipe', 'pipe'])],
    });
    const printed = [];
    child.stdout?.on('data', (part) => printed.push(part));
    child.stderr?.on('data', (part) => printed.push(part));
    child.on('error', (error) => resolve({ code: 1, output: `${program}: ${error.message}` }));
    child.on('close', (code) => resolve({ code: code ?? 1, output: Buffer.concat(printed).toString() }));
  });
}

/** A failure that its text explains in full: whoever started the command needs no stack of calls. */
class Failure extends Error {}

process.on('uncaughtException', (error) => {
  console.error(error instanceof Failure ? error.message : error);
  process.exit(1);
});

const readJson = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {});

/** Installs the packages when those in node_modules are not the ones that package-lock.json names. */
export async function installPackages() {
  const wanted = Object.entries(readJson('package-lock.json').packages).filter(
    ([path, { optional }]) => path && !optional,
  );
  const installed = readJson('node_modules/.package-lock.json').packages ?? {};
  if (wanted.every(([path, { version }]) => installed[path]?.version === version)) return;
  console.log('Installing packages (about a minute) …');
  const { code } = await run(['npm', 'ci'], { show: true });
  if (code) throw new Failure('npm ci failed: see above.');
}

/** Where Chromium is: the CHROMIUM of the environment, else the first on the PATH. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  const places = names.flatMap((name) => process.env.PATH.split(delimiter).map((folder) => join(folder, name)));
  return places.find((place) => {
    try {
      accessSync(place, constants.X_OK);
      return true;
    } catch {
      return false;
    }
  });
}

/** Installs Chromium for the browser tests where that is possible, else says what to install. */
export async function installChromium() {
  if (findChromium()) return;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium …');
    const env = { DEBIAN_FRONTEND: 'noninteractive' };
    const update = await run(['apt-get', 'update'], { env });
    const install = await run(['apt-get', 'install', '-y', 'chromium'], { env });
    if (findChromium()) return;
    console.error(update.output + install.output);
  }
  throw new Failure(
    'The browser tests need Chromium: install it ("sudo apt-get install chromium"), or name its program in CHROMIUM.',
  );
}

process.env.DIST ??= 'dist-web';

/** What is built for the browser: the app, into DIST, and the page that shows every widget. */
export const pages = {
  app: { folder: process.env.DIST, sources: ['src', 'settings', 'public'], env: {} },
  gallery: {
    folder: 'dist-gallery',
    sources: ['src', 'settings', 'public', 'test/gallery'],
    env: { EXPO_OVERRIDE_METRO_CONFIG: 'test/gallery/metro.config.js' },
  },
};

/** The phones' releases before the last step of a build, which turns them into a form that only a phone can run. */
const release = (platform) => ({
  folder: `dist-${platform}`,
  sources: ['src', 'settings'],
  options: ['--platform', platform, '--no-bytecode', '--no-minify'],
});
export const releases = { android: release('android'), ios: release('ios') };

/** The file of a built release that holds the app's code. */
export function codeOf(platform) {
  const folder = join(releases[platform].folder, '_expo/static/js', platform);
  return join(folder, readdirSync(folder)[0]);
}

/** A fingerprint of everything that a page is made from, wherever the settings lie. */
function fingerprint(folders) {
  const files = folders.flatMap((folder) =>
    readdirSync(folder, { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile() && !/\.test\.tsx?$/.test(entry.name))
      .map((entry) => join(entry.parentPath ?? entry.path, entry.name)),
  );
  files.push('index.ts', 'index.web.ts', 'app.config.js', 'metro.config.js', 'package-lock.json');
  const hash = createHash('sha256').update(readFileSync(process.env.HALWEN_SETTINGS));
  for (const file of files.sort()) hash.update(file).update('\0').update(readFileSync(file)).update('\0');
  return hash.digest('hex');
}

/** Builds a page or a release as for production, unless the last one had the same sources. Gives its folder. */
export async function buildPage({ folder, sources, env, options = ['--platform', 'web'] }) {
  const made = fingerprint(sources);
  const mark = `${folder}/.sources`;
  if (existsSync(mark) && readFileSync(mark, 'utf8') === made) return folder;
  console.log(`Building ${folder} …`);
  // Built aside, so that a server never shows half a page and a failed build leaves the last good one.
  const aside = `${folder}-${process.pid}`;
  const command = ['expo', 'export', ...options, '--output-dir', aside];
  const { code, output } = await run(command, { env: { ...env, CI: '1' } });
  if (code) {
    rmSync(aside, { recursive: true, force: true });
    throw new Failure(output);
  }
  writeFileSync(`${aside}/.sources`, made);
  rmSync(folder, { recursive: true, force: true });
  renameSync(aside, folder);
  return folder;
}

/** Runs the browser tests on the pages as they stand now. */
export async function runJourneys(options, { show, env } = {}) {
  await Promise.all(Object.values(pages).map(buildPage));
  // Results lie outside the project, each run's apart: two runs at once would delete each other's.
  const results = join(tmpdir(), `halwen-journeys-${process.pid}`);
  const outcome = await run(['playwright', 'test', '--output', results, ...options], {
    show,
    env: { ...env, CHROMIUM: findChromium() },
  });
  if (!outcome.code) rmSync(results, { recursive: true, force: true });
  return outcome;
}

/** Stops where something else answers at the port; `remedy` is a command that names another one. */
export async function expectFree(port, remedy) {
  const probe = createServer().listen(port, '127.0.0.1');
  await once(probe, 'listening').catch(() => {
    throw new Failure(`Port ${port} is taken: name another one, as in "${remedy}".`);
  });
  await new Promise((resolve) => probe.close(resolve));
}

/** Serves a page with the local back end behind it; gives the address. The two commands end together. */
export async function serve(folder, port = process.env.PORT ?? '8080') {
  await expectFree(port, 'PORT=8090 npm start');
  const server = spawn(process.execPath, ['--import', 'tsx', 'back-end/server.ts'], {
    env: { ...process.env, DIST: folder, PORT: port },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  server.on('exit', (code) => process.exit(code ?? 0));
  process.on('exit', () => server.kill());
  const [address] = await once(server.stdout, 'data');
  return `${address}`.trim();
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());
