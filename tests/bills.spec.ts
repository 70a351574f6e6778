/*
 * Drives the bill screens in a browser, from the chart and the cards of the list down to one bill,
 * its PDF and its payment. Each test logs in as a customer through `app`, mostly with a deep link
 * to the bills, and reads amounts and states off the page. Where the backend has to fail,
 * `operator` holds the faults until the test takes them back. The two payment tests go from the
 * list to the detail and end on the list again, because only there does it show that the payment
 * has reached more than the detail.
 */
import { readFile } from 'node:fs/promises';

import { expect, expectAccessible, test } from './fixtures';

const BILLS = 'tarvo://screen/BillingScreenSecond';

test('a bill is opened from the chart, read and saved as a PDF', async ({ page, app }) => {
  await app.logInAs('Karel Sýkora', BILLS);
  const bars = page.getByTestId('BarsTWF');
  await bars.last().waitFor();
  // The chart has to open at its last bar. The first bar must be out of view too, or a chart short
  // enough to fit would pass without having scrolled.
  await expect(bars.last()).toBeInViewport();
  await expect(bars.first()).not.toBeInViewport();
  await bars.last().click();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Zobrazit vyúčtování' }).click();

  await expect(page.getByTestId('billAmount')).toHaveText('1 096 Kč');
  await page.getByTestId('serviceBillingCard').getByRole('button').click();
  await expect(page.getByTestId('expansionPanelItemView')).toHaveCount(4);
  await expectAccessible(page);

  await page.getByTestId('downloadBillButton').click();
  await expect(page.locator('canvas').first()).toBeVisible();
  // The wait starts before the click and is awaited after it: a download that began with nobody
  // listening would be missed.
  const saving = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Sdílet' }).click();
  const file = await saving;
  expect(file.suggestedFilename()).toMatch(/^77\d+\.pdf$/);
  // As latin1 every byte becomes one character, so binary content can be read as text and its
  // header matched at the very start.
  expect(await readFile(await file.path(), 'latin1')).toMatch(/^%PDF-/);
});

test('a link opens the bill that it names, or says that there is none', async ({ page, app }) => {
  await app.logInAs('Petr Dvořáček', 'tarvo://screen/BillingScreenThird?id=770020207');
  await expect(page.getByTestId('billAmount')).toHaveText('1 248 Kč');
  await app.openLink('tarvo://screen/BillingScreenThird?id=1');
  await page.getByRole('button', { name: 'Moje vyúčtování' }).click();
  await expect(page.getByText('Zaplaťte vyúčtování')).toBeVisible();
});

test('bills that cannot be read are offered again', async ({ page, app, operator }) => {
  // Neither fault has a count, so both last until `removeFaults`, and only the press on the button
  // after that can succeed.
  for (const operation of ['getBillingAccounts', 'getCustomerBill'])
    await operator.addFault({ operation, answer: { status: 503 } });
  await app.logInAs('petr.dvoracek@example.com', 'tarvo://screen/BillingScreenSecond');
  const retry = page.getByRole('button', { name: 'Zkusit znovu' }).last();
  await expect(page.getByText('Obsah se nepodařilo načíst.')).toBeVisible({ timeout: 30_000 });
  await operator.removeFaults();
  await retry.click();
  await expect(page.getByText('Zaplaťte vyúčtování')).toBeVisible();
});

test('a company picks a payer each time it comes to its bills', async ({ page, app }) => {
  await app.logInAs('Pavla Kučerová');
  const dialog = page.getByRole('dialog');
  const tab = page.getByRole('tab', { name: 'Vyúčtování' });
  await tab.click();
  await expect(dialog.getByTestId('totalToPay')).toHaveText('3 504 Kč');
  await expectAccessible(page);

  // The wheel acts on whatever lies under the mouse, so the row of payers has to be hovered first.
  // Scrolling alone changes the amount on the button; the payer is chosen by the click.
  await dialog.getByTestId('payers').hover();
  await page.mouse.wheel(680, 0);
  await expect(dialog.getByTestId('payButton')).toHaveText('Zaplatit 1 760 Kč');
  await dialog.getByTestId('payer-20060103').click();
  await expect(dialog).toBeHidden();
  await expect(page.getByTestId('card_container_0')).toContainText('Nedoplatek');

  // The same tab is pressed a second time to show that the earlier choice does not keep the dialog
  // away.
  await tab.click();
  await expect(dialog).toBeVisible();
});

test('a bill that was paid from its detail is paid everywhere', async ({ page, app }) => {
  await app.logInAs('Karel Sýkora', BILLS);
  const dialog = page.getByRole('dialog');
  await page.getByTestId('card_container_0').click();
  await page.getByTestId('payBillButton').click();
  await dialog.getByRole('button', { name: 'Zaplatit kartou' }).click();
  await dialog.frameLocator('iframe').getByRole('button', { name: 'Zaplatit' }).click();
  await expect(dialog).toContainText('úspěšně');
  await page.keyboard.press('Escape');

  // The detail is still open here and has to learn of the payment by itself, before the list is
  // looked at.
  await expect(page.getByText('Vyúčtování jste úspěšně zaplatili.')).toBeVisible();
  await expect(page.getByTestId('payBillButton')).toBeHidden();
  await page.getByTestId('ThirdLevelKrScreenCloseButtonTestID').click();
  await expect(page.getByTestId('card_container_0')).toContainText('Zaplaceno');
  await expect(page.getByText('Zaplaťte vyúčtování')).toBeHidden();
});

test('an older bill is paid from its own detail, and leaves the newest as it is', async ({
  page,
  app,
}) => {
  await app.logInAs('Petr Dvořáček', BILLS);
  const dialog = page.getByRole('dialog');
  await page.getByTestId('card_container_1').click();
  await page.getByTestId('payBillButton').click();
  // The second card is the bill 770020206 with 400 Kč, while the newest is 770020207 with 1 248
  // Kč. Amount and number together prove that the dialog was given the opened bill.
  await expect(dialog).toContainText('400 Kč');
  await expect(dialog).toContainText('770020206');
  await dialog.getByRole('button', { name: 'Zaplatit kartou' }).click();
  await dialog.frameLocator('iframe').getByRole('button', { name: 'Zaplatit' }).click();
  await expect(dialog).toContainText('úspěšně');
  await page.keyboard.press('Escape');

  await expect(page.getByTestId('payBillButton')).toBeHidden();
  await page.getByTestId('ThirdLevelKrScreenCloseButtonTestID').click();
  await expect(page.getByTestId('card_container_1')).toContainText('Zaplaceno');
  // A payment booked to the wrong bill, or to all of them, would show here.
  await expect(page.getByTestId('card_container_0')).toContainText('Nezaplaceno');
});
