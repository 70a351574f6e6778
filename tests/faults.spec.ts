/*
 * Logs customers in against spoiled answers and a full storage, and takes a tab of the running app
 * as proof that the login held. Each obstacle is in place before the customer is chosen.
 */
import { expect, test } from './fixtures';

const CUSTOMER = 'jana.malinova@example.com';

for (const [what, body] of [
  ['a web page', '<html>Log in to this network</html>'],
  ['broken JSON', '{"access_token":'],
  ['a refusal', { error: 'invalid_grant' }],
] as const) {
  test(`a token exchange that answers 200 with ${what} is no login, and is sent again`, async ({
    page,
    app,
    operator,
  }) => {
    await operator.addFault({
      operation: 'tokenExchange',
      count: 1,
      answer: { status: 200, body },
    });
    await app.logInAs(CUSTOMER);
    await expect(page.getByRole('tab', { name: 'Kredit' })).toBeVisible();
  });
}

test('an answer without a customer does not stop the app', async ({ page, app, operator }) => {
  await operator.addFault({ operation: 'getCustomer', answer: { status: 200, body: 'null' } });
  // Starts listening before the login. The second wait begins only when the first has ended, so it
  // takes two separate responses.
  const askedAgain = (async () => {
    await page.waitForResponse(/\/customer\//);
    await page.waitForResponse(/\/customer\//);
  })();
  await app.logInAs(CUSTOMER);
  await askedAgain;
  await expect(page.getByRole('tab', { name: 'Úvod' })).toBeVisible();
});

test('a login holds although the storage is full', async ({ page, app }) => {
  await app.open('tarvo://screen/Dashboard');
  await page.evaluate(() => {
    // Set after the app has opened, as `open` itself writes to localStorage.
    Storage.prototype.setItem = () => {
      throw new DOMException('Full', 'QuotaExceededError');
    };
  });
  await app.chooseCustomer(CUSTOMER);
  await expect(page.getByRole('tab', { name: 'Kredit' })).toBeVisible();
});
