/*
 * Buys tariffs and a TV in the browser from the first choice to the payment, and compares what the
 * home shows with what the operator has booked. The tests work through `page` for the screens,
 * `app` for links and logins, and `operator` for faults, flags and skipping ahead. A fault is
 * added right before the step that is to meet it, so that earlier steps are not hit. The closing
 * look at the ledger shows whether a repeated or failed step was charged twice.
 */
import type { Page } from '@playwright/test';

import { dayFromNow } from '../operator/state/dates';
import { expect, expectAccessible, test } from './fixtures';
import { failOnce, ledger, onPaymentPage, watchOrders } from './payments';

/**
 * Playwright refuses to act on a locator with several matches. Where a test id occurs more than
 * once, hidden elements drop out and the last visible one counts.
 */
const id = (page: Page, testId: string) =>
  page.getByTestId(testId).filter({ visible: true }).last();
const dialog = (page: Page) => page.getByRole('dialog');
const button = (page: Page, name: string) => page.getByRole('button', { name }).last();
const payOnPage = (page: Page) => onPaymentPage(page, 'Zaplatit').click();
/** A dialog that has just closed may still be stepping back through the browser's history. */
const reload = (page: Page) => expect(() => page.reload()).toPass();
/** The app asks after an order every five seconds. */
const FOLLOWED = { timeout: 20_000 };

// The operator's days are the same days on a phone that is west of Prague.
test.use({ timezoneId: 'America/Los_Angeles' });

/**
 * Weekends are left out, and three candidates are enough because a weekend has two days: if the
 * third day from now is a Saturday, the fourth is a Sunday and the fifth, a Monday, is taken. The
 * weekday is read in UTC since a plain date is parsed as midnight UTC, which in Los Angeles still
 * belongs to the day before.
 */
const firstPortingDay = () =>
  [3, 4, 5].map(dayFromNow).find((day) => ![0, 6].includes(new Date(day).getUTCDay()));

async function register(page: Page) {
  // The registration stands in a frame of its own, which locators on the page do not look into.
  const form = page.frameLocator('iframe').last();
  await form.getByLabel('Jméno').fill('Eva');
  await form.getByLabel('Příjmení').fill('Veselá');
  await form.getByLabel('E-mail').fill('eva.vesela@example.com');
  await form.getByRole('button', { name: 'Pokračovat' }).click();
}

const openTvOffer = (page: Page) => id(page, 'secondary_tile_list').getByText('Korimo TV').click();

async function pickAddress(page: Page) {
  await id(page, 'form-dropdown-wrapper').getByText('Adresa', { exact: true }).click();
  // Typed without accents and with only the second half of the house number, yet it has to find
  // Vodičkova 138/2.
  await page.getByLabel('Hledat').fill('vodickova 2');
  await page.getByText('Vodičkova 138/2, Praha 1, 110 00').click();
}

async function enterVoucher(page: Page, code: string) {
  await id(page, 'discountVoucherInput').fill(code);
  await button(page, 'Použít').click();
}

test('a visitor registers, brings a number and a voucher, pays, and the home shows the order', async ({
  page,
  app,
  operator,
}) => {
  // Has to listen before anything is ordered, or the count at the end would miss an order.
  const orders = watchOrders(page);
  // On a phone that has been set up, a reload leads home and not into the onboarding.
  await app.open('tarvo://screen/QMA12PreLoginScreen');
  await page.getByText('Mobilní tarify').first().click();
  await register(page);
  await id(page, 'selectPlan-Tarvo Super').click();

  await id(page, 'onPressPickDataCardArea-purchase_type-HAVE_SIM').click();
  await id(page, 'phone_number_input_field').fill('777 123 456');
  await id(page, 'code_input_field').fill('12345678901234');
  await id(page, 'date_input_field').click();
  // Days that cannot be chosen are marked as disabled and skipped. The next line then holds the
  // first remaining one against the day worked out by `firstPortingDay`, whose date ends the test
  // id.
  const firstDay = page
    .locator('[data-testid*="-20"][role=radio]:not([aria-disabled=true])')
    .first();
  await expect(firstDay).toHaveAttribute('data-testid', new RegExp(`${firstPortingDay()}$`));
  await firstDay.click();
  await id(page, 'deliveryMethod-1').click();
  await pickAddress(page);
  await id(page, 'contactDataFormFirstName').fill('Eva');
  // Nobody typed this: the number to be brought along is offered as the contact number.
  await expect(id(page, 'contactDataFormPhoneNumber')).toHaveValue('777 123 456');
  await expectAccessible(page);

  // The form is left half filled on purpose. After the reload it has to come back with the address
  // and the SIM code, and only the surname is still to be entered.
  await reload(page);
  await id(page, 'home').waitFor();
  await page.getByText('Mobilní tarify').last().click();
  await expect(id(page, 'deliveryAddressHouseNumber')).toHaveValue('138/2');
  await expect(id(page, 'code_input_field')).toHaveValue('12345678901234');
  await id(page, 'contactDataFormSurname').fill('Veselá');
  await button(page, 'Pokračovat').click();

  await expect(id(page, 'orderDetail-1')).toContainText('Současné telefonní číslo');
  await id(page, 'discountVoucherArea').click();
  // A refused code leaves the dialog open, so the next one is entered in the same field.
  await enterVoucher(page, 'LETO2024');
  await expect(dialog(page)).toContainText('již není platný');
  await enterVoucher(page, 'KORIMO10');
  await expect(page.getByTestId('monthlyPaymentAmount').first()).toHaveText('324 Kč');

  // The first settlement fails. The purchase must still end in the dialog with its price, and
  // `orders` below must hold one order, not a second one made by trying again.
  await operator.addFault(failOnce('settlePayment'));
  await button(page, 'Dokončit objednávku').click();
  await id(page, 'one_czk_confirmation_modal_btn').click();
  await payOnPage(page);
  await expect(dialog(page)).toContainText('324 Kč');
  await page.keyboard.press('Escape');
  await expect(id(page, 'home')).toContainText('Tarvo Super');
  // The two texts are joined without a space because they stand in neighbouring elements, whose
  // contents Playwright strings together.
  await expect(id(page, 'home')).toContainText('324 KčPo aktivaci služby');
  expect(orders).toHaveLength(1);

  await operator.skip(20);
  await expect(id(page, 'home')).toContainText('777 123 456', FOLLOWED);
  // The crown was confirmed with the order; the month's 324 joins it after the skip.
  expect(await ledger(operator)).toEqual(['1 Completed', '324 Completed']);
});

test('a prepaid customer migrates, changes their mind on the way, and outlasts a failed order', async ({
  page,
  app,
  operator,
}) => {
  // Switched on before the login, so the app meets the flag from its first screen.
  await operator.setFlag('EPC_8280_MIGRATE_PRE_POST_2KR_TARVO_APP', true);
  await app.logInAs('Radka Šimková');
  await expect(id(page, 'existingProduct')).toContainText('150 Kč');
  await id(page, 'selectPlan-Tarvo Super').click();
  await expect(page.getByRole('radio', { name: 'Moje číslo' })).toBeChecked();
  await id(page, 'deliveryMethod-0').click();
  await expect(id(page, 'orderDetail-1')).toContainText('Vaše současné číslo');
  // The recap's first row leads back to the choice of a tariff.
  await id(page, 'orderDetail-0').click();
  await page.getByText('Tarvo Basic').click();
  // A button that is still unfolding can slip from under the press.
  await expect(page.getByTestId('selectPlan-Tarvo Super')).toHaveCount(0);
  await id(page, 'selectPlan-Tarvo Basic').click();
  await expect(id(page, 'monthlyPaymentAmount')).toHaveText('299 Kč');
  await expectAccessible(page);

  // Going back from the tariffs must not lose the delivery that was chosen before the change of
  // mind.
  await id(page, 'tariffScreenBackButton').click();
  await expect(id(page, 'deliveryMethod-0')).toBeChecked();
  await button(page, 'Pokračovat').click();

  // The app cannot tell whether the failed order went through, so it says so and leaves ordering
  // again to the customer.
  await operator.addFault(failOnce('CreateProductOrder'));
  await button(page, 'Dokončit objednávku').click();
  await expect(dialog(page)).toContainText('Zatím nevíme, jestli objednávka prošla');
  await button(page, 'Objednat znovu').click();
  await button(page, 'Hotovo').click();
  await id(page, 'home').waitFor();
  await operator.skip(20);
  await expect(id(page, 'home')).toContainText('Tarvo Basic', FOLLOWED);
  await reload(page);
  await expect(id(page, 'home')).toContainText('Tarvo Basic');

  // The first month begins with the eSIM.
  expect(await ledger(operator)).toEqual([]);
  await app.openLink('tarvo://screen/MySIMScreen');
  await button(page, 'Aktivovat').click();
  // The whole block is repeated until it passes, so the operator may skip ahead several times. The
  // sum of 148.1 means that 150.9 crowns of credit were taken off 299.
  await expect(async () => {
    await operator.skip(20);
    // The month's 299 crowns, less the credit that was on the card.
    expect(await ledger(operator)).toEqual(['148.1 Completed']);
  }).toPass();
});

test('a TV costs what its recap says, and nobody else sees the purchase', async ({
  page,
  app,
  operator,
}) => {
  await app.logInAs('Jana Malinová');
  await openTvOffer(page);
  await id(page, 'selectPlan-Korimo TV Plus').click();
  await button(page, 'Pokračovat').click();
  await pickAddress(page);

  // The session ends without a logout, and the next person logs in.
  await page.context().clearCookies();
  // The local storage is left as it is. Anything of the first customer's purchase that the app
  // kept there must not turn up for the second.
  await page.evaluate(() => sessionStorage.clear());
  await reload(page);
  await app.chooseCustomer('Radka Šimková');
  await openTvOffer(page);
  // A plan chosen by the person before would enable this button.
  await expect(button(page, 'Pokračovat')).toBeDisabled();
  await id(page, 'selectPlan-Korimo TV Plus').click();
  await button(page, 'Pokračovat').click();
  await pickAddress(page);
  // Plan and address are not enough: the button waits for the terms as well.
  await expect(button(page, 'Pokračovat')).toBeDisabled();
  await id(page, 'KRTVtermsAndCondition').click();
  await expectAccessible(page);
  await button(page, 'Pokračovat').click();

  await id(page, 'discountVoucherArea').click();
  await enterVoucher(page, 'VITEJTE20');
  await expect(id(page, 'monthlyPaymentAmount')).toHaveText('280 Kč');
  await button(page, 'Dokončit objednávku').click();
  // The second press of the double click must not pay again, which the single 280 in the ledger
  // proves.
  await button(page, 'Zaplatit 280 Kč').dblclick();
  await button(page, 'Hotovo').click();
  // The order shows at once, in place of the offer.
  await expect(id(page, 'home')).toContainText('Aktivujeme ho');
  await expect(id(page, 'secondary_tile_list')).not.toContainText('Korimo TV');
  expect(await ledger(operator)).toEqual(['280 Completed']);
});

test('the tariff link leads through registration to an eSIM', async ({ page, app, operator }) => {
  await app.openAsVisitor('tarvo://tarif');
  await id(page, 'onPressCardArea-Tariff0').click();
  await expectAccessible(page);
  await id(page, 'TariffConfirmButtonID').click();
  await register(page);
  await id(page, 'new_sim_modal_btn').click();
  await id(page, 'deliveryMethod-0').click();
  // Saving the delivery fails once, so the first press ends in an error and the retry has to carry
  // the purchase on.
  await operator.addFault(failOnce('BatchUpdates'));
  await id(page, 'purchaseDeliveryMethodContinueButton').click();
  await button(page, 'Zkusit znovu').click();

  await expect(id(page, 'orderDetail-1')).toContainText('eSIM');
  await button(page, 'Dokončit objednávku').click();
  await id(page, 'one_czk_confirmation_modal_btn').click();
  await payOnPage(page);
  await expect(id(page, 'home')).toContainText('Tarvo Basic', { timeout: 15_000 });
  await expect(dialog(page)).toContainText('eSIM');
  // Only the crown is booked, for the eSIM has not been activated and the month has not begun.
  expect(await ledger(operator)).toEqual(['1 Completed']);
});
