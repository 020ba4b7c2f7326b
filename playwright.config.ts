import { defineConfig } from '@playwright/test';

// Run it by `npm run journey`, which builds the page and finds the browser.
export default defineConfig({
  testDir: 'test/journeys',
  fullyParallel: true,
  workers: 4,
  forbidOnly: !!process.env.CI,
  // A busy machine takes its time, and is too slow once in a while.
  timeout: 60_000,
  expect: { timeout: 10_000 },
  retries: 1,
  use: {
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    permissions: ['geolocation', 'clipboard-read', 'clipboard-write'],
    geolocation: { latitude: -33.9806, longitude: 18.4655 }, // Claremont, Cape Town
    locale: 'en-ZA',
    timezoneId: 'Africa/Johannesburg',
    trace: 'on-first-retry', // recording costs more than the journeys themselves,
    launchOptions: { executablePath: process.env.CHROMIUM },
  },
});
