import { expect, test } from '@playwright/test';

import { logIn } from './logIn';

test('a modal lies over the one before, and leads back to it', async ({ page }) => {
  const modal = page.getByRole('dialog');
  await page.goto('/#tarvo://open/top-up');
  await logIn(page, 'Jana Malinová');
  await expect(modal).toContainText('Dobít kredit');
  await page.goto('/#tarvo://open/renew-plan');
  await expect(modal).toContainText('Obnovit předplatné');
  await page.goto('/#tarvo://open/nothing-known');
  await page.goto('/#tarvo://open/cancel-subscription');
  await expect(modal).toContainText('Zrušení předplatného');
  await expect(modal).toHaveCount(1);

  await page.goBack();
  await expect(modal).toContainText('Obnovit předplatné');
  await page.keyboard.press('Escape');
  await expect(modal).toContainText('Dobít kredit');
  await modal.getByRole('button', { name: 'Zavřít' }).click();
  await expect(modal).toHaveCount(0);
});
