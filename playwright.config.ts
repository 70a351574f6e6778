/*
 * Runs the specs in `tests` against an operator that Playwright starts itself, in a Czech page of
 * a phone's size. One port number feeds the server's environment and the address the tests open,
 * so both agree.
 */
import { defineConfig } from '@playwright/test';

const port = Number(process.env.PORT ?? 3299);

export default defineConfig({
  testDir: 'tests',
  testMatch: '*.spec.ts',
  fullyParallel: true,
  workers: 4,
  timeout: 60_000,
  reporter: [['line']],
  outputDir: 'node_modules/.cache/playwright',
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    locale: 'cs-CZ',
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH || undefined,
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
  webServer: {
    command: 'node --import tsx operator/main.ts',
    env: { PORT: String(port) },
    url: `http://localhost:${port}`,
    reuseExistingServer: !process.env.CI,
  },
});
