/*
 * Drives one visitor through the developer page. A flag is toggled there and an environment
 * picked, and after a reload the app must still show the effect of the first and send the second
 * with its requests.
 */
import { expect, expectAccessible, test } from './fixtures';

test('a tester overrules a flag and chooses an environment, and both outlast a restart', async ({
  app,
  page,
}) => {
  await app.openAsVisitor();
  await expect(page.getByTestId('pimoIcon')).toBeVisible();
  await page.getByTestId('quickLink').getByText(/Dev/).click();
  await page.getByTestId('DSFeatures').click();
  await page.getByRole('textbox', { name: 'Search' }).fill('pimo');
  await expect(page.getByRole('switch', { name: /^BPU/ })).toHaveCount(1);
  await page.getByTestId('toggle_BPU_1170_QMA12_ANONYMOUS_PIMO').click();
  await expectAccessible(page);
  await page.getByTestId('backIcon').click();

  await page.getByRole('button', { name: 'Environment: Choose' }).click();
  await page.getByTestId('LinkENV_SYS').click();
  await page.getByTestId('DScloseIcon').click();
  await expect(page.getByTestId('pimoIcon')).toBeHidden();

  // Waits from before the reload, since a request sent while the page loads would otherwise be
  // missed.
  const call = page.waitForRequest(
    (request) => request.headers()['kr-target-environment'] === 'sys',
  );
  await page.reload();
  await call;
  await expect(page.getByTestId('QMA12PreLoginScreen')).toBeVisible();
  await expect(page.getByTestId('pimoIcon')).toBeHidden();
});
