/*
 * Follows a login through its whole life: entering it, failing at it, leaving it, being locked out
 * after a long absence and coming back. The app is brought into trouble from two sides, by routes
 * in the browser and by faults or expiry at the operator, and `stayAway` brings on the lock. The
 * tests then check that the customer is back where they were, that nothing of one customer reaches
 * the next, and that a payment is made once.
 */
import type { Page, Route } from '@playwright/test';

import { expect, stayAway, test } from './fixtures';
import { ledger, onPaymentPage } from './payments';

const loginPage = (page: Page) => page.frameLocator('iframe');
const account = (page: Page) => page.getByRole('tab', { name: 'Účet' });
const welcome = (page: Page) => page.getByTestId('QMA12PreLoginScreen');
const myAccount = (page: Page) => page.getByTestId('myAccountScreen');

/**
 * Sets the address at once, whereas `app.openLink` first waits for the history to rest. So a link
 * can also arrive in the middle of a login.
 */
const openLink = (page: Page, link: string) =>
  page.evaluate((hash) => {
    window.location.hash = hash;
  }, link);

/** All that the browser keeps for the app: its records, and its files with the log among them. */
const readStorage = (page: Page) =>
  page.evaluate(async () => {
    const answer = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve) => {
        request.onsuccess = () => resolve(request.result);
      });
    // Each database is expected to hold a store named `pieces`; opening a transaction on one
    // without it would throw and fail the test.
    const files = (await indexedDB.databases()).map(async ({ name }) => {
      const database = await answer(indexedDB.open(name!));
      return answer(database.transaction('pieces').objectStore('pieces').getAll());
    });
    // The spread copies the stored entries as plain properties. Should both storages have the same
    // key, the one of the session wins.
    const records = { ...localStorage, ...sessionStorage };
    return { records: JSON.stringify(records), files: JSON.stringify(await Promise.all(files)) };
  });

test('a login by e-mail and code leads on and leaves no secret behind', async ({ page, app }) => {
  const seen: string[] = [];
  const secrets = new Set<string>();
  // The listeners are attached before the app opens, so that its first messages, addresses and
  // requests are searched too.
  page.on('console', (message) => seen.push(message.text()));
  page.on('framenavigated', (frame) => seen.push(frame.url()));
  page.on('request', (request) => {
    seen.push(request.url());
    // The credential is the second word of the header: `Bearer abc` gives `abc`. A request without
    // the header gives nothing and is passed over.
    const [, credential] = request.headers().authorization?.split(' ') ?? [];
    if (credential) secrets.add(credential);
  });

  await app.openAsVisitor();
  await account(page).click();
  const login = loginPage(page);
  const goOn = login.getByRole('button', { name: 'Pokračovat' });
  await goOn.click();
  await expect(login.getByRole('alert')).toHaveText(/není e-mailová adresa/);
  await login.getByLabel('E-mail').fill('petr.dvoracek@example.com');
  await goOn.click();
  await login.getByLabel('Kód').fill('000');
  await goOn.click();
  await expect(login.getByRole('alert')).toHaveText(/Kód nesouhlasí/);

  const message = await login.getByText(/přihlašovací kód je/).textContent();
  // Takes the first run of four or more digits from the message that the login page shows. The
  // code differs from the wrong `000` above at least in its length.
  const code = message!.match(/\d{4,}/)![0];
  secrets.add(code);
  await login.getByLabel('Kód').fill(code);
  const exchange = page.waitForResponse(/tokenExchange/);
  await goOn.click();
  secrets.add((await (await exchange).json()).refresh_token);
  await expect(myAccount(page)).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Vyúčtování' })).toBeEnabled();

  const { records, files } = await readStorage(page);
  const traces = [...seen, records, files].join('\n');
  // Shows that the log was really written and read; otherwise the search for secrets below could
  // pass on empty files.
  expect(files).toContain('oauth2/tokenExchange');
  // The code and the refresh token make two, so more than 3 takes at least two further credentials
  // from the requests.
  expect(secrets.size).toBeGreaterThan(3);
  // Comparing with an empty list makes a failure name the secrets that were found.
  expect([...secrets].filter((secret) => traces.includes(secret))).toEqual([]);
});

/**
 * Two ways to fail: an answer that says no, and a connection that ends without any answer.
 */
const refuse = (route: Route) => route.fulfill({ status: 500 });
const cutOff = (route: Route) => route.abort();

// `hasPage` says whether the login page itself still loads. Only then can a customer be chosen
// while the fault lasts.
for (const [problem, address, answer, hasPage] of [
  ['is refused by the gateway', '**/tokenExchange', refuse, true],
  ['does not reach the gateway', '**/tokenExchange', cutOff, true],
  ['has no page', '**/identity/login?*', cutOff, false],
] as const) {
  test(`a login that ${problem} can be left or tried again`, async ({ page, app }) => {
    const begin = async () => {
      await account(page).click();
      if (hasPage) await app.chooseCustomer('Jana Malinová');
    };
    await app.openAsVisitor();
    await page.route(address, answer);
    await begin();
    // The first attempt is left by the back button, the second is kept open until the fault is
    // gone, so both ways out are covered.
    await page.getByTestId('goBackButton').click();
    await expect(welcome(page)).toBeVisible();

    await begin();
    await expect(page.getByTestId('retryButton')).toBeVisible();
    // From here on real answers arrive. Where the login page had worked, nothing more is pressed:
    // the app has to get in by itself.
    await page.unroute(address);
    // The identity service remembers a login that only the gateway did not take.
    if (!hasPage) {
      await page.getByTestId('retryButton').click();
      await app.chooseCustomer('Jana Malinová');
    }
    await expect(myAccount(page)).toBeVisible();
  });
}

test('a link that arrives during the login says where it leads', async ({ page, app }) => {
  await app.openAsVisitor();
  await account(page).click();
  await expect(loginPage(page).getByLabel('E-mail')).toBeVisible();
  await openLink(page, 'tarvo://screen/PrivacySettings');
  await app.chooseCustomer('Jana Malinová');
  await expect(page.getByTestId('appSettingsKRScreen')).toBeVisible();
});

test('the next customer finds nothing of the last one', async ({ page, app }) => {
  // An account other than the preselected one is chosen on purpose, so that the customer leaves a
  // choice behind that could show up later.
  await app.logInAs('Eva Poláková', 'tarvo://open/switch-account');
  await page.getByRole('radio', { name: 'Mámin telefon' }).click();
  await expect(page.getByRole('radio', { name: 'Mámin telefon' })).toBeChecked();
  await page.getByRole('button', { name: 'Odhlásit se' }).click();

  await app.chooseCustomer('Jana Malinová');
  await expect(page.getByTestId('home')).toBeVisible();
  await openLink(page, 'tarvo://open/switch-account');
  // A list of one pattern also demands that there is exactly one radio, so no account of the last
  // customer is left beside it.
  await expect(page.getByRole('radio')).toHaveText([/Jana Malinová/]);
  await expect(page.getByRole('radio')).toBeChecked();

  // Leaving the page writes down what is still waiting for it.
  await page.evaluate(() => window.dispatchEvent(new Event('pagehide')));
  const { records, files } = await readStorage(page);
  const kept = records + files + (await page.locator('body').textContent());
  // Something of the present customer must be found first, or the search below would also pass if
  // nothing had been read.
  expect(kept).toContain('1000101');
  // The patterns cover whole ranges, such as 1000700 to 1000799, along with the names with and
  // without their accents.
  expect(kept).not.toMatch(/Polákov|polakova|Mámin|10007\d\d|20007\d\d|6091007/);
});

test('the next customer can log in although the identity service has not taken the logout', async ({
  page,
  app,
  operator,
}) => {
  await operator.addFault({ operation: 'logout', answer: { status: 503 } });
  await app.logInAs('Petr Dvořáček', 'tarvo://open/switch-account');
  await page.getByRole('button', { name: 'Odhlásit se' }).click();
  await app.chooseCustomer('Jana Malinová');
  // The reload shows that the new login was stored, and that the logout that failed does not bring
  // the last customer back.
  await page.reload();
  await expect(page.getByRole('button', { name: /^Jana Malinová/ })).toBeVisible();
});

test('a reload keeps the login and the chosen account, unless the records are of another version', async ({
  page,
  app,
}) => {
  const chosen = page.getByRole('radio', { name: 'keramika' });
  await app.logInAs('Eva Poláková', 'tarvo://open/switch-account');
  await chosen.click();
  await expect(chosen).toBeChecked();

  await page.reload();
  await expect(page.getByTestId('home')).toBeVisible();
  await openLink(page, 'tarvo://open/switch-account');
  await expect(chosen).toBeChecked();

  // The script that `app.open` adds runs again at each load, but it writes nothing while a
  // `reducerVersion` is there. The app therefore meets the old version as it is set here.
  await page.evaluate(() => localStorage.setItem('reducerVersion', '0.9'));
  await page.reload();
  await expect(welcome(page)).toBeVisible();
  await openLink(page, 'tarvo://open/switch-account');
  await expect(page.getByRole('radio').first()).toBeChecked();
});

test('back does not lead past the lock, and the customer returns to the open bill', async ({
  page,
  app,
  operator,
}) => {
  const bill = page.locator('canvas').first();
  await app.logInAs('Petr Dvořáček', 'tarvo://screen/BillingScreenThird?id=770020207');
  await page.getByTestId('downloadBillButton').click();
  await expect(bill).toBeVisible();

  // Set before the absence, so that the login cannot be renewed and the lock stays long enough to
  // be looked at. Without a count it holds until `removeFaults`.
  await operator.addFault({ operation: 'tokenExchange', answer: { status: 503 } });
  await stayAway(page);
  await expect(page.getByTestId('retryButton')).toBeVisible();
  await expect(page.getByTestId('downloadBillButton')).toHaveCount(0);
  await expect(bill).toHaveCount(0);
  // The steps that were taken inside the app must be gone from the history while it is locked, or
  // back would lead to the bill.
  await expect.poll(() => page.evaluate(() => history.state.step)).toBe(0);

  // Pressed while the fault still stands, and not pressed again afterwards: the bill has to return
  // without another press.
  await page.getByTestId('retryButton').click();
  await operator.removeFaults();
  await expect(bill).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('downloadBillButton')).toBeVisible();
});

test('no press is needed to come back to an order though the first call to each service is lost', async ({
  page,
  app,
}) => {
  const amount = page.getByRole('dialog').getByRole('spinbutton');
  await app.logInAs('Jana Malinová', 'tarvo://open/top-up');
  await page.getByTestId('MemberCard_0').click();
  await amount.press('End');
  // Each round loses one call, as `times: 1` ends the route after its first use. `stayAway` builds
  // on the clock it finds, so the second round sets it another 301 seconds ahead.
  for (const address of ['**/identity/session', '**/tokenExchange']) {
    await page.route(address, cutOff, { times: 1 });
    await stayAway(page);
    // End has set the amount to 5000, so this value shows that the same dialog is back with what
    // was entered.
    await expect(amount).toHaveAttribute('aria-valuetext', /5000/);
  }
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('home')).toBeVisible();
});

test('who comes back offline is let in with the network, but sees a login page only after a press', async ({
  page,
  app,
  context,
  operator,
}) => {
  const home = page.getByTestId('home');
  const retry = page.getByTestId('retryButton');
  await app.logInAs('Jana Malinová');
  await expect(home).toBeVisible();
  // The network goes first, so that the return finds none. The dialog that the app then shows is
  // closed before the absence, and the retry button tells that the lock is in place.
  async function comeBackOffline() {
    await context.setOffline(true);
    await page.getByRole('alertdialog').getByRole('button').click();
    await stayAway(page);
    await expect(retry).toBeVisible();
  }
  await comeBackOffline();
  await context.setOffline(false);
  await expect(home).toBeVisible();

  await comeBackOffline();
  // With `remembered` the identity service no longer knows the customer either, which the 401
  // below confirms. A mere return of the network can then not let them in.
  await operator.call('POST', '/operator/expire', { remembered: true });
  const refusal = page.waitForResponse(/identity.session/);
  await context.setOffline(false);
  expect((await refusal).status()).toBe(401);
  // A second return must not open the login page unasked; the missing iframe proves it, and only
  // the press brings it.
  await stayAway(page);
  await expect(retry).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
  await retry.click();
  await app.chooseCustomer('Jana Malinová');
  await expect(home).toBeVisible();
});

test('a dialog that was being filled in is there again after the lock, until it is sent', async ({
  page,
  app,
  operator,
}) => {
  const dialog = page.getByRole('dialog');
  const amount = dialog.getByRole('spinbutton');
  await app.logInAs('Jana Malinová', 'tarvo://open/top-up');
  await dialog.getByTestId('MemberCard_0').click();
  await amount.press('End');
  // The first lock falls while the form is being filled in, the one further down while the payment
  // page is open. The dialog must outlast both.
  await stayAway(page);
  await expect(amount).toHaveAttribute('aria-valuetext', /5000/);

  await dialog.getByRole('button', { name: 'Pokračovat' }).click();
  const pay = dialog.frameLocator('iframe').getByRole('button', { name: 'Zaplatit' });
  await pay.waitFor();
  await stayAway(page);
  await expect(dialog).toContainText('Platba zatím neproběhla');
  await pay.click();
  await expect(dialog).toContainText('prošla');
  // The list must match in length too, so this also proves that the card was charged only once.
  expect(await operator.call('GET', '/operator/ledger')).toMatchObject([
    { status: 'Completed', amount: 5000 },
  ]);
});

test("a visitor after the lock is not let into the customer's chat", async ({
  page,
  app,
  operator,
}) => {
  const chat = page.getByTestId('pimo-conversation');
  await app.logInAs('petr.dvoracek@example.com');
  await page.getByTestId('pimoIcon').click();
  // Waits until the greeting has offered all its buttons, so that the message is not typed into a
  // chat that is still starting.
  await expect(chat.getByTestId('message-dialog-button')).toHaveCount(6);
  await page.getByTestId('pimo-user-input').fill('Faktury');
  await page.keyboard.press('Enter');
  await expect(chat).toContainText('Zbývá vám zaplatit');

  // The refused session forces a new login instead of a silent return, and the failing deletion
  // leaves the old conversation in place at the service. That is the case in which a visitor might
  // be shown it.
  await operator.addFault({ operation: 'session', answer: { status: 401, body: {} } });
  await operator.addFault({ operation: 'deleteConversation', answer: { status: 503 } });
  await stayAway(page);
  // Escape leaves the login page, and from here on the app is used by a visitor.
  await loginPage(page).getByLabel('E-mail').press('Escape');
  await expect(welcome(page)).toBeVisible();

  await app.openLink('tarvo://open/pimo');
  // As long as the old conversation cannot be deleted, the chat offers a retry instead of its
  // contents.
  await expect(page.getByTestId('pimo-retry-button')).toBeVisible();
  await operator.removeFaults();
  await page.getByTestId('pimo-retry-button').click();
  await expect(chat).toContainText('jsem Pimo');
  await expect(chat).not.toContainText('Zbývá vám zaplatit');
});

test('a bill is paid although the token has ended, and a card that was charged is settled', async ({
  page,
  app,
  operator,
}) => {
  const dialog = page.getByRole('dialog');
  await app.logInAs('Petr Dvořáček', 'tarvo://screen/BillingScreenThird?id=770020207');
  await page.getByTestId('payBillButton').click();
  // The token ends twice: here before the payment is started, and below between the opening of the
  // payment page and the charge. Both times the app has to renew it without losing the payment.
  await operator.call('POST', '/operator/expire');
  await dialog.getByRole('button', { name: 'Zaplatit kartou' }).click();
  const pay = dialog.frameLocator('iframe').getByRole('button', { name: 'Zaplatit' });
  await pay.waitFor();
  await operator.call('POST', '/operator/expire');
  await pay.click();
  await expect(dialog).toContainText('úspěšně');
  expect(await operator.call('GET', '/operator/ledger')).toMatchObject([{ status: 'Completed' }]);
});

test('where the login cannot be renewed, the customer logs in and is back at what they pay', async ({
  page,
  app,
  operator,
}) => {
  const amount = page.getByTestId('amount_input');
  const pay = page.getByRole('button', { name: 'Zaplatit kartou' });
  await app.logInAs('Petr Dvořáček', 'tarvo://screen/BillingScreenThird?id=770020207');
  await page.getByTestId('payBillButton').click();
  await page.getByRole('tab', { name: 'Jiná částka' }).click();
  await amount.fill('123');
  // Here the login ends at the identity service as well, so the press that follows leads to the
  // login page and not to a payment.
  await operator.call('POST', '/operator/expire', { remembered: true });
  await pay.click();
  await app.chooseCustomer('Petr Dvořáček');
  await expect(amount).toHaveValue('123');
  // The press before the login has paid nothing, so a second one is needed; the ledger must still
  // hold a single payment of 123.
  await pay.click();
  await onPaymentPage(page, 'Zaplatit').click();
  await expect(page.getByRole('dialog')).toContainText('částečně');
  expect(await ledger(operator)).toEqual(['123 Completed']);
});
