/*
 * Runs the app in two tabs of one browser context, which share `localStorage` while each has its
 * own `sessionStorage`. Only one of them is to run the app: the one opened last takes it over, and
 * the other offers a button to go on there. The `app` fixture drives `page`, and `driveApp` does
 * the same for `second` with the same operator. The first tab is always brought to its home before
 * the second opens, so that there is something to take over.
 */
import { setTimeout as pass } from 'node:timers/promises';

import type { Page, Request } from '@playwright/test';

import { driveApp, expect, expectAccessible, test as base } from './fixtures';
import { ledger, onPaymentPage } from './payments';

const home = (page: Page) => page.getByTestId('home');
const goOn = (page: Page) => page.getByRole('button', { name: 'Pokračovat tady' });

/** `page` is the first tab, and `second` the one that is opened beside it. */
const test = base.extend<{ second: Page }>({
  // The tab is not closed here, as it goes with its context; some tests close one earlier
  // themselves.
  second: ({ context }, provide) => context.newPage().then(provide),
});

test('the tab that was opened last runs the app, and the first one does nothing more', async ({
  page,
  second,
  app,
  operator,
}) => {
  await app.logInAs('Petr Dvořáček');
  await home(page).waitFor();
  // The page that the first tab moves to comes two seconds late, which gives the interval below
  // time to show whether the old document still works.
  await page.route('**/elsewhere.html', (route) => pass(2_000).then(() => route.continue()));
  await page.evaluate(() => {
    setInterval(() => {
      localStorage.setItem('late', 'yes');
      void fetch('/late').catch(() => undefined);
    }, 10);
  });

  await driveApp(second, operator).open('tarvo://screen/BillingScreenSecond');
  // Both tabs see the same `localStorage`, so a first tab still at work would write the key again
  // within some 10 ms.
  await second.evaluate(() => localStorage.removeItem('late'));
  const calls: Request[] = [];
  page.on('request', (call) => calls.push(call));
  await expect(second.getByTestId('card_container_0')).toBeVisible();
  await expect(goOn(page)).toBeVisible();
  await expectAccessible(page);
  // `failure` is null unless a call has failed, so calls that were cut off do not count as sent.
  const sent = calls.filter((call) => !call.failure()).map((call) => new URL(call.url()).pathname);
  expect(sent.filter((path) => !/elsewhere|fonts/.test(path))).toEqual([]);
  expect(await second.evaluate(() => localStorage.getItem('late'))).toBeNull();

  await goOn(page).click();
  await expect(home(page)).toBeVisible();
  await expect(goOn(second)).toBeVisible();
  // The running tab goes, and the other takes the app back without a click.
  await page.close();
  await expect(home(second)).toBeVisible();
});

test('a link leads on in a tab that has had the app before, and finds nothing of then', async ({
  page,
  second,
  app,
  operator,
}) => {
  await app.logInAs('Petr Dvořáček');
  await home(page).waitFor();
  // `sessionStorage` outlives the way over `about:blank` in the same tab, so the mark is gone
  // later only if it was cleared.
  await page.evaluate(() => sessionStorage.setItem('then', 'yes'));
  await page.goto('about:blank');
  await driveApp(second, operator).open();
  await home(second).waitFor();
  await page.goto(`${operator.url}/#tarvo://screen/BillingScreenSecond`);
  await expect(page.getByTestId('card_container_0')).toBeVisible();
  expect(await page.evaluate(() => sessionStorage.getItem('then'))).toBeNull();
});

test('a payment that the bank decides after its tab has gone is told by the one that lives', async ({
  page,
  second,
  app,
  operator,
}) => {
  await app.logInAs('Petr Dvořáček');
  await home(page).waitFor();
  await driveApp(second, operator).open('tarvo://screen/BillingScreenThird?id=770020207');
  await second.getByTestId('payBillButton').click();
  await second.getByRole('dialog').getByRole('button', { name: 'Zaplatit kartou' }).click();
  await onPaymentPage(second, 'Zaplatit').waitFor();
  // Set only now, so that the answer to the card is held for five seconds, long enough to close
  // the tab before it.
  await operator.addFault({ operation: 'payCard', answer: { delay: 5_000 } });
  // Waiting and clicking start together, so the request cannot be missed. The tab is closed once
  // the request is out.
  await Promise.all([
    second.waitForRequest((call) => call.method() === 'POST' && /platba/.test(call.url())),
    onPaymentPage(second, 'Zaplatit').click(),
  ]);
  await second.close();

  await expect(page.getByRole('dialog')).toContainText('Vaše předchozí platba prošla', {
    timeout: 30_000,
  });
  expect(await ledger(operator)).toEqual(['1248 Completed']);
});

test('after a logout nothing of the customer is stored, whatever was begun in which tab', async ({
  page,
  second,
  app,
  operator,
}) => {
  // Gives one text for each tab, with the keys and values of both stores.
  const stored = async () =>
    Promise.all(
      [page, second].map((tab) =>
        tab.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage })),
      ),
    );
  await app.logInAs('Jana Malinová');
  await home(page).waitFor();
  await driveApp(second, operator).open('tarvo://screen/Dashboard');
  await second.getByTestId('secondary_tile_list').getByText('Korimo TV').click();
  await second.getByTestId('selectPlan-Korimo TV Plus').click();
  await second.getByRole('button', { name: 'Pokračovat' }).last().click();
  await second.getByTestId('form-dropdown-wrapper').getByText('Adresa', { exact: true }).click();
  await second.getByLabel('Hledat').fill('vodickova 2');
  await second.getByText('Vodičkova 138/2, Praha 1, 110 00').click();
  // Makes sure that the address was stored at all; without this the check after the logout would
  // prove nothing.
  await expect(async () => expect((await stored()).join()).toContain('Vodičkova')).toPass();

  await goOn(page).click();
  await home(page).waitFor();
  await app.openLink('tarvo://open/switch-account');
  await page.getByRole('button', { name: 'Odhlásit se' }).click();
  await page.frameLocator('iframe').getByLabel('E-mail').waitFor();
  // Retried, as the clearing may end after the login page shows. The names are cut short to match
  // other endings, and the number matches with or without blanks.
  await expect(async () =>
    expect((await stored()).join()).not.toMatch(/Vodičkov|Malinov|malinova|609 ?100 ?101|1000101/),
  ).toPass();
});
