// npm run phone -- SYSTEM NAME: a picture of a page as a phone lays it out, or of where a road of test/phones ends.
import { mkdirSync } from 'node:fs';
import { buildPage, codeOf, installChromium, installPackages, releases, run } from './setUp.mjs';

const [, , system, name, ...options] = process.argv;
if (!releases[system] || !name) {
  console.error(
    'npm run phone -- android|ios PAGE|ROAD [--size 360x560] [--scroll 600] [--who pieter] [--params JSON]',
  );
  process.exit(1);
}
await Promise.all([installPackages(), installChromium()]);
await buildPage(releases[system]);
const picture = `test-results/${system}-${name}.png`;
mkdirSync('test-results', { recursive: true });
const road = ['test/phones/run.ts', system, name, codeOf(system), '--picture', picture, ...options];
const { code } = await run(['node', '--import', 'tsx', ...road], { show: true });
console.log(picture);
process.exit(code);
