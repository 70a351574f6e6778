/*
 * Logs in each customer of `walks`, opens the links listed for them one after another and judges
 * every stop by `expectSound`; a last test takes a visitor through a gateway that fails and then
 * recovers. A stop passes when its text is visible, the page shows nothing that matches `RAW` and
 * `expectAccessible` is content. Errors gather during a customer's whole walk and are judged at
 * its end.
 */
import type { Page } from '@playwright/test';

import { expect, expectAccessible, test } from './fixtures';
import { mainScreens } from './mainScreens';

/** A catalogue key, an unfilled placeholder, or a value that should never have become a text. */
const RAW = /\b[a-z\d]+(_[a-z\d]+)+\b|%\d\$s|%\{|\{\{|\bundefined\b|\bNaN\b|\[object/;

const walks: Record<string, Record<string, string>> = {
  ...mainScreens,
  'jana.malinova': { ...mainScreens['jana.malinova'], 'open/top-up': 'Vyberte číslo' },
};

function collectErrors(page: Page) {
  const errors: string[] = [];
  page.on('pageerror', ({ message }) => errors.push(message));
  page.on('console', (entry) => entry.type() === 'error' && errors.push(entry.text()));
  return errors;
}

/**
 * Leaves out text inside an `inert` element, so a screen that stays in the page but is switched
 * off cannot pass for the open one. Playwright refuses several matches, hence `first`.
 */
const uncovered = (page: Page, text: string) =>
  page.getByText(text).and(page.locator(':not([inert] *)')).filter({ visible: true }).first();

async function expectSound(page: Page, text: string) {
  // The wait comes first because `innerText` is read once, without retries.
  await expect(uncovered(page, text)).toBeVisible();
  expect(await page.locator('body').innerText()).not.toMatch(RAW);
  await expectAccessible(page);
}

test.use({ viewport: { width: 320, height: 640 } });

for (const [customer, stops] of Object.entries(walks)) {
  test(`the main screens of ${customer} are sound`, async ({ page, app }) => {
    const errors = collectErrors(page);
    await app.logInAs(`${customer}@example.com`);
    await expectSound(page, 'Pro vás');
    for (const [link, text] of Object.entries(stops)) {
      await app.openLink(`tarvo://${link}`);
      await expectSound(page, text);
    }
    expect(errors).toEqual([]);
  });
}

test('a visitor whom the gateway does not let in can try again', async ({
  page,
  app,
  operator,
}) => {
  await operator.addFault({ operation: 'clientCredentials', answer: { status: 503 } });
  await app.openAsVisitor();
  await expectSound(page, 'Objevte Korimo');
  await app.openLink('tarvo://tarif');
  await expectSound(page, 'Zkusit znovu');
  await operator.removeFaults();
  await uncovered(page, 'Zkusit znovu').click();
  await expectSound(page, 'Potvrdit výběr');
});
