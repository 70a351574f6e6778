/*
 * Opens a page of the web in a frame inside the app and checks what becomes of it when it is slow,
 * refused, broken or leads elsewhere. Each entry of `cases` brings about its situation, and the
 * loop then compares the result with the outcome that `webPages` names for it. The entries
 * therefore leave the screen in its end state and do not judge whether it stays. A separate test
 * follows a link in a message into the app and back.
 */
import type { Page } from '@playwright/test';

import { expect, test, type RunningOperator } from './fixtures';
import { webPages, type WebPageCase } from './webPages';

const inPage = (page: Page) => page.frameLocator('iframe');
const welcome = (page: Page) => inPage(page).getByText('Jana Malinová');

const open = (page: Page) => page.getByRole('button', { name: /Přihlašovací údaje/ }).click();

async function changeEmail(page: Page, address: string) {
  await open(page);
  await inPage(page).getByRole('link', { name: 'Změna e-mailu' }).click();
  await inPage(page).getByLabel('Nový e-mail').fill(address);
  await inPage(page).getByRole('button', { name: 'Uložit' }).click();
}

/**
 * Ends with the retry button on show and the fault already removed, so that the loop's press on it
 * meets a working service. Removing the fault before the button is visible could let the first
 * attempt succeed.
 */
const openWith = (answer: object) => async (page: Page, operator: RunningOperator) => {
  await operator.addFault({ operation: 'selfCare', answer });
  await open(page);
  await expect(page.getByTestId('retryButton')).toBeVisible();
  await operator.removeFaults();
};

const cases: Record<WebPageCase, (page: Page, operator: RunningOperator) => Promise<void>> = {
  async 'comes late'(page, operator) {
    await operator.addFault({ operation: 'selfCare', count: 1, answer: { delay: 3000 } });
    await open(page);
    const bar = page.getByTestId('web-view-progress');
    await expect(bar).toBeVisible();
    // Nothing lies over it.
    await bar.hover();
    await expect(welcome(page)).toBeVisible();
  },
  async 'waits for a picture'(page) {
    // The handler neither answers nor passes on the request, so the picture stays pending and the
    // page's `load` event does not come.
    await page.route('**/never.png', () => undefined);
    await page.route(/selfcare/, async (route) => {
      const response = await route.fetch();
      const body = (await response.text()).replace('</main>', '<img src="/never.png"></main>');
      await route.fulfill({ response, body });
    });
    await open(page);
    await expect(page.getByTestId('web-view-cover')).toBeHidden();
    await expect(welcome(page)).toBeVisible();
  },
  async 'refuses a form'(page) {
    await changeEmail(page, 'alena.bartosova@example.com');
    await expect(inPage(page).getByText('S tímhle e-mailem už účet existuje.')).toBeVisible();
  },
  'is refused': openWith({ status: 403 }),
  'finds the service broken': openWith({ status: 503 }),
  'cannot be reached': openWith({ refuse: true }),
  'ends on a website that leads on': (page) => changeEmail(page, 'jana@example.com'),
};

for (const [name, happen] of Object.entries(cases) as [WebPageCase, (typeof cases)[WebPageCase]][])
  test(`a page of the web that ${name}`, async ({ page, app, operator }) => {
    const screen = page.getByTestId('WebViewScreen');
    await app.logInAs('Jana Malinová', 'tarvo://screen/MyAccountScreen');
    await happen(page, operator);
    if (webPages[name] === 'opened again') {
      await page.getByTestId('retryButton').click();
      await expect(welcome(page)).toBeVisible();
    }
    // With `visible: false` the check also passes once the screen has left the page, which serves
    // 'closed'.
    await expect(screen).toBeVisible({ visible: webPages[name] !== 'closed' });
  });

test('a message leads into the app', async ({ page, app }) => {
  await app.logInAs('Jana Malinová', 'tarvo://screen/MessagesScreen');
  await page.getByRole('tab', { name: 'Přečtené', exact: true }).click();
  await page.getByRole('button', { name: /Vítejte v aplikaci/ }).click();
  await inPage(page)
    .getByRole('link', { name: /tmavý vzhled/ })
    .click();
  await expect(page.getByRole('radio', { name: 'Tmavý' })).toBeVisible();
  await page.goBack();
  await expect(inPage(page).getByRole('link')).toBeVisible();
});
