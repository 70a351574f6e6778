/*
 * Walks through what a newcomer meets before the app is usable: cookies, terms, login and
 * consents, and then through web pages and the shop when their servers fail. Answers given in one
 * step are checked in later ones, often after a reload, so the steps within a test can't be
 * reordered. Faults are set before the action that should meet them and removed before the retry.
 */
import type { Page } from '@playwright/test';

import { expect, expectAccessible, test } from './fixtures';

/**
 * Without exact, a name would also match as part of a longer one, and two matches make the click
 * fail.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('a first launch asks for cookies and terms, once, and no way back gets round them', async ({
  page,
}) => {
  const cookies = page.getByRole('dialog', { name: 'Korimo Cookies' });
  const terms = page.getByRole('dialog', { name: 'Podmínky používání aplikace' });
  const website = page.frameLocator('iframe');
  await page.goto('/');
  await expect(cookies).toBeVisible();
  await expectAccessible(page);
  // Escape must leave the question standing: the next press finds its button only in a dialog that
  // is still open.
  await page.keyboard.press('Escape');

  await press(page, 'Podrobné nastavení');
  await expect(website.getByLabel('Marketing')).toBeVisible();
  await expect(cookies).toBeHidden();
  // Going back without saving is no answer, so the same button has to be there again.
  await page.goBack();
  await press(page, 'Podrobné nastavení');
  // Marketing stays unticked here, so that the two choices differ and can be told apart in the
  // address checked at the end.
  await website.getByLabel('Výkon a funkce').check();
  await website.getByRole('button', { name: 'Uložit volbu' }).click();

  await terms.getByRole('link', { name: 'podmínkami používání aplikace' }).click();
  await expect(page.getByRole('heading', { name: 'I. Obecné' })).toBeVisible();
  await page.getByTestId('qma_terms_and_conditions_close_button').click();
  await press(page, 'Souhlasím');
  await expect(terms).toBeHidden();

  // Both answers must outlast the reload. A dialog that came back would get in the way of the
  // button pressed below.
  await page.reload();
  await expect(page.getByTestId('E_shop_card_name').first()).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: /Stav sítě/ }).click();
  await expect(website.getByRole('heading', { name: 'Výpadky' })).toBeVisible();
  // Decoded, the parameter reads "funa:on|mktg:off": the choice saved above is handed on to the
  // website.
  await expect(page.locator('iframe')).toHaveAttribute('src', /krconsents=funa%3Aon%7Cmktg%3Aoff/);
});

test('whoever first comes by a link is asked for cookies and terms where it leads', async ({
  page,
  app,
}) => {
  await app.open('tarvo://screen/MessagesScreen', {});
  await app.chooseCustomer('Jana Malinová');
  // The cookies are asked for only after the login that the link has called for.
  await page.getByTestId('AcceptNecessary').click();
  const terms = page.getByRole('dialog', { name: 'Podmínky používání aplikace' });
  await terms.getByRole('link', { name: 'podmínkami používání aplikace' }).click();
  await page.getByTestId('qma_terms_and_conditions_close_button').click();
  await press(page, 'Souhlasím');
  await expect(terms).toBeHidden();
  // The link's target has to survive the login and both questions.
  await expect(page.getByTestId('messages_list')).toBeVisible();
});

test('the onboarding goes on after a restart, stores the consents and ends at home', async ({
  page,
  app,
}) => {
  await app.openAsVisitor();
  await page.getByText('Jste náš zákazník? Přihlašte se').click();
  await app.chooseCustomer('Jana Malinová');
  await press(page, 'Jdeme na to');
  await press(page, 'Pokračovat');
  await page.getByRole('switch', { name: 'Využívání služeb' }).click();
  await expectAccessible(page);
  await press(page, 'Potvrdit nastavení');
  const offers = page.getByRole('switch', { name: /nabídky „na míru“/ });
  await expect(offers).toBeVisible();

  // The wait begins before the reload, as the answer could otherwise arrive unnoticed. The s flag
  // lets the pattern run across line breaks in the query.
  const profile = page.waitForResponse((response) =>
    /GetPartyPrivacyProfiles.*"role":"product"/s.test(response.request().postData() ?? ''),
  );
  await page.reload();
  // The part [^}]* keeps the match within one object, so the true can't come from a neighbouring
  // consent. It shows that the first switch was stored before the restart.
  expect(await (await profile).text()).toMatch(/"SubKROperData"[^}]*"value":true/);
  await offers.click();
  // This switch turns on only after a further agreement, hence the check that follows.
  await press(page, 'Souhlasím');
  await expect(offers).toBeChecked();
  await press(page, 'Potvrdit nastavení');
  await press(page, 'Začít');
  await expect(page.getByTestId('home')).toBeVisible();

  // A finished onboarding must not begin again at the next start.
  await page.reload();
  await expect(page.getByTestId('home')).toBeVisible();
});

test('a company of 2,000 services is through its consents in less than half a minute', async ({
  page,
  app,
  operator,
}) => {
  await app.openAsVisitor();
  // The fault has no count, so it slows the gateway throughout. With 100 ms for each answer, 2,000
  // calls one after another would take 200 seconds, far beyond the limit of 30.
  await operator.addFault({ service: 'gateway', answer: { delay: 100 } });
  await page.getByText('Jste náš zákazník? Přihlašte se').click();
  await app.chooseCustomer('Ivana Procházková');
  await press(page, 'Jdeme na to');
  await press(page, 'Pokračovat');
  // Login and introduction are left out of the measured time, while the accessibility checks in
  // the loop are part of it.
  const begun = Date.now();
  for (const consent of ['Využívání služeb', /partnerů/]) {
    await page.getByRole('switch', { name: consent }).click();
    // The type doubles as a mark: the consent given as a pattern is the one that asks for a
    // further agreement.
    if (typeof consent !== 'string') await press(page, 'Souhlasím');
    await press(page, 'Potvrdit nastavení');
    // The progress text shows that the work is still under way, and \s also accepts a no-break
    // space between number and word.
    await expect(page.getByText(/\d+\sz\s2000\sslužeb/)).toBeVisible();
    await expectAccessible(page);
    await press(page, 'Pokračovat');
  }
  await press(page, 'Začít');
  await expect(page.getByTestId('home')).toBeVisible();
  expect(Date.now() - begun).toBeLessThan(30_000);
});

test('the shop of a visitor whom the gateway did not let in can be tried again', async ({
  page,
  app,
  operator,
}) => {
  // Set before the app opens, so that the visitor's very first calls are refused.
  await operator.addFault({ service: 'gateway', answer: { status: 503 } });
  await app.openAsVisitor();
  const failure = page.getByTestId('errorCardContainer');
  await expect(failure).toBeVisible();
  await operator.removeFaults();
  await failure.getByText('Zkusit znovu').click();
  await expect(page.getByTestId('E_shop_card_name').first()).toBeVisible();
});

test('a page of the web that fails can be tried again', async ({ page, app, operator }) => {
  await app.openAsVisitor();
  // An error status and a refused connection reach the app in different ways, yet both must end at
  // the same retry button.
  for (const answer of [{ status: 503 }, { refuse: true }]) {
    await operator.addFault({ service: 'web', answer });
    await page.getByRole('link', { name: /Lumo 9/ }).click();
    await expect(page.getByTestId('retryButton')).toBeVisible();
    await operator.removeFaults();
    await page.getByTestId('retryButton').click();
    await expect(
      page.frameLocator('iframe').getByRole('heading', { name: /Lumo 9/ }),
    ).toBeVisible();
    await expectAccessible(page);
    await press(page, 'Zavřít');
    // The next round starts from this screen, where it looks for the link again.
    await expect(page.getByRole('tab', { name: 'Úvod' })).toBeVisible();
  }
});

test('the rewards platform knows the customer and leads back home', async ({ page, app }) => {
  const rewards = page.frameLocator('iframe');
  await app.logInAs('Tereza Lipová');
  await expect(page.getByTestId('home')).toBeVisible();
  await page.getByRole('tab', { name: 'Služby' }).click();
  await page.getByRole('tab', { name: 'Nabídky' }).click();
  await page.getByRole('button', { name: /Jubil/ }).last().click();
  await expect(rewards.getByText(/Tereza Lipová/)).toBeVisible();
  // The button belongs to the page inside the frame, yet it has to close the app's screen around
  // it.
  await rewards.getByRole('button', { name: 'Zpět do aplikace' }).click();
  await expect(page.getByTestId('WebViewScreen')).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Úvod' })).toBeVisible();
});
