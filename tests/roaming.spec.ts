/*
 * Buys days of roaming in the browser and checks that the price, the orders and the days left
 * agree. Every test logs in and lets `chooseDays` lead to the purchase; from there they part into
 * a saved card, a second line and the payment page. Days left are read by opening roaming anew
 * after the payment, not from the success message.
 */
import { expect, type Page } from '@playwright/test';

import { expectAccessible, stayAway, test } from './fixtures';
import { watchOrders } from './payments';

/**
 * Does not narrow down to one element, so a press fails if several buttons fit; `openRoaming`
 * therefore takes the first.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

const openRoaming = (page: Page) =>
  button(page, /^(Roaming|Cestování)/)
    .first()
    .click({ timeout: 15_000 });

/** From the home to the purchase of the recommended days in Turkey. */
async function chooseDays(page: Page) {
  await openRoaming(page);
  await button(page, 'Vybrat zemi').click();
  // Capitals must find the country as well: 'TURE' stands for the start of Turecko.
  await page.getByLabel('Hledat zemi').fill('TURE');
  await button(page, 'Turecko').click();
  await expect(page.getByTestId('rooming-info')).toContainText('Zdarma s balíčkem');
  await expectAccessible(page);
  await button(page, 'Pokračovat k aktivaci').click();
  // Three days are suggested, at 99 crowns each; the first test raises them to four and expects 4
  // × 99 = 396.
  await expect(page.getByText('297 Kč na 3x 24 hodin')).toBeVisible();
}

async function expectDaysLeft(page: Page, days: number) {
  await expect(page.getByText('Úspěšně zaplaceno')).toBeVisible();
  await openRoaming(page);
  await button(page, 'Roaming na den').click();
  await expect(page.getByText(`Zbývá ${days}x 24 hodin`)).toBeVisible();
}

test('a traveller confirms the price of all days and pays them once with the saved card', async ({
  app,
  page,
}) => {
  const orders = watchOrders(page);
  await app.logInAs('tereza.lipova@example.com');
  await chooseDays(page);
  await page.getByLabel('Počet kusů').getByText('4', { exact: true }).first().click();
  await expect(page.getByText('396 Kč na 4x 24 hodin')).toBeVisible();
  await button(page, 'Koupit').click();
  // A double click, so that a payment taken twice would show in `orders`.
  await button(page, 'Zaplatit 396 Kč').dblclick();
  await expect(page.getByText('Úspěšně zaplaceno')).toBeVisible();
  await page.keyboard.press('Escape');
  await openRoaming(page);
  await button(page, 'Roaming na den').click();
  // Three days were on the account already, and the four bought now are added to them.
  const daysLeft = page.getByText(`Zbývá ${3 + 4}x 24 hodin`);
  await expect(daysLeft).toBeVisible();
  // By then the success would have left by itself, and led home whoever reads on.
  await page.waitForTimeout(5000);
  await expect(daysLeft).toBeVisible();
  // Counted only after the wait, which gives a late second order the time to appear.
  expect(orders).toHaveLength(1);
});

test('the days are for the line in front of the home, through a turned phone and the lock', async ({
  app,
  page,
  operator,
}) => {
  await app.logInAs('Magdaléna Tichá');
  await expect(page.getByTestId('cardCarouselID')).toContainText('609 100 320');
  await page.getByTestId('cardCarouselID').press('ArrowRight');
  // Waits for the data of the second line before going on, so that the purchase starts from the
  // line now in front.
  await expect(page.getByTestId('secondary_tile_list')).toContainText('MB');
  await chooseDays(page);
  // Width and height trade places and later return, with an absence in between; the purchase must
  // still be for the number ending in 321.
  await page.setViewportSize({ width: 844, height: 390 });
  await stayAway(page);
  await page.setViewportSize({ width: 390, height: 844 });
  await expect(page.getByText('Pro číslo 609 100 321').last()).toBeVisible();

  await button(page, 'Koupit').click();
  await button(page, 'Zaplatit 297 Kč').click();
  await expect(page.getByText('Úspěšně zaplaceno')).toBeVisible();
  // An array has to match in length too, so this also proves that there is just one order. The
  // operator writes the number with its country code and without spaces.
  expect(await operator.call('GET', '/operator/orders')).toMatchObject([
    { serviceNumber: '420609100321' },
  ]);
});

test('without a saved card the payment page takes it, and a failed settlement orders nothing more', async ({
  app,
  page,
  operator,
}) => {
  const orders = watchOrders(page);
  // One 503 for the settlement, after which it works again. The days must arrive all the same, and
  // from a single order.
  await operator.addFault({ operation: 'settlePayment', count: 1, answer: { status: 503 } });
  await app.logInAs('filip.dolezal@example.com');
  await chooseDays(page);
  await button(page, 'Koupit').click();
  const paymentPage = page.frameLocator('iframe').last();
  await expect(paymentPage.getByText(/297/)).toBeVisible();
  await paymentPage.locator('button[value="pay"]').click();
  await expectDaysLeft(page, 3);
  expect(orders).toHaveLength(1);
});
