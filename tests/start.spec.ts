/*
 * Checks that the app comes up whatever it is given: an untouched browser, a broken store or an
 * oversized link. What a start must not do is gathered in a list that has to stay empty.
 */
import { expect, test } from './fixtures';

test('the app starts without an error and asks nothing of other machines', async ({
  page,
  baseURL,
}) => {
  // The listeners are added before `goto`, since events from before would be lost.
  const problems: string[] = [];
  page.on('pageerror', (error) => problems.push(error.message));
  page.on('console', (message) => {
    if (['error', 'warning'].includes(message.type())) problems.push(message.text());
  });
  page.on('request', (request) => {
    // Addresses with `data:` and `blob:` reach no machine, so they are let through.
    if (!/^(data|blob):/.test(request.url()) && !request.url().startsWith(baseURL!)) {
      problems.push(`asked ${request.url()}`);
    }
  });

  await page.goto('/');
  await expect(page.getByTestId('QMA12PreLoginScreen')).toBeVisible();
  await expect(page.getByTestId('splash')).toBeHidden();
  await expect(page.getByRole('dialog', { name: 'Korimo Cookies' })).toBeVisible();
  await expect(page.getByTestId('E_shop_card_name')).toHaveCount(3);
  expect(problems).toEqual([]);
});

test('a damaged record of the last run never stops the app', async ({ page }) => {
  // Runs before the page's own scripts, so the app finds the cut-off JSON at its first read.
  await page.addInitScript(() => {
    localStorage.setItem('reducerVersion', '1.0');
    localStorage.setItem('persist:primary', '{"onboarding":"{broken');
  });
  await page.goto('/');
  await expect(page.getByTestId('QMA12PreLoginScreen')).toBeVisible();
});

test('a link of some hundred kilobytes does not hold the start up', async ({ page, app }) => {
  // 400,000 times two characters make a link of 800,000.
  await app.openAsVisitor(`tarvo://screen/Dashboard/${'a/'.repeat(400_000)}`);
  await expect(page.getByRole('tab', { name: 'Úvod' })).toBeVisible();
});
