import { defineConfig } from '@playwright/test';

import { journeyBuild } from './scripts/journey-build.mjs';

const port = Number(process.env.JOURNEY_PORT ?? 4173);
const folder = process.env.JOURNEY_DIST ?? journeyBuild.folder;

export default defineConfig({
  testDir: 'e2e',
  outputDir: `test-results/${port}`, // side by side, runs would sweep each other's away
  fullyParallel: true,
  workers: process.env.CI ? 4 : 3,
  retries: process.env.CI ? 1 : 0,
  timeout: 120_000, // two phones side by side take a minute on a busy machine
  expect: { timeout: 10_000 },
  reporter: [['list']],
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 360, height: 800 },
    locale: 'en-GB',
    timezoneId: 'Africa/Kigali',
    trace: 'retain-on-failure',
  },
  webServer: {
    command: `node scripts/serve.mjs ${folder} ${port}`,
    url: `http://localhost:${port}`,
    reuseExistingServer: !process.env.CI,
  },
});
