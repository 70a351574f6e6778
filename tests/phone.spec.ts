/*
 * Tries the browser's counterparts of phone features, one sample page at a time: PDF, scanner,
 * HTML text and alerts. Callbacks of a sample show up as text in lastCall, with their name and
 * arguments.
 */
import type { Page } from '@playwright/test';
import encodeQR from 'qr';

import { expect, test } from './fixtures';

test.use({ build: 'workshop' });

const show = (page: Page, name: string) =>
  page.goto(`/?sample=foundation/phone&case=${name}&lang=en`);
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const lastCall = (page: Page) => page.getByTestId('lastCall');

test('a PDF is drawn with nothing from another host', async ({ page, operator }) => {
  // The listener is added before the page opens, so that even the first request is looked at.
  const foreign: string[] = [];
  page.on('request', (request) => {
    if (!request.url().startsWith(operator.url)) foreign.push(request.url());
  });
  await show(page, 'Pdf');
  await expect(page.getByRole('document', { name: 'Document' })).toContainText('Second page');

  const corner = () =>
    page
      .locator('canvas')
      .first()
      .evaluate((canvas: HTMLCanvasElement) => [
        ...canvas.getContext('2d')!.getImageData(9, 9, 1, 1).data,
      ]);
  // Drawing goes on after the text is there, so the pixel is polled until it is an opaque red.
  await expect.poll(corner).toEqual([230, 0, 0, 255]);
  expect(foreign).toEqual([]);
});

test('a browser without a camera reads a code from a picture', async ({ page }) => {
  await show(page, 'Scanner');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose a picture with the code');
  // The accented letters show whether the text's encoding survives the way through the picture.
  const buffer = Buffer.from(encodeQR('Prodejna Plzeň 42', 'gif', { scale: 6 }));
  await (await chooser).setFiles({ name: 'code.gif', mimeType: 'image/gif', buffer });
  await expect(lastCall(page)).toHaveText('onRead("Prodejna Plzeň 42")');
});

test('an HTML text runs no script, and its links go to the app', async ({ page }) => {
  await show(page, 'Html');
  // The page has to finish loading first, or the title could be checked before a script had its
  // chance.
  await page.waitForLoadState();
  await page.frameLocator('iframe').getByRole('link').click();
  await expect(lastCall(page)).toHaveText('onLinkPress("https://www.korimo.example/news")');
  await expect(page).not.toHaveTitle('A script ran');
});

test('Escape cancels an alert and leaves the sheet beneath it', async ({ page }) => {
  await show(page, 'AlertOverASheet');
  await press(page, 'Open');
  await press(page, 'Ask');
  await page.keyboard.press('Escape');
  await expect(lastCall(page)).toHaveText('onKeep()');
  // This button lies in the sheet, so pressing it again proves that Escape closed only the alert.
  await press(page, 'Ask');
  await press(page, 'Remove');
  await expect(lastCall(page)).toHaveText('onRemove()');
});
