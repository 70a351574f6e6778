/*
 * Opens modals by links in a running app, then walks back through them by the browser's history,
 * Escape and the close button. Each link must have left the history before the next step, or going
 * back would land on it.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';

/** Follows a link, and waits until the app has taken it out of the browser's history again. */
async function follow(page: Page, link: string) {
  // Not awaited yet, since the listener has to be in place before the navigation that sets it off.
  const isTakenOut = page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        // The new hash fires popstate as well, so only an event with an empty hash counts.
        window.addEventListener('popstate', () => window.location.hash || resolve());
      }),
  );
  await page.goto(`/#tarvo://${link}`);
  await isTakenOut;
}

test('a modal lies over the one before, and leads back to it', async ({ page, app }) => {
  const modal = page.getByRole('dialog');
  await app.logInAs('Jana Malinová', 'tarvo://open/top-up');
  await expect(modal).toContainText('Dobít kredit');
  await follow(page, 'open/renew-plan');
  await expect(modal).toContainText('Obnovit předplatné');
  // A link that opens nothing may leave no step behind: going back from the cancellation must land
  // on the renewal.
  await follow(page, 'open/nothing-known');
  await follow(page, 'open/cancel-subscription');
  await expect(modal).toContainText('Zrušení předplatného');
  await expect(modal).toHaveCount(1);

  await page.goBack();
  await expect(modal).toContainText('Obnovit předplatné');
  await page.keyboard.press('Escape');
  await expect(modal).toContainText('Dobít kredit');
  await modal.getByRole('button', { name: 'Zavřít' }).click();
  await expect(modal).toHaveCount(0);
});
