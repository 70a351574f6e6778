/*
 * Pages through the product tiles of the home and counts the calls that a very long list costs.
 * The tile in front is told by its text, and the carousel is expected to offer one button at a
 * time.
 */
import type { Page } from '@playwright/test';

import { expect, expectAccessible, test } from './fixtures';

const frontTile = (page: Page) => page.getByTestId('cardCarouselID').getByRole('button');

async function swipe(page: Page, distance: number) {
  await page.getByTestId('cardCarouselID').hover();
  const { x, y, width } = (await page.getByTestId('cardCarouselID').boundingBox())!;
  // The way is centred on the carousel. At a width of 400, a distance of -200 leads from x + 300
  // to x + 100: to the left, which brings the next tile.
  await page.mouse.move(x + width / 2 - distance / 2, y + 60);
  await page.mouse.down();
  await page.mouse.move(x + width / 2 + distance / 2, y + 60, { steps: 5 });
  await page.mouse.up();
}

test('tiles are paged by a swipe or the keyboard, and a tap opens the product', async ({
  page,
  app,
}) => {
  await app.logInAs('alena.bartosova@example.com');
  await expect(frontTile(page)).toContainText('609 100 210');
  await swipe(page, -200);
  await expect(frontTile(page)).toContainText('609 100 211');
  // The key must do the same as a swipe to the left, so the tiles run 210, 211, 62 GB, and the
  // swipe back ends at 211.
  await page.getByTestId('cardCarouselID').press('ArrowRight');
  await expect(frontTile(page)).toContainText('62 GB z 100 GB');
  await swipe(page, 200);
  await expect(frontTile(page)).toContainText('609 100 211');
  await expectAccessible(page);

  await frontTile(page).click();
  await expect(page.getByTestId('cardCarouselID').getByRole('button')).toBeHidden();
  await expect(page.getByText('609 100 211').filter({ visible: true }).last()).toBeVisible();
});

test('of 2,000 services only those in view are asked for, and any can be found', async ({
  page,
  app,
  operator,
}) => {
  await operator.call('PATCH', '/operator/configuration', {
    featureFlags: {
      KBU_QMA12_AGGREGATION_IN_PRIMARY_TILE: false,
      DASHBOARD_PRODUCT_SELECTOR_SEARCH_BAR: true,
    },
  });
  let calls = 0;
  // Adds 1 for a GraphQL call and 0 for any other. It is attached before the login so that the
  // first calls count too.
  page.on('request', (request) => void (calls += Number(request.url().endsWith('/graphql'))));
  await app.logInAs('ivana.prochazkova@example.com');
  await expect(frontTile(page)).toContainText('Neomezeně', { timeout: 20_000 });

  await page.getByTestId('searchbar_text_field').fill('730 601 802');
  await expect(page.getByTestId('product_0_card')).toContainText(/730 601 802.*z 10 GB/);
  expect(calls).toBeLessThan(40);
});

test('a company with a hundred mobile lines is told that it is too large for the app', async ({
  page,
  app,
}) => {
  await app.logInAs('milos.hajek@example.com');
  await expect(page.getByRole('dialog')).toBeVisible();
  await expect(page.getByTestId('home')).toBeHidden();
});
