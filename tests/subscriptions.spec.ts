/*
 * Takes changes of a subscription, a payment or a SIM card from the button to what reaches the
 * operator. The screen alone does not prove that something happened once, so the tests also count:
 * `watchOrders` gives a list that fills while the test runs and is therefore called before the
 * first step, and `ledger` asks the operator for the payments at the end. Faults and the
 * operator's time are set through the `operator` fixture between the steps.
 */
import type { Page } from '@playwright/test';

import { expect, expectAccessible, test } from './fixtures';
import { ledger, onPaymentPage, watchOrders } from './payments';

const SUBSCRIPTION = 'tarvo://screen/Subscription';
const MY_SIM = 'tarvo://screen/MySIMScreen';

const dialog = (page: Page) => page.getByRole('dialog');
/**
 * Takes the last match in the document, so that a name occurring more than once does not break
 * Playwright's rule of a single match.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name }).last();
const statusBox = (page: Page) => page.getByTestId('Subscription_Status_Box_Container');

async function closeDialog(page: Page) {
  await page.keyboard.press('Escape');
  await expect(dialog(page)).toHaveCount(0);
}

test('a subscription is changed once, and home knows', async ({ page, app }) => {
  const orders = watchOrders(page);
  await app.logInAs('Tereza Lipová', SUBSCRIPTION);
  await button(page, 'Změnit předplatné').click();
  await page.getByRole('radio', { name: '10 Mb/s' }).click();
  await expectAccessible(page);
  // Two clicks in a row try to order twice; the single order at the end shows that the second had
  // no effect.
  await button(page, 'Potvrdit výběr').dblclick();
  await expect(dialog(page)).toContainText(/Basic bude aktivní od \d/);
  await closeDialog(page);
  await expect(statusBox(page)).toContainText('Bude změněno');
  await page.getByTestId('Subscription_Screen_Close_Button').click();
  await expect(page.getByTestId('home')).toContainText('10 Mb/s');
  // This looks only once, so it stands after the steps that wait for the page.
  expect(orders).toHaveLength(1);
});

test('a failed payment is made up for once, even across a reload and a logout', async ({
  page,
  app,
  operator,
}) => {
  await operator.addFault({ operation: 'settlePayment', answer: { status: 503 } });
  await app.logInAs('Ondřej Kosina', SUBSCRIPTION);
  await page.getByTestId('Subscription_Status_Box_Body_Button').click();
  await onPaymentPage(page, 'Zaplatit').click();
  await expect(dialog(page)).toContainText('Platba ještě není dokončená');
  // The fault goes before the reload, so that the payment left open can now be settled.
  await operator.removeFaults();
  await page.reload();
  await button(page, 'Hotovo').click();
  await app.openLink(SUBSCRIPTION);
  await expect(statusBox(page)).toContainText('Změnit předplatné');

  await app.openLink('tarvo://open/switch-account');
  await button(page, 'Odhlásit se').click();
  await app.chooseCustomer('Ondřej Kosina');
  await app.openLink(SUBSCRIPTION);
  await expect(statusBox(page)).toContainText('Změnit předplatné');
  // A payment made up for twice, by the reload and again by the new login, would leave a second
  // entry here.
  expect(await ledger(operator)).toEqual(['360 Completed']);
});

test('a renewal without a saved card outlasts a refused one', async ({ page, app, operator }) => {
  await app.logInAs('Kamila Straková', SUBSCRIPTION);
  await button(page, 'Obnovit předplatné').click();
  await page.getByTestId('PlanSelection-Btn').click();
  await onPaymentPage(page, 'Zamítnout kartu').click();
  await button(page, 'Zkusit znovu').click();
  await onPaymentPage(page, 'Zaplatit').click();
  await expect(dialog(page)).toContainText('Předplatné bude obnoveno');
  await closeDialog(page);
  await expect(statusBox(page)).toContainText('Bude obnoveno');
  // Sorting as text makes the order of the entries irrelevant. The refused card has left none.
  expect((await ledger(operator)).sort()).toEqual(['1 Completed', '360 Completed']);
});

test('a read-only outage lets no order out', async ({ page, app }) => {
  const orders = watchOrders(page);
  // Listening starts before the login, which may bring the answer at once; the link is opened only
  // after it has come.
  const outages = page.waitForResponse((answer) =>
    /ServiceProblems/.test(answer.request().postData() ?? ''),
  );
  await app.logInAs('Iveta Zelenková');
  await outages;
  await app.openLink('tarvo://open/block-sim');
  await button(page, 'Zablokovat SIM').click();
  await expect(page.getByTestId('outageScreenContainer')).toBeVisible();
  expect(orders).toEqual([]);
});

test('a number moves from its SIM card to an eSIM', async ({ page, app, operator }) => {
  const orders = watchOrders(page);
  // Installed before the app opens, so that the timers the page sets are under the control of the
  // test.
  await page.clock.install();
  // There are two clocks to move. The operator's goes first, so that a page whose timers fire in
  // the 15 seconds skipped finds the operator already further on.
  async function letTimePass() {
    await operator.skip(20);
    await page.clock.fastForward(15_000);
  }
  await app.logInAs('Tereza Lipová', MY_SIM);
  await button(page, 'Přejít na eSIM').click();
  for (const slide of ['Co je eSIM?', 'Snadno a hned', 'Jednoduchý přenos']) {
    await expect(page.getByRole('heading', { name: slide })).toBeVisible();
    await button(page, 'Pokračovat').click();
  }
  await page.getByTestId('ESimSwapWizard_Step-1_Button').click();
  await expect(button(page, 'Aktivovat později')).toBeEnabled();
  await expectAccessible(page);
  await letTimePass();
  await button(page, 'Aktivovat eSIM').click();
  await expect(page.getByTestId('ESimSwapWizardScreen_CloseButton')).toHaveCount(0);

  await app.openLink(MY_SIM);
  await expect(page.getByTestId('My_SIM_Card_eSimActivationInProcessing')).toBeVisible();
  await letTimePass();
  await expect(page.getByTestId('My_SIM_Card_eSimActive')).toBeVisible();
  // One title means that the old card does not stay beside the eSIM.
  await expect(page.getByTestId('My_SIM_Card_Title')).toHaveCount(1);
  expect(orders).toHaveLength(1);
});

test('a new SIM card is ordered to an address', async ({ page, app }) => {
  const orders = watchOrders(page);
  await app.logInAs('Tereza Lipová', 'tarvo://open/block-sim');
  await page.getByRole('radio', { name: 'Objednat novou SIM kartu' }).click();
  await expectAccessible(page);
  await button(page, 'Objednat novou SIM').click();
  await page.getByTestId('Edit_Address_Button').click();
  await page.getByTestId('enterAddressManually').click();
  // The keys are the test ids of the fields, filled one after the other below.
  const fields = {
    deliveryAddressStreet: 'Lipová',
    deliveryAddressHouseNumber: '12/3',
    deliveryAddressCity: 'Brno',
    deliveryAddressPostCode: '60200',
    contactDataFormFirstName: 'Tereza',
    contactDataFormSurname: 'Lipová',
    contactDataFormPhoneNumber: '609100301',
  };
  for (const [id, text] of Object.entries(fields)) await page.getByTestId(id).fill(text);
  await button(page, 'Pokračovat').click();
  await expect(page.getByTestId('Edit_Address_Button')).toContainText('Lipová 12/3, Brno');
  await button(page, 'Objednat').click();
  await expect(dialog(page)).toContainText('Nová SIM karta je na cestě');
  await closeDialog(page);
  await expect(page.getByTestId('home')).toBeVisible();
  // The array must have exactly one order, but the order may hold more than is listed. The house
  // number "12/3" is sent in two parts, "12" and "3", and "609100301" gets "420" in front.
  expect(orders.map((order) => JSON.parse(order).variables)).toMatchObject([
    {
      deliveryInstructionType: 'CzechPost',
      streetNr: '12',
      streetNrLast: '3',
      phoneNumber: '420609100301',
    },
  ]);
});
