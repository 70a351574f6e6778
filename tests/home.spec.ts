/*
 * Logs in as customers in different states and checks what each of them meets: bills, tiles, a
 * dialog, or another screen in place of the home. What is specific to a test, such as a flag or a
 * narrow window, is set before the login, so the home is built with it.
 */
import { expect, expectAccessible, test } from './fixtures';

test('the home tells of an unpaid bill, scrolls to its end and leads to the bill', async ({
  app,
  page,
}) => {
  await app.logInAs('petr.dvoracek@example.com');
  // `\s` also matches the no-break space that may part the thousands.
  const bill = page.getByTestId('secondary_tile_list').getByRole('button', { name: /1\s248 Kč/ });
  await expect(bill).toBeVisible();
  await expectAccessible(page);

  // The wheel scrolls what lies under the pointer, so the pointer is put on the home first.
  await page.getByTestId('home').getByRole('heading').first().hover();
  await page.mouse.wheel(0, 5000);
  await expect(page.getByTestId('quickLink').last()).toBeInViewport();
  await expect(page.getByTestId('pimoIcon')).toBeInViewport();

  await bill.click();
  await expect(page.getByTestId('bottom_bar').getByRole('tab', { selected: true })).toHaveText(
    /Vyúčtování|Billing/,
  );
});

test('the small tiles follow the card in front', async ({ app, page }) => {
  await app.logInAs('hana.vrbova@example.com');
  const tiles = page.getByTestId('secondary_tile_list');
  await expect(tiles).toContainText('eSIM');

  const carousel = page.getByTestId('cardCarouselID');
  await carousel.hover({ position: { x: 300, y: 60 } });
  await page.mouse.down();
  // `hover` counts from the corner of the carousel but `mouse.move` from that of the page, so the
  // top of the box is added to the 60 to keep the drag level. The steps make it a movement rather
  // than a jump.
  await page.mouse.move(20, ((await carousel.boundingBox())?.y ?? 0) + 60, { steps: 10 });
  await page.mouse.up();
  await expect(tiles).toContainText('Korimo TV');
  await expect(tiles).not.toContainText('eSIM');
});

test('the flag for the move to the subscription puts the purchase in place of the home', async ({
  app,
  operator,
  page,
}) => {
  await operator.setFlag('EPC_8280_MIGRATE_PRE_POST_2KR_TARVO_APP', true);
  await app.logInAs('jana.malinova@example.com');
  await expect(page.getByTestId('existingProduct')).toBeVisible();
  await expect(page.getByTestId('home')).toBeHidden();
});

test('a customer without a number for login codes is asked for one', async ({ app, page }) => {
  await app.logInAs('klara.doubkova@example.com');
  await expect(page.getByRole('dialog')).toContainText(/číslo|number/i);
});

test('somebody whose only product is down has its card, their bill and the whole bar', async ({
  app,
  page,
}) => {
  await app.logInAs('oto.vymetal@example.com');
  await expect(page.getByTestId('product_0_card')).toContainText('Výpadek služby');
  await expect(page.getByTestId('secondary_tile_list')).toContainText('549 Kč');
  await page.getByRole('tab', { name: 'Služby' }).click();
  await expect(page.getByText('rychlost stahování')).toBeVisible();
});

test('a narrow phone cuts nothing off the small tiles', async ({ app, page }) => {
  // An odd width gives the tiles half a point, which whole-number widths hide.
  await page.setViewportSize({ width: 321, height: 640 });
  await app.logInAs('karel.sykora@example.com');
  const tiles = page.getByTestId('secondary_tile_list');
  await expect(tiles).toContainText('1 096 Kč');
  const findCut = () =>
    tiles.locator('[dir]').evaluateAll((texts) =>
      texts.flatMap((text) => {
        // The range is as wide as the letters, the element as wide as the room they have. Letters
        // of 80.5 in a box of 80 give 0.5 and the text is reported; up to 0.02 passes as rounding.
        const letters = text.ownerDocument.createRange();
        letters.selectNodeContents(text);
        const excess = letters.getBoundingClientRect().width - text.getBoundingClientRect().width;
        return excess > 0.02 ? text.textContent : [];
      }),
    );
  await expect.poll(findCut).toEqual([]);
});
