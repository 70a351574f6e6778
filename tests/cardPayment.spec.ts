/*
 * Follows card payments from the dialog to the payment page in its frame and back, for top-ups,
 * for bills and for a new card. The tests compare what the dialog tells the customer with
 * `ledger`, which gives the payments at the operator as an amount and a state, such as "300
 * Completed". Faults on single steps, from establishing a payment to settling it, show that one
 * that breaks off is neither lost nor made twice. Each fault has to be in place before the step it
 * is meant for, so the order of the lines matters.
 */
import type { Page } from '@playwright/test';

import { expect, expectAccessible, test, whenHistoryRests } from './fixtures';
import { failOnce, ledger, onPaymentPage } from './payments';

const dialog = (page: Page) => page.getByRole('dialog');
/**
 * The search stays within the dialog because the page behind it can have a button of the same
 * name, as "Zaplatit kartou" on the bills has.
 */
const button = (page: Page, name: string) => dialog(page).getByRole('button', { name });

/**
 * Needs the top-up dialog to be open already. It takes the first offered number instead of typing
 * one and keeps the preset amount, which the ledger later shows as 300. The payment page may still
 * be loading when it returns.
 */
async function beginTopUp(page: Page) {
  await page.getByTestId('MemberCard_0').click();
  await button(page, 'Pokračovat').click();
}

const PAID = 'Platba proběhla úspěšně';
const UNSETTLED = 'Platba ještě není dokončená';
/**
 * Unlike `PAID`, this speaks of an earlier payment: it is expected where the customer had left the
 * payment or reloaded the page before the result was known.
 */
const RESUMED = 'Vaše předchozí platba prošla';

test.describe('a top-up', () => {
  test.beforeEach(({ app }) => app.logInAs('Jana Malinová', 'tarvo://open/top-up'));

  test('is paid once for a double press, and home shows the new credit', async ({
    page,
    operator,
  }) => {
    // The ledger alone would not show a payment that was established twice but charged once, so
    // the requests are counted as well.
    let established = 0;
    page.on('request', (request) => {
      if (request.postData()?.includes('mutation establishPayment')) established += 1;
    });
    await dialog(page).getByRole('textbox').fill('609 100 101');
    await expectAccessible(page);
    await button(page, 'Potvrdit').dblclick();
    await button(page, 'Pokračovat').dblclick();
    await onPaymentPage(page, 'Zaplatit').dblclick();
    await expect(dialog(page)).toContainText(PAID);
    expect(established).toBe(1);
    expect(await ledger(operator)).toEqual(['300 Completed']);
    await page.keyboard.press('Escape');
    await expect(page.getByText(/^312/).first()).toBeVisible();
  });

  test('says so when the card is refused or the customer gives up', async ({ page, operator }) => {
    await beginTopUp(page);
    await onPaymentPage(page, 'Zamítnout kartu').click();
    await expect(dialog(page)).toContainText('Karta byla zamítnuta');
    await button(page, 'Zkusit znovu').click();
    await onPaymentPage(page, 'Zrušit platbu').click();
    await expect(dialog(page)).toContainText('Platba neproběhla');
    await expectAccessible(page);
    // Neither a refused card nor a cancelled payment leaves an entry.
    expect(await ledger(operator)).toEqual([]);
    await button(page, 'Teď ne').click();
    await expect(dialog(page)).toHaveCount(0);
  });

  test("leaves nothing of the gateway's pages for the browser's back button", async ({ page }) => {
    await beginTopUp(page);
    await onPaymentPage(page, 'Zaplatit').click();
    await expect(dialog(page)).toContainText(PAID);
    // Pages opened in a frame add to the history that the browser's back button walks through. The
    // step back is taken only when that history has come to rest, and one step has to close the
    // dialog rather than show a page of the gateway.
    await whenHistoryRests(page);
    await page.evaluate('history.back()');
    await expect(dialog(page)).toHaveCount(0);
    await expect(page.getByText(/^312/).first()).toBeVisible();
  });

  test('outlasts a dead gateway before and after the charge', async ({ page, operator }) => {
    // The faults are used up one after another. The first attempt ends at `establishPayment`; the
    // second gets past it and ends at the payment page; the third reaches the charge, and the last
    // two faults strike while it is being settled.
    await operator.addFault(failOnce('establishPayment'));
    // The app tries a page once more by itself.
    await operator.addFault({ ...failOnce('paymentPage'), count: 2 });
    await operator.addFault(failOnce('settlePayment'));
    // This answer has the status 200 and tells of the error only in its body, so a failure that
    // HTTP does not show is covered too.
    await operator.addFault(
      failOnce('settlePayment', {
        status: 200,
        body: { data: { settlePayment: { status: 'Error' } } },
      }),
    );
    await beginTopUp(page);
    await expect(dialog(page)).toContainText('Něco se nepovedlo');
    await button(page, 'Zkusit znovu').click();
    await expect(dialog(page)).toContainText('Něco se nepovedlo');
    expect(await ledger(operator)).toEqual([]);
    await button(page, 'Zkusit znovu').click();
    await onPaymentPage(page, 'Zaplatit').click();

    await expect(dialog(page)).toContainText('Zatím nevíme, jestli platba prošla');
    await expectAccessible(page);
    // The card is charged but the payment is not settled. Checking again must finish this same
    // entry, so the ledger still holds a single 300 afterwards.
    expect(await ledger(operator)).toEqual(['300 WaitForSettlement']);
    await button(page, 'Ověřit znovu').click();
    await expect(dialog(page)).toContainText(PAID);
    expect(await ledger(operator)).toEqual(['300 Completed']);
  });

  test('whose page dies after the charge is finished unasked', async ({ page, operator }) => {
    // With `afterActing` the card is charged first and the failure comes after, so the payment
    // page cannot tell that it succeeded.
    await operator.addFault(failOnce('payCard', { afterActing: true, status: 503 }));
    await beginTopUp(page);
    await onPaymentPage(page, 'Zaplatit').waitFor();
    // Added only now that the page is on screen: any earlier, the first load would use the fault
    // up, and the load after the charge would succeed.
    await operator.addFault(failOnce('paymentPage'));
    await onPaymentPage(page, 'Zaplatit').click();
    // The customer only declines to pay again. Nobody asks for a check, so the app has to find the
    // charge by itself, which the longer timeout allows for.
    await button(page, 'Znovu neplatit').click();
    await expect(dialog(page)).toContainText(RESUMED, { timeout: 30_000 });
    await expect(dialog(page)).toContainText('609 100 101');
    expect(await ledger(operator)).toEqual(['300 Completed']);
  });

  test('goes on after a reload, before the charge and after it', async ({ page, operator }) => {
    await beginTopUp(page);
    await onPaymentPage(page, 'Zaplatit').waitFor();
    await page.reload();
    await expect(dialog(page)).toContainText('Platba zatím neproběhla');

    // Without a count the fault outlasts any retries, which keeps the payment unsettled until
    // `removeFaults`.
    const down = { operation: 'settlePayment', answer: { status: 503 } };
    await operator.addFault(down);
    await onPaymentPage(page, 'Zaplatit').click();
    await expect(dialog(page)).toContainText(UNSETTLED);
    // What the page has signed lasts as long as the tab, and is not for the next person here.
    const [inTab, onComputer] = await page.evaluate(() =>
      [sessionStorage, localStorage].map((storage) => JSON.stringify(storage)),
    );
    expect(inTab).toContain('unfinishedPayment');
    expect(onComputer).not.toContain('unfinishedPayment');
    await operator.removeFaults();
    // The record in the tab's storage survives the reload, and from it the payment is taken up
    // again and settled without a second charge.
    await page.reload();
    await expect(dialog(page)).toContainText(RESUMED);
    expect(await ledger(operator)).toEqual(['300 Completed']);
    await button(page, 'Hotovo').click();
    await expect(page.getByText(/^312/).first()).toBeVisible();
  });
});

test.describe('a payment page on another site', () => {
  test.beforeEach(async ({ page, app, operator }) => {
    // Has to be set before `beginTopUp`, which leads to the payment page.
    await operator.call('PATCH', '/operator/ordering', { paysElsewhere: true });
    await app.logInAs('Jana Malinová', 'tarvo://open/top-up');
    await beginTopUp(page);
  });

  test('may be closed before the bank has decided', async ({ page, operator }) => {
    // The delay leaves time to close the dialog while the charge is still being decided.
    await operator.addFault({ operation: 'payCard', answer: { delay: 4_000 } });
    await onPaymentPage(page, 'Zaplatit').click();
    await button(page, 'Zavřít').click();
    await expect(dialog(page)).toContainText(RESUMED, { timeout: 30_000 });
    expect(await ledger(operator)).toEqual(['300 Completed']);
  });

  test('may break off on its way back', async ({ page, operator }) => {
    await operator.addFault(failOnce('paymentReturn', { afterActing: true, refuse: true }));
    await onPaymentPage(page, 'Zaplatit').click();
    // The dialog has stayed open, so it reports the payment as its own and not as an earlier one.
    await expect(dialog(page)).toContainText(PAID, { timeout: 30_000 });
    expect(await ledger(operator)).toEqual(['300 Completed']);
  });
});

// Both kinds of payment page go through the same steps, since what the app can see of a frame
// differs when the frame belongs to another site.
for (const paysElsewhere of [false, true]) {
  test(`only a bill's page that was used is asked about, on another site: ${paysElsewhere}`, async ({
    page,
    app,
    operator,
  }) => {
    // Without an amount the dialog's preset one is paid. The first button is on the page, before
    // any dialog is open; the one pressed last has the same name but is in the dialog.
    async function pay(amount?: string) {
      await page.getByRole('button', { name: 'Zaplatit kartou' }).click();
      if (amount) {
        await dialog(page).getByText('Jiná částka').click();
        await dialog(page).getByRole('textbox').fill(amount);
      }
      await button(page, 'Zaplatit kartou').click();
    }
    async function leave() {
      await button(page, 'Zavřít').click();
      await expect(dialog(page)).toHaveCount(0);
    }
    await operator.call('PATCH', '/operator/ordering', { paysElsewhere });
    // Long enough for the charge of 700 to be still undecided when the third payment is begun.
    await operator.addFault({ operation: 'payCard', answer: { delay: 8_000 } });
    await app.logInAs('Petr Dvořáček', 'tarvo://screen/BillingScreenSecond');
    await pay();
    await onPaymentPage(page, 'Zaplatit').waitFor();
    // This first page was opened but never used, so no later question may mention it.
    await leave();
    await pay('700');
    await onPaymentPage(page, 'Zaplatit').click();
    await leave();
    await pay('500');
    // Only the 700 may still go through, so the warning before paying 500 names it and says that
    // both amounts could be paid. The dot before "Kč" accepts any kind of space, and the `s` flag
    // lets the match run over line breaks.
    await expect(dialog(page)).toContainText(/700.Kč \(.*obě částky/s);
    await expectAccessible(page);
    await leave();
    await expect(dialog(page)).toContainText(RESUMED, { timeout: 30_000 });
    expect(await ledger(operator)).toEqual(['700 Completed']);
  });
}

test('a new card is saved by a payment of one crown', async ({ page, app, operator }) => {
  await app.logInAs('Tereza Lipová', 'tarvo://open/card-details');
  await expect(dialog(page)).toContainText('4821');
  await expectAccessible(page);
  await button(page, 'Změnit kartu').click();
  await onPaymentPage(page, 'Zaplatit').click();
  await expect(dialog(page)).toContainText('Číslo karty bude změněno');
  // The card is saved by a real payment of 1 Kč. Opening the details anew then has to show 7390 in
  // place of 4821.
  expect(await ledger(operator)).toEqual(['1 Completed']);
  await page.keyboard.press('Escape');
  await expect(dialog(page)).toHaveCount(0);
  await app.openLink('tarvo://open/card-details');
  await expect(dialog(page)).toContainText('7390');
});

test('a bill is put off and paid, and the payment is among the received ones', async ({
  page,
  app,
  operator,
}) => {
  await app.logInAs('Petr Dvořáček');
  await page.getByText('Zaplatit později').click();
  // Pressed twice, as an impatient customer would; the bill still has to end up simply put off.
  await button(page, 'Odložit').dblclick();
  await expect(dialog(page)).toContainText('Splatnost vyúčtování je odložená');
  await page.keyboard.press('Escape');
  await expect(page.getByText('Zaplatit později')).toHaveCount(0);

  await app.openLink('tarvo://screen/BillingScreenSecond');
  // The button stands under the bills, and moves until the oldest is drawn.
  await expect(page.getByText('Zahrnuté platby')).toBeVisible();
  await expect(page.getByTestId('card_container_6')).toBeVisible();
  await page.getByRole('button', { name: 'Zaplatit kartou' }).click();
  await expect(dialog(page)).toContainText('1 248 Kč');
  await button(page, 'Zaplatit kartou').click();
  await onPaymentPage(page, 'Zaplatit').click();
  await expect(dialog(page)).toContainText('je zaplacené!');
  expect(await ledger(operator)).toEqual(['1248 Completed']);
  await page.keyboard.press('Escape');
  await expect(dialog(page)).toHaveCount(0);
  await expect(page.getByTestId('card_container_0')).toContainText('Zaplaceno');
  await page.getByRole('button', { name: 'Přehled plateb' }).click();
  await expect(page.getByText('Platební karta', { exact: true })).toBeVisible();
});
