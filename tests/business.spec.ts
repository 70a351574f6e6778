/*
 * Walks through what a company sees of its services: groups, plans, usage and licences, and the
 * marketplace of applications. The tests enter by a deep link or from home and then follow the
 * buttons from screen to screen. Two of them shape the backend before the login, one with a hole
 * in the product list and one with a feature flag. The last needs no login at all.
 */
import { expect, expectAccessible, test } from './fixtures';

test('a group leads to its overview, a plan to its users, and a user to their profile', async ({
  page,
  app,
}) => {
  await app.logInAs('Pavla Kučerová', 'tarvo://screen/UsersAndGroups?tab=Groups');
  await page.getByRole('button', { name: /Prodejny/ }).click();
  await expect(page.getByText('12 uživatelé(ů)')).toBeVisible();
  await expect(page.getByText('Neomezená', { exact: false }).last()).toBeVisible();
  await expectAccessible(page);

  await page.getByTestId('business_overview_plans_cta').first().click();
  // A locator is looked up only when it is used, so this one finds the tab that is selected after
  // the way back, not the one selected now.
  const marked = page.getByTestId('bottom_bar').getByRole('tab', { selected: true });
  await page.getByRole('button', { name: 'Přidat uživatele' }).click();
  await expect(page.locator('iframe')).toBeVisible();
  await page.goBack();
  await expect(marked).toHaveText('Služby');

  await page.getByTestId('user_on_this_plan_view_profile_button').first().click();
  await expect(page.getByRole('heading', { name: 'Tereza Šimková' })).toBeVisible();
});

test('the price of a plan without a name is whole', async ({ page, app, operator }) => {
  const nameOfTariff = 'data.products.productCharacteristic.2.value';
  await operator.addFault({ operation: 'GetProductList', answer: { holes: [nameOfTariff] } });
  await app.logInAs('Pavla Kučerová', 'tarvo://screen/BusinessOverview');
  await page.getByTestId('business_overview_plans_cta').first().click();
  const price = page.getByTestId('sub-header-subtitle').last();
  await expect(price).toHaveText('4 792 Kč');
  // A text that is cut off by the edge still has its full content, so `toHaveText` alone would
  // pass. The ratio of 1 asks for the whole element to be in view.
  await expect(price).toBeInViewport({ ratio: 1 });
});

test('with two thousand services, only the usage in view is asked for and drawn', async ({
  page,
  app,
}) => {
  const asked: string[] = [];
  // Listening starts before the login, so that the requests of the first drawing are counted too.
  page.on('request', (request) => {
    if (request.postData()?.includes('getUsageConsumptions')) asked.push(request.url());
  });
  await app.logInAs('Ivana Procházková', 'tarvo://screen/BusinessOverview');
  await page.getByRole('tab', { name: 'Spotřeba' }).click();
  const cards = page.getByTestId('business_overview_usage_screen_users').locator('> div > div');
  await expect(cards.first()).toContainText('Neomezeně');

  await cards.first().hover();
  // Far more than the height of the list: the browser stops at its end, and the cards between are
  // passed in one jump.
  await page.mouse.wheel(0, 10_000_000);
  // This has to come before the counts, which do not wait: only now are the last cards drawn and
  // their usage loaded. Fewer than 10 cards then means that those left behind were removed, and
  // fewer than 30 requests that those jumped over were not asked for.
  await expect(cards.filter({ hasText: '730 602 000' })).toContainText('Zbývá');
  expect(await cards.count()).toBeLessThan(10);
  expect(asked.length).toBeLessThan(30);
});

test('an application is found in the marketplace and bought on its page', async ({ page, app }) => {
  await app.logInAs('Pavla Kučerová');
  await page.getByTestId('home').getByText('Marketplace').click();
  await page.getByRole('checkbox', { name: 'Provoz' }).click();
  await expect(page.getByText('Lipa Office')).toBeHidden();
  // The text narrows what the category has left: the checkbox has hidden one application, and
  // "flot" hides another but keeps "Korimo Flotila", whatever the case of its letters.
  await page.getByTestId('searchbar_text_field').fill('flot');
  await expect(page.getByText('Píchačky')).toBeHidden();
  await expectAccessible(page);

  await page.getByText('Korimo Flotila').click();
  await expect(page.getByText('Cena na vyžádání')).toHaveCount(2);
  await expectAccessible(page);
  await page.getByTestId('product_details_card_purchase_button').click();
  await expect(
    page.frameLocator('iframe').last().getByText('Montáž jednotek v ceně'),
  ).toBeVisible();
});

test('a tab whose flag comes after a link has opened the overview is there', async ({
  page,
  app,
  operator,
}) => {
  await operator.call('PATCH', '/operator/configuration', {
    featureFlags: { KBU_BUSINESS_OVERVIEW_LICENCES: true },
  });
  await app.logInAs('Pavla Kučerová', 'tarvo://screen/BusinessOverview');
  // The link opens the overview straight from the login, perhaps before the flag is known. The
  // click waits for the tab to appear.
  await page.getByRole('tab', { name: 'Licence' }).click();
  await expect(page.getByText('Lipa Office Business Standard')).toBeVisible();
});

test('a link shows a visitor the marketplace', async ({ page, app }) => {
  await app.open('tarvo://screen/Marketplace');
  await page.getByText('Korimo Flotila').click();
  await expect(page.getByTestId('product_details_card_purchase_button')).toBeVisible();
});
