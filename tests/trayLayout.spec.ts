/*
 * Walks through the layout that the `workshop` build shows with one flag switched off, from the
 * intro to the logout. The flag is set at the operator before the app opens, and the account sheet
 * is opened anew for each way out of it.
 */
import { expect, expectAccessible, test } from './fixtures';

test.use({ build: 'workshop' });

test('the older layout leads from its intro through the tray to the logout', async ({
  app,
  operator,
  page,
}) => {
  const id = (testId: string) => page.getByTestId(testId);
  await operator.setFlag('BPU_230_QMA12', false);
  await app.openAsVisitor();
  await id('introScreenContainer')
    .getByText(/Přihla/)
    .click();
  await app.chooseCustomer('filip.dolezal@example.com');
  await expect(id('secondary_tile_price')).toHaveText('360');

  await id('account').click();
  // Focus moves into the sheet and, after Escape, back to the button that opened it.
  await expect(id('accountSheet')).toBeFocused();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await expect(id('accountSheet')).toBeHidden();
  await expect(id('account')).toBeFocused();
  await id('account').click();
  await expect(id('accountSheet')).toBeVisible();
  await page.goBack();
  await expect(id('accountSheet')).toBeHidden();

  await id('account').click();
  await id('accountCard').last().click();
  await expect(id('appSettingsKRScreen')).toContainText('filip.dolezal@example.com');
  await page.goBack();

  await id('PimoInteractiveTO').click();
  await expect(id('trayPimoModal')).toContainText('jsem Pimo');
  await id('PimoModalCloseBtn').click();

  await id('account').click();
  await id('accountSheet').getByRole('button', { name: 'Odhlásit se' }).click();
  // Two buttons share the name. Once the sheet is hidden, only the one that confirms is left to
  // match.
  await expect(id('accountSheet')).toBeHidden();
  await page.getByRole('button', { name: 'Odhlásit se' }).click();
  await expect(page.frameLocator('iframe').last().getByText('Jana Malinová')).toBeVisible();
  await expect(id('tray')).toBeHidden();
});
