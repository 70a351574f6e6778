import type { Page } from '@playwright/test';

/** Chooses a customer on the login page that the app has opened. */
export const logIn = (page: Page, name: string) =>
  page.frameLocator('iframe').getByText(name, { exact: true }).click();
