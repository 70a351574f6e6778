/*
 * Drives the app in a browser through what surrounds its screens: links into it, the way back, the
 * login, the version check, outages, a lost connection and the keyboard. The tests enter through
 * the `app` fixture and then judge by what the page shows. What the app is told can be altered at
 * two places: `configure` changes an answer on the network, so it has to be called before the load
 * that should see it, while `showPage` changes the document that is open now.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';

/** Serves the app's configuration with other values, for this page alone. */
const configure = (page: Page, settings: Record<string, string>) =>
  page.route('**/genericAppConfigs*', async (route) => {
    // The real answer is fetched first, so that the entries not named in `settings` stay as the
    // server gives them.
    const response = await route.fetch();
    const record = await response.json();
    // `??` falls back only on null or undefined, so an empty string in `settings` would be served
    // as it is.
    for (const entry of record.content) entry.value = settings[entry.keyName] ?? entry.value;
    await route.fulfill({ response, json: record });
  });

const showPage = (page: Page, visibility: 'hidden' | 'visible') =>
  page.evaluate((state) => {
    // The own property hides the getter that `document` inherits. It has to be configurable, as a
    // second call with the other state would otherwise throw.
    Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
    // Redefining the property fires no event, so listeners learn of the new state only through
    // this one.
    document.dispatchEvent(new Event('visibilitychange'));
  }, visibility);

/**
 * The name matches as a part and regardless of case, which is Playwright's default for a string.
 */
const item = (page: Page, name: string) => page.getByRole('tab', { name });

test('a link to a guarded screen leads there by way of the login, with the home beneath it', async ({
  page,
  app,
}) => {
  await app.logInAs('Jana Malinová', 'tarvo://screen/PrivacySettings');
  await expect(page.getByTestId('appSettingsKRScreen')).toBeVisible();
  expect(new URL(page.url()).hash).toBe('');

  await page.goBack();
  await expect(page.getByTestId('appSettingsKRScreen')).toBeHidden();
  await expect(page.getByTestId('home')).toBeVisible();
  await expect(item(page, 'Úvod')).toHaveAttribute('aria-selected', 'true');
});

test('whoever leaves what a link has opened comes to the first screen', async ({ page, app }) => {
  await app.openAsVisitor('tarvo://screen/QMATermsAndConditions');
  await expect(page.getByTestId('QMA12TermsConditions')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('QMA12PreLoginScreen')).toBeVisible();
});

test('a wide window keeps the app to the measure of a phone, and no link in its address', async ({
  page,
  app,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await app.openAsVisitor('tarvo://screen/QMATermsAndConditions');
  const screen = page.getByTestId('QMA12TermsConditions');
  await expect(screen).toBeVisible();
  // `boundingBox` gives null for an element that is not visible; the wait above is what makes the
  // `!` hold. Of the 1280 pixels of the window the screen takes 430.
  expect((await screen.boundingBox())!.width).toBe(430);
  expect(new URL(page.url()).hash).toBe('');
});

test('a visitor can turn back from the login', async ({ page, app }) => {
  await app.openAsVisitor();
  await item(page, 'Účet').click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByTestId('QMA12PreLoginScreen')).toBeVisible();
});

test('more than five minutes in the background ask for a new login', async ({ page, app }) => {
  const logins: string[] = [];
  page.on('request', (request) => {
    // Collected from before the app opens, so that the count includes the first login.
    if (request.url().includes('tokenExchange')) logins.push(request.url());
  });
  await app.openAsVisitor();
  await item(page, 'Úvod').click();
  await app.chooseCustomer('Alena Bartošová');
  await item(page, 'Účet').click();
  await expect(page.getByTestId('myAccountScreen')).toBeVisible();

  await showPage(page, 'hidden');
  await showPage(page, 'visible');
  await expect(page.getByTestId('myAccountScreen')).toBeVisible();
  // A short absence adds nothing: the one exchange is that of the login above.
  expect(logins).toHaveLength(1);

  await showPage(page, 'hidden');
  await page.evaluate(() => {
    // The real function is taken out first, since a replacement that called `Date.now` would call
    // itself without end. Five minutes are 300,000 ms, so 301,000 is one second more. The clock
    // jumps while the page counts as hidden, and so the jump falls into the time away.
    const { now } = Date;
    Date.now = () => now() + 301_000;
  });
  await showPage(page, 'visible');
  // The exchange follows the event after a while, hence a poll instead of a single look at the
  // array.
  await expect.poll(() => logins.length).toBe(2);
  await expect(page.getByTestId('myAccountScreen')).toBeVisible();
});

test('the app follows the account that the user chooses', async ({ page, app }) => {
  await app.logInAs('Eva Poláková', 'tarvo://open/switch-account');
  const accounts = page.getByRole('radio');
  // An array asks for exactly these three, in this order. The optional first letter allows for a
  // lone initial before the name, as in "EEva Poláková".
  await expect(accounts).toHaveText([/^E?Eva Poláková/, /keramika/, /^M?Mámin telefon/]);
  await expect(accounts.first()).toBeChecked();

  await accounts.nth(1).click();
  await page.goBack();
  await expect(accounts).toHaveCount(0);
  await item(page, 'Služby').click();
  await expect(page.getByTestId('businessOverview')).toBeVisible();
  await page.goBack();

  await page.goto('/#tarvo://open/switch-account');
  await accounts.nth(2).click();
  await page.keyboard.press('Escape');
  await expect(item(page, 'Kredit')).toBeEnabled();
});

test('an app that is too old is stopped, one that is old may go on for now', async ({
  page,
  app,
}) => {
  await configure(page, { minSupportedVersion: '99.0.0' });
  // The answer comes when the login page is open already.
  const loginPage = page.locator('iframe');
  // The handler added last runs first. It holds the request until the frame is visible, and
  // `fallback` then passes it to the handler of `configure`, which changes the version.
  await page.route('**/genericAppConfigs*', async (route) => {
    await loginPage.waitFor();
    await route.fallback();
  });
  await app.open();
  await expect(page.getByTestId('forcedUpgradeContainer')).toBeVisible();
  await expect(loginPage).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Aktualizovat' })).toHaveCount(1);

  // Without a handler named, this takes away both of them, the waiting one and that of
  // `configure`.
  await page.unroute('**/genericAppConfigs*');
  // The date lies far ahead, so the update is offered with a button for later and not enforced.
  await configure(page, { currentVersion: '99.0.0', currentVersionEnforceDate: '2999-01-01' });
  await page.reload();
  await page.getByRole('button', { name: 'Aktualizovat později' }).click();
  await expect(page.getByTestId('introScreenContainer')).toBeVisible();
});

test('an outage is announced, and ends the login also for who goes back', async ({ page, app }) => {
  await app.openAsVisitor();
  await item(page, 'Úvod').click();
  // The wait begins before the customer is chosen, as an answer that came earlier would be missed.
  // `postData` is null for a request without a body, hence the empty string.
  const outages = page.waitForResponse((answer) =>
    /ServiceProblems/.test(answer.request().postData() ?? ''),
  );
  await app.chooseCustomer('Radim Vávra');
  const { data } = await (await outages).json();
  const end = new Date(data.outages[0].validFor.endDateTime);
  const isToday = end.toDateString() === new Date().toDateString();
  // An end on 5 March gives "5. března", one on the present day "dnes".
  const day = isToday ? 'dnes' : end.toLocaleDateString('cs', { day: 'numeric', month: 'long' });
  // Each blank becomes `\s`, which matches a no-break space too. The time is left open as two
  // pairs of digits, so only the day is checked.
  const text = `Vše naskočí ${day} v \\d\\d:\\d\\d$`.replace(/\s/g, '\\s');
  await expect(page.getByText(new RegExp(text))).toBeVisible();
  await page.goBack();
  await expect(page.frameLocator('iframe').getByLabel('E-mail')).toBeVisible();
});

test('the loss of the connection is told once', async ({ page, app, context }) => {
  await app.openAsVisitor();
  await expect(item(page, 'Úvod')).toBeVisible();
  const alert = page.getByRole('alertdialog', { name: 'Jste offline' });
  // The second round shows that an alert once closed comes back with the next loss, and again as a
  // single one.
  for (let loss = 1; loss <= 2; loss += 1) {
    await context.setOffline(true);
    await expect(alert).toHaveCount(1);
    await alert.getByRole('button').click();
    await expect(alert).toHaveCount(0);
    await context.setOffline(false);
  }
});

test('a screen or a dialog whose code cannot be loaded fails in its own place', async ({
  page,
  app,
  context,
}) => {
  await app.logInAs('Petr Dvořáček');
  await expect(item(page, 'Vyúčtování')).toBeEnabled();
  const failure = page.getByText('Zkontrolujte připojení k internetu');
  async function loseConnection() {
    await context.setOffline(true);
    await page.getByRole('alertdialog').getByRole('button').click();
  }
  // The failure has to be visible before the connection returns, or the code might still load and
  // nothing would have failed. Of several retry buttons the last in the document is taken.
  async function retryOnline() {
    await expect(failure).toBeVisible();
    await context.setOffline(false);
    await page.getByTestId('retryButton').last().click();
  }

  await loseConnection();
  await item(page, 'Vyúčtování').click();
  await retryOnline();
  // Without `exact` the name would also match "Zaplatit kartou".
  const pay = page.getByRole('button', { name: 'Zaplatit', exact: true }).first();
  await expect(pay).toBeVisible();
  await expect(item(page, 'Vyúčtování').locator('img')).toBeVisible();

  await loseConnection();
  await pay.click();
  await retryOnline();
  await expect(page.getByRole('dialog')).toContainText('Zaplatit kartou');
});

test('the bottom bar can be used by keyboard alone', async ({ page, app }) => {
  await app.openAsVisitor();
  // The disabled "Služby" is passed over: Tab leads from "Obchod" to "Účet", Shift+Tab leads back,
  // and Space then presses "Obchod".
  await item(page, 'Obchod').focus();
  await expect(item(page, 'Služby')).toBeDisabled();
  await page.keyboard.press('Tab');
  await expect(item(page, 'Účet')).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Space');
  await expect(page.getByTestId('WebViewScreen')).toBeVisible();
});
