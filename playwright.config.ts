import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/browser.mjs';
import { phone } from './e2e/sizes';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: process.env.WORKERS ? Number(process.env.WORKERS) : '75%',
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: [['line']],
  use: {
    ...phone,
    launchOptions: { executablePath: findBrowser(), args: ['--no-sandbox'] },
    actionTimeout: 10_000,
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
  },
});
