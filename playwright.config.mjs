import { availableParallelism } from 'node:os';

import { defineConfig } from '@playwright/test';

import { findBrowser } from './scripts/lib/browser.mjs';

export default defineConfig({
  testDir: 'tests',
  testMatch: '*.spec.ts',
  fullyParallel: true,
  workers: Math.min(4, availableParallelism()),
  // A journey that passes only at its second go is named as flaky in the test command's output.
  retries: 1,
  timeout: 90_000,
  // A busy machine may take its time.
  expect: { timeout: 15_000 },
  reporter: [['line']],
  outputDir: 'node_modules/.cache/playwright',
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'cs-CZ',
    launchOptions: {
      executablePath: findBrowser(),
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
});
