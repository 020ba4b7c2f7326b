import { defineConfig } from '@playwright/test';

// Run it by `npm run journey`, which builds the page and finds the browser.
export default defineConfig({
  testDir: 'test/journeys',
  fullyParallel: true,
  workers: 4,
  forbidOnly: !!process.env.CI,
  timeout: 60_000, // a busy machine takes its time
  retries: 1,
  failOnFlakyTests: !process.env.CI, // a change isn't refused for a machine that was busy once
  expect: { timeout: 10_000 }, // the unit tests run at the same time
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
