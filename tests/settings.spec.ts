/*
 * Checks in the browser that consents, language, display, messages and the account page show what
 * the operator holds, also after a refusal, a reload or a change of customer. Tests that change
 * something at the operator listen for the answer before pressing, or add a fault first and watch
 * the app recover. Settings are read back on a freshly opened screen, so that a switch that merely
 * looks changed does not pass.
 */
import type { Page } from '@playwright/test';

import { expect, expectAccessible, test } from './fixtures';

const change = 'ChangePrivacyProfileConsents';
/**
 * The answer is a plain 200, and the refusal stands only in its body. An app that went by the HTTP
 * status would take it for a success. With a count of 1, the next change goes through.
 */
const refusal = {
  operation: change,
  count: 1,
  answer: { status: 200, body: { data: { changePrivacyProfileConsents: { status: 'Rejected' } } } },
};

/**
 * Recognises a call by the operation's name in its body; requests without a body are passed over.
 * Call it before the press and await it afterwards, because an answer that came earlier is not
 * seen.
 */
const answerTo = (page: Page, operation: string) =>
  page.waitForResponse((response) => Boolean(response.request().postData()?.includes(operation)));

async function chooseProduct(page: Page, number: string) {
  // A dialog that still slides away would take the press.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByTestId('products-dropdown-touchable').click();
  await page.getByRole('radio', { name: new RegExp(number) }).click();
}

test('a consent belongs to one product, is kept by the operator and goes back when refused', async ({
  page,
  app,
  operator,
}) => {
  const partners = page.getByRole('switch', { name: 'Nabídky třetích stran' });
  await app.logInAs('Alena Bartošová', 'tarvo://screen/PrivacySettings');
  await expect(partners).not.toBeChecked();
  await expectAccessible(page);

  await partners.click();
  // Not awaited yet: the call is sent only when the dialog is confirmed on the next line.
  const accepted = answerTo(page, change);
  await page.getByRole('button', { name: 'Souhlasím', exact: true }).click();
  await accepted;
  await expect(partners).toBeChecked();

  // The other product must still be without the consent, which shows that it was not given for the
  // whole customer.
  await chooseProduct(page, '609 100 211');
  await expect(partners).not.toBeChecked();
  await chooseProduct(page, '609 100 210');

  await operator.addFault(refusal);
  // The switch is on, so this press withdraws the consent. After the refusal it has to stand on
  // again.
  await partners.click();
  await expect(page.getByRole('alertdialog')).toContainText('Souhlas se nepodařilo změnit');
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(partners).toBeChecked();

  // A reload drops what the page held in memory, so the switch shows what was kept.
  await page.reload();
  await expect(page.getByTestId('home')).toBeVisible();
  await app.openLink('tarvo://screen/PrivacySettings');
  await expect(partners).toBeChecked();
});

test('the rewards open only once the operator has accepted both consents', async ({
  page,
  app,
  operator,
}) => {
  const proceed = page.getByTestId('jubilConsentsPrimaryButton');
  // The customer's name inside the frame proves that the rewards were opened for this person.
  const rewards = page.frameLocator('iframe').getByText(/Alena Bartošová/);
  await app.logInAs('Alena Bartošová', 'tarvo://rewards');
  // The button is checked before each consent, so one of the two is shown not to be enough. After
  // the second, the press below waits by itself until the button is enabled.
  for (const name of ['Obchodní nabídky', 'Nabídky třetích stran']) {
    await expect(proceed).toBeDisabled();
    await page.getByRole('switch', { name }).click();
    await page.getByRole('button', { name: 'Souhlasím', exact: true }).click();
  }

  // One change is refused, so the first attempt must end at a retry instead of the rewards.
  await operator.addFault(refusal);
  await proceed.click();
  await page.getByTestId('retryButton').click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Zpět do aplikace' }).click();
  await expect(page.getByTestId('home')).toBeVisible();

  // With both consents accepted, the same link now leads straight to the rewards and no longer
  // asks.
  await app.openLink('tarvo://rewards');
  await expect(rewards).toBeVisible();
});

test('language and display change at once, and the display outlasts a restart', async ({
  page,
  app,
}) => {
  await app.logInAs('Jana Malinová', 'tarvo://screen/MyAccountScreen');
  await page.getByRole('button', { name: /Nastavení aplikace/ }).click();
  const card = page.getByTestId('AppSettingsCard');
  await expect(card).toHaveCSS('background-color', 'rgb(255, 255, 255)');
  await page.getByRole('radio', { name: 'Tmavý' }).click();
  // Only says that the white is gone, without tying the test to a certain dark shade.
  await expect(card).not.toHaveCSS('background-color', 'rgb(255, 255, 255)');
  await page.getByRole('radio', { name: 'Angličtina' }).click();
  // The choice is found under its new name, since the list of languages is itself translated at
  // once.
  await expect(page.getByRole('radio', { name: 'English' })).toBeChecked();
  await expectAccessible(page);

  await page.getByTestId('AppSettingsCloseBtn').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await app.openLink('tarvo://screen/MessagesScreen');
  await expect(page.getByText('Beware of fraudulent texts')).toBeVisible();

  await page.reload();
  await expect(page.getByTestId('home')).toBeVisible();
  await app.openLink('tarvo://screen/AppSettings');
  // Found by test id, which does not depend on the language the app starts in. Only the display is
  // checked after the reload, not the language.
  await expect(page.getByTestId('display_options_mode_dark')).toBeChecked();
});

test('the main screens speak the new language, also of what was read in the old one', async ({
  page,
  app,
}) => {
  // Screens by their name in a link, with the heading that each must have in English.
  const screens = {
    BillingScreenSecond: 'Billing',
    MyPlanScreen: 'My service',
    MessagesScreen: 'News from Korimo',
    MyAccountScreen: 'Account management',
    Dashboard: 'Overview',
  };
  await app.logInAs('Petr Dvořáček');
  // The first round opens every screen in Czech and waits until nothing is loading. Without it the
  // second round would find nothing that was read in the old language.
  for (const screen of Object.keys(screens)) {
    await app.openLink(`tarvo://screen/${screen}`);
    await expect(page.getByRole('progressbar', { name: 'Čekejte prosím' })).toHaveCount(0);
  }
  /** The button stands under the bills, and moves until the oldest is drawn. */
  async function openPayments(name: string) {
    await app.openLink('tarvo://screen/BillingScreenSecond');
    await expect(page.getByTestId('card_container_6').last()).toBeVisible();
    await page.getByRole('button', { name }).click();
  }
  await openPayments('Přehled plateb');
  await expect(page.getByText('Bankovní převod').first()).toBeVisible();
  // The language is switched by the link itself, without a reload that would drop what has been
  // read.
  await app.openLink('tarvo://screen/AppSettings?lang=en');
  for (const [screen, heading] of Object.entries(screens)) {
    await app.openLink(`tarvo://screen/${screen}`);
    await expect(page.getByRole('heading', { name: heading }).last()).toBeVisible();
    // Only names keep their Czech letters.
    const lines = async () =>
      (await page.locator('body').innerText())
        .split('\n')
        .filter((line) => /[ěščřžýůťďň]/i.test(line));
    // Asked repeatedly because translated texts may arrive after the heading. Repeated lines count
    // once, and sorting makes their order on the screen irrelevant. The lists must be equal, so
    // both names have to be there too, not just nothing else.
    await expect
      .poll(async () => [...new Set(await lines())].sort())
      .toEqual(['Korimo Neomezený', 'Petr Dvořáček']);
  }
  await openPayments('Payment overview');
  await expect(page.getByText('Bank transfer').last()).toBeVisible();
});

test('a message that was read leaves the badge and moves to the read ones', async ({
  page,
  app,
}) => {
  const message = page.getByRole('button', { name: /Pozor na podvodné SMS/ });
  await app.logInAs('Jana Malinová');
  // The number of unread messages is part of the button's name: 2 here, and 1 once the message has
  // been read.
  await page.getByRole('button', { name: 'Zprávy, 2' }).click();
  await expect(message).toBeVisible();
  await expectAccessible(page);

  const marked = answerTo(page, 'setMessageRead');
  await message.click();
  await expect(page.frameLocator('iframe').getByText(/Nikdy po vás/)).toBeVisible();
  // The list is opened again only after the operator has answered, so the message has had its
  // chance to move.
  await marked;
  await page.getByTestId('backIcon').click();
  await expect(message).toBeHidden();
  // A name is otherwise matched by any part of it, and the Czech word for unread contains the one
  // for read.
  await page.getByRole('tab', { name: 'Přečtené', exact: true }).click();
  await expect(message).toBeVisible();

  await page.getByTestId('messagesCloseButton').click();
  await expect(page.getByRole('button', { name: 'Zprávy, 1' })).toBeVisible();
});

test('after a logout the next customer finds an account page of their own', async ({
  page,
  app,
}) => {
  const paymentMethod = page.getByTestId('myAccountPaymentMethod');
  await app.logInAs('Tereza Lipová');
  await page.getByRole('tab', { name: 'Účet' }).click();
  await expect(paymentMethod).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Odhlásit se' }).click();
  await app.chooseCustomer('Alena Bartošová');
  await page.getByRole('tab', { name: 'Účet' }).click();
  // The contracts are awaited first. A payment method that is missing from a page still loading
  // would prove nothing.
  await expect(page.getByTestId('myAccountContracts')).toBeVisible();
  await expect(paymentMethod).toBeHidden();
});

test('the account page says when rows are missing, and brings them on a retry', async ({
  page,
  app,
  operator,
}) => {
  const account = page.getByTestId('myAccountScreen');
  // Has no count and stays until `removeFaults`, so repeated attempts by the app fail as well.
  await operator.addFault({ operation: 'GetProductList', answer: { status: 503 } });
  await app.logInAs('Alena Bartošová', 'tarvo://screen/MyAccountScreen');
  await expect(account.getByRole('progressbar')).toBeVisible();
  await expect(account).toContainText('Některé položky se nepodařilo načíst', { timeout: 15_000 });

  // Has to come before the retry, which would otherwise meet the same 503.
  await operator.removeFaults();
  await account.getByTestId('retryButton').click();
  await expect(page.getByTestId('myAccountContracts')).toBeVisible();
  await expect(account.getByTestId('retryButton')).toBeHidden();
});
