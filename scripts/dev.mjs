// npm run dev, android, ios: the app with reload on change, and the local back end, which restarts on change too.
import { spawn } from 'node:child_process';
import { expectFree, installPackages } from './setUp.mjs';

// Page and phones ask where their code comes from; metro.config.js hands what belongs to the back end on to it.
const commands = {
  web: ['expo', 'start', '--web'],
  android: ['expo', 'run:android'],
  ios: ['expo', 'run:ios'],
};

await installPackages();
const [, , place, ...options] = process.argv;
const self = `npm run ${place === 'web' ? 'dev' : place}`;
process.env.PORT ??= '8080';
await expectFree(process.env.PORT, `PORT=8090 ${self}`);
if (place === 'web') {
  process.env.RCT_METRO_PORT ??= '8081';
  await expectFree(process.env.RCT_METRO_PORT, `RCT_METRO_PORT=8091 ${self}`);
  console.log(
    `\nHalwen runs at http://localhost:${process.env.RCT_METRO_PORT}, and there alone it follows your changes`,
  );
}
const backEnd = spawn('tsx', ['watch', '--clear-screen=false', 'back-end/server.ts'], {
  env: { ...process.env, DIST: 'nowhere' }, // the page that was built last lacks the changes
  stdio: ['ignore', 'ignore', 'inherit'],
});
const [program, ...command] = commands[place];
const app = spawn(program, [...command, ...options], { stdio: 'inherit' });
for (const child of [backEnd, app]) child.on('exit', (code) => process.exit(code ?? 0));
process.on('exit', () => {
  backEnd.kill();
  app.kill();
});
