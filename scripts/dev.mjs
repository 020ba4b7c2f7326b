// npm run dev, android, ios: the app with reload on change, and the local back end, which restarts on change too.
import { spawn } from 'node:child_process';
import { installPackages } from './setUp.mjs';

// Page and phones ask where their code comes from; metro.config.js hands what belongs to the back end on to it.
const commands = {
  web: ['expo', 'start', '--web'],
  android: ['expo', 'run:android'],
  ios: ['expo', 'run:ios'],
};

await installPackages();
process.env.PORT ??= '8080';
const backEnd = spawn('tsx', ['watch', '--clear-screen=false', 'back-end/server.ts'], {
  stdio: ['ignore', 'ignore', 'inherit'],
});
const [, , place, ...options] = process.argv;
const [program, ...command] = commands[place];
const app = spawn(program, [...command, ...options], { stdio: 'inherit' });
for (const child of [backEnd, app]) child.on('exit', (code) => process.exit(code ?? 0));
process.on('exit', () => {
  backEnd.kill();
  app.kill();
});
