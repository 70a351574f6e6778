/*
 * Tries single samples of the workshop build, each opened by its address, with a finger or the
 * keys. Positions are read from the scrolling element itself and polled, because snapping takes
 * time after the finger is lifted.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, test } from './fixtures';

test.use({ build: 'workshop', hasTouch: true });

const show = (page: Page, sample: string, name: string) =>
  page.goto(`/?sample=foundation/${sample}&case=${name}&lang=en`);

/** Drags a finger over the list without a fling, and runs `whileHeld` before lifting it. */
async function drag(list: Locator, dx: number, dy: number, whileHeld?: () => Promise<void>) {
  const { x, y, width, height } = (await list.boundingBox())!;
  // Playwright's own touchscreen only taps, so the moves are sent through the DevTools protocol,
  // which ties these tests to Chromium.
  const device = await list.page().context().newCDPSession(list.page());
  // `way` is the share of the distance covered: at a `dy` of -80, step 2 of 8 puts the finger 20
  // above the start.
  const touch = (type: 'touchStart' | 'touchMove', way: number) =>
    device.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [{ x: x + width / 2 + dx * way, y: y + height / 2 + dy * way }],
    });
  await touch('touchStart', 0);
  for (let step = 1; step <= 8; step += 1) await touch('touchMove', step / 8);
  await whileHeld?.();
  await device.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('the wheel follows a finger, snaps to a row and turns by the keys', async ({ page }) => {
  await show(page, 'KRWheelSelector', 'Amounts');
  const wheel = page.getByRole('spinbutton');
  // A row is 50 high, so a `scrollTop` of 100 is row 2 and 130 is 2.6, between two rows.
  const row = () => wheel.evaluate(({ scrollTop }) => scrollTop / 50);
  await expect.poll(row).toBe(2);

  // No whole number of rows, whether or not the browser takes its slack off the way.
  await drag(wheel, 0, -80, () => expect.poll(async () => (await row()) % 1).not.toBe(0));
  await expect.poll(async () => (await row()) % 1).toBe(0);
  expect(await row()).toBeGreaterThan(2);

  // The browser may still be gliding to the row, which overrules the keys.
  await expect(async () => {
    // End makes each try start from the same row; without it a repeated ArrowUp would go one row
    // further up.
    await wheel.press('End');
    await wheel.press('ArrowUp');
    await expect.poll(row, { timeout: 3000 }).toBe(6);
  }).toPass();
  await expect(wheel).toHaveAttribute('aria-valuetext', '2000 Kč');
  await expect(page.getByText(/onValueChange.*"2000"/)).toBeVisible();
});

test('a selection list opens at its choice, moves by the keys and snaps', async ({ page }) => {
  await show(page, 'HorizontalSelectionList', 'Days');
  // Looked up anew at each use, so it follows the choice from one radio to the next.
  const chosen = page
    .getByRole('radiogroup', { name: 'Day of the month' })
    .getByRole('radio', { checked: true });
  await expect(chosen).toBeInViewport();
  await chosen.press('Home');
  await page.keyboard.press('ArrowRight');
  await expect(chosen).toHaveText('02');
  await expect(chosen).toBeFocused();
  await expect(chosen).toBeInViewport();

  const list = page.getByRole('radiogroup', { name: 'Day of the month' });
  const place = () => list.evaluate(({ scrollLeft }) => scrollLeft);
  await drag(list, -90, 0, () => expect.poll(place).toBeGreaterThan(49));
  // At rest the list stands on a multiple of 49, with 1 allowed for rounding: 98 and 99 pass, 90
  // leaves 41 and does not. The last place may be no multiple, so the end of the list counts as
  // well.
  await expect
    .poll(() =>
      list.evaluate(
        (row) =>
          Math.round(row.scrollLeft) % 49 <= 1 ||
          row.scrollLeft + row.clientWidth >= row.scrollWidth - 1,
      ),
    )
    .toBe(true);
});

test('a select is searched and chosen from by the keys alone', async ({ page }) => {
  await show(page, 'SearchableSelect', 'Searchable');
  const field = page.getByTestId('select');
  await field.press('Enter');
  await page.getByRole('textbox').pressSequentially('e');
  for (const key of ['ArrowDown', 'ArrowDown', 'Enter']) await page.keyboard.press(key);
  await expect(field).toContainText('Plzeň');
  await expect(field).toBeFocused();
});

test('a text with a width of its own shrinks until it fits', async ({ page }) => {
  await show(page, 'FittedText', 'TooLong');
  const text = page.getByText('1 248 000 Kč');
  await expect
    .poll(() => text.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth))
    .toBe(0);
  // The letters must shrink, not the box grow: it stays 160 wide.
  expect((await text.boundingBox())?.width).toBeCloseTo(160, 0);
});
