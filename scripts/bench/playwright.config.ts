import { defineConfig } from '@playwright/test';
import everyday from '../../playwright.config';

export default defineConfig({
  ...everyday,
  testDir: '.',
  outputDir: '../../dist/bench',
  workers: 1,
  fullyParallel: false,
  timeout: 600_000,
  reporter: 'dot',
});
