import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** The floors of the app from the ground up: a module uses only its own floor and those below. */
const floors = [
  'platform',
  'core',
  'shell',
  'features/content',
  'features/auth',
  'features/location',
  'features/cart',
  'features/lists',
  'features/product',
  'features/catalogue',
  'features/checkout',
  'features/payment',
  'features/pharmacy',
  'features/prescriptions',
  'features/orders',
  'features/bills',
  'features/loyalty',
  'features/clubs',
  'features/account',
  'features/home',
  'app',
  'data/samples', // for trying things out: no module of the app may load it
];

const floorOf = (path: string) => floors.findIndex((floor) => path.startsWith(`${floor}/`));

const modules = readdirSync(__dirname, { recursive: true, encoding: 'utf8' }).filter(
  (path) => /\/.*\.tsx?$/.test(path) && !path.includes('.test.'),
);

test('every folder has its floor', () => {
  expect(modules.filter((path) => floorOf(path) < 0)).toEqual([]);
});

test('no module uses what stands above it', () => {
  const upward = modules.flatMap((path) =>
    [...readFileSync(join(__dirname, path), 'utf8').matchAll(/(?:from|import|require)\s*\(?\s*'(\.[^']+)'/g)]
      .map(([, used]) => join(dirname(path), used))
      .filter((used) => floorOf(used) > floorOf(path))
      .map((used) => `${path} uses ${used}`),
  );
  expect(upward).toEqual([]);
});
