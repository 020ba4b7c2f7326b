import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { test as base } from '@playwright/test';
import type { LoggedRequest } from '../../back-end/controls';
import { signIn } from './signIn';

export { expect } from '@playwright/test';

type Journey = {
  /** Sets the back end up, or makes its next answers fail, be late or differ (back-end/README.md). */
  control: (body: object) => Promise<void>;
  /** The requests that arrived, in order; `path` is their end, with "*" for any characters. */
  requests: (path?: string) => Promise<LoggedRequest[]>;
  /** Signs a customer of the seeds in, by first name, through the real screens. The page then shows the home tab. */
  signIn: (firstName: string) => Promise<void>;
};

/** The journeys' `test`: each worker has a back end of its own, which begins each test with its seeds. */
export const test = base.extend<Journey, { server: string }>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures that are asked for from the pattern
    async ({}, use) => {
      const server = spawn(process.execPath, ['--import', 'tsx', 'back-end/server.ts'], {
        env: { ...process.env, PORT: '0' },
        stdio: ['ignore', 'pipe', 'inherit'],
      });
      const [address] = await once(server.stdout, 'data');
      await use(`${address}`.trim());
      server.kill();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ server }, use) => use(server),
  control: [
    async ({ server }, use) => {
      const control = async (body: object) => {
        const answer = await fetch(`${server}/control`, { method: 'POST', body: JSON.stringify(body) });
        if (!answer.ok) throw new Error(`control refused: ${await answer.text()}`);
      };
      await control({ reset: true });
      await use(control);
    },
    { auto: true },
  ],
  requests: ({ server }, use) =>
    use(async (path) => {
      const answer = await fetch(`${server}/control/requests${path ? `?path=${encodeURIComponent(path)}` : ''}`);
      return answer.json();
    }),
  signIn: ({ page }, use) => use((firstName) => signIn(page, '/', firstName)),
});
