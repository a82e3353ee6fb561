import { defineConfig } from '@playwright/test';
import everyday from '../../playwright.config';
import { findBrowser } from '../browser.mjs';

export default defineConfig({
  ...everyday,
  testDir: '.',
  outputDir: '../../dist/bench',
  // `run.mjs` builds the app.
  globalSetup: undefined,
  workers: 1,
  fullyParallel: false,
  timeout: 600_000,
  reporter: 'dot',
  // Without the options that save time in short journeys but slow the app down.
  use: { ...everyday.use, launchOptions: { executablePath: findBrowser(), args: ['--no-sandbox'] } },
});
