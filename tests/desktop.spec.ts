/*
 * Checks the app with the means of a computer: mouse, keyboard, a wide window, page titles and
 * focus, and forced colours. The tests log in as a customer and compare a state before an action
 * with the one after it. `drag` makes the mouse do by hand what a finger does on a phone.
 */
import type { Locator } from '@playwright/test';

import { expect, test } from './fixtures';

/**
 * Presses at the middle of the target and moves by the given pixels; negative values go left or
 * up. The target has to be in view already, as the raw mouse does not scroll to it. The five steps
 * give handlers a series of moves to follow instead of one jump.
 */
async function drag(target: Locator, right: number, down: number) {
  const { x, y, width, height } = (await target.boundingBox())!;
  const mouse = target.page().mouse;
  await mouse.move(x + width / 2, y + height / 2);
  await mouse.down();
  await mouse.move(x + width / 2 + right, y + height / 2 + down, { steps: 5 });
  await mouse.up();
}

test('a mouse moves a row and the wheel of amounts, and presses nothing with it', async ({
  app,
  page,
}) => {
  await app.logInAs('jana.malinova@example.com');
  const offer = page.getByText('Internet TARVO', { exact: true });
  await expect(offer).not.toBeInViewport({ ratio: 1 });
  await drag(page.getByText('Korimo TV Sport'), -200, 0);
  await expect(offer).toBeInViewport({ ratio: 1 });
  // Dragging over text would normally select it, so an empty selection shows that the drag only
  // moved the row.
  expect(await page.evaluate(() => String(getSelection()))).toBe('');

  await page.getByText('Dobít kredit').first().click();
  await page.getByRole('button', { name: 'Potvrdit' }).click();
  await expect(page.getByText(/^Neplatné číslo/)).toBeVisible();
  await page.getByTestId('MemberCard_0').click();
  const wheel = page.getByRole('spinbutton');
  await expect(wheel).toHaveAttribute('aria-valuetext', '300 Kč');
  // Pulling down brings the smaller amounts: 400 pixels take the wheel from 300 Kč to 100 Kč.
  await drag(wheel, 0, 400);
  await expect(wheel).toHaveAttribute('aria-valuetext', '100 Kč');
});

test('a purchase is made with the keyboard, and back leaves one step of it', async ({
  app,
  page,
}) => {
  await app.logInAs('filip.novotny@example.com');
  await page.getByText('Mobilní tarify').first().click();
  const plan = page.getByTestId('selectPlan-Tarvo Super').last();
  await plan.press('Enter');
  await expect(page.getByText('Způsob nákupu')).toBeVisible();
  await expect(page.locator(':focus')).toContainText('Způsob nákupu');

  const choice = page.getByRole('radio');
  // In a group of radio buttons the arrows move the focus, while Tab would leave the group.
  await choice.first().press('ArrowDown');
  await expect(choice.nth(1)).toBeFocused();

  await page.goBack();
  await expect(plan).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('bottom_bar')).toBeVisible();
});

test('a window that is made wider keeps the app to the measure of a phone', async ({
  app,
  page,
}) => {
  await app.logInAs('jana.malinova@example.com');
  await expect(page.getByTestId('bottom_bar')).toBeVisible();
  // Widened only after the app has been drawn, so the layout has to follow the change and not just
  // start out right.
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.getByTestId('home').getByText('Dobít kredit').first().click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  for (const part of [page.getByTestId('home'), sheet]) {
    // A column of 430 in the middle of 1280 starts at (1280 − 430) / 2 = 425. The box is polled
    // because the sheet may still be moving.
    await expect.poll(async () => await part.boundingBox()).toMatchObject({ x: 425, width: 430 });
  }
});

test('title, language and focus follow a screen that opens, and go back with it', async ({
  app,
  page,
}) => {
  await app.logInAs('jana.malinova@example.com', 'tarvo://screen/MyAccountScreen');
  const settings = page.getByRole('button', { name: /^Nastavení aplikace/ });
  await expect(page.getByRole('main', { name: 'Můj účet' })).toBeFocused();
  await expect(page.locator('html')).toHaveAttribute('lang', 'cs');

  await settings.click();
  await expect(page.getByRole('main', { name: 'Nastavení aplikace' })).toBeFocused();
  await expect(page).toHaveTitle('Nastavení aplikace – Můj Korimo');
  await page.getByRole('button', { name: 'Zavřít' }).click();
  await expect(page).toHaveTitle('Můj účet – Můj Korimo');
  // Focus returns to the button that opened the screen, so that someone using the keyboard goes on
  // from the same place.
  await expect(settings).toBeFocused();
  // Whoever has used a mouse sees no ring.
  await expect(settings).toHaveCSS('outline-style', 'none');
});

test('high contrast, which takes all backgrounds, still tells what is on', async ({
  app,
  page,
}) => {
  await page.emulateMedia({ forcedColors: 'active' });
  await app.logInAs('tereza.lipova@example.com', 'tarvo://screen/PrivacySettings');
  // Reads the colour that the browser has really used, after forced colours have replaced the
  // app's own. A switch that told its state by an ordinary background alone would give the same
  // value on and off.
  const ground = (checked: boolean) =>
    page
      .getByRole('switch', { checked })
      .first()
      .evaluate((element) => getComputedStyle(element).backgroundColor);
  expect(await ground(true)).not.toBe(await ground(false));
});
