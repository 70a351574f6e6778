/*
 * Talks to the assistant as a customer and as a visitor, opening the chat from its icon or by a
 * link. The tests hold back, delay or break the assistant's answers to see what the conversation
 * shows meanwhile. What is arranged on the backend or the network comes before the message that it
 * is meant to affect.
 */
import { expect, expectAccessible, test } from './fixtures';

test('a customer asks the assistant about bills, and follows its link', async ({
  app,
  operator,
  page,
}) => {
  await app.logInAs('petr.dvoracek@example.com');
  await page.getByTestId('pimoIcon').click();
  const chat = page.getByTestId('pimo-conversation');
  const answers = chat.getByTestId('message-dialog-button');
  await expect(answers).toHaveCount(6);
  await expectAccessible(page);

  // The delay of a second keeps the typing indicator up long enough to be seen, and the count of 1
  // lets the next message through.
  await operator.addFault({ operation: 'message', count: 1, answer: { status: 503, delay: 1000 } });
  await page.getByTestId('pimo-user-input').fill('Kolik dlužím za faktury?');
  await page.getByTestId('pimo-user-send-button').click();
  await expect(page.getByTestId('pimo-typing-indicator')).toBeVisible();
  await expect(chat).toContainText('něco se nepovedlo');

  await page.getByTestId('pimo-user-input').fill('Faktury');
  await page.keyboard.press('Enter');
  // The sum of two unpaid bills: 1 248 + 400 = 1 648. `\s` also matches the non-breaking spaces
  // that amounts are often written with.
  await expect(chat).toContainText(/Zbývá vám zaplatit 1\s648\sKč/);
  await answers.first().click();
  await expect(chat).toBeHidden();
  await expect(page.getByTestId('bottom_bar').getByRole('tab', { selected: true })).toHaveText(
    /Vyúčtování/,
  );

  await app.openLink('tarvo://open/pimo');
  // The conversation has outlived the closing of the chat.
  await expect(chat).toContainText('Zbývá vám zaplatit');
  await page.keyboard.press('Escape');
  await expect(chat).toBeHidden();
});

test('what is entered before the greeting is answered after it', async ({ app, page }) => {
  // `greet` is set at once, because a promise runs its function immediately. Until it is called,
  // the route below holds back the request that starts the conversation.
  let greet = () => {};
  const greeting = new Promise<void>((resolve) => (greet = resolve));
  await page.route('**/api-qma/conversations', (route) => greeting.then(() => route.continue()));
  await app.openAsVisitor();
  await expect(page.getByTestId('QMA12PreLoginScreen')).toBeVisible();
  await app.openLink('tarvo://open/pimo');
  await page.getByTestId('pimo-user-input').fill('Kde je prodejna?');
  await page.keyboard.press('Enter');
  greet();
  // The order counts: the greeting, then the question, and after it at least one more character,
  // which is the answer.
  await expect(page.getByRole('log')).toContainText(/jsem Pimo.*Kde je prodejna\?.+/);
  await expect(page.getByTestId('pimo-user-input')).toHaveValue('');
});

test('a visitor hears of an outage, and is sent to the website', async ({
  app,
  operator,
  page,
}) => {
  await operator.call('PUT', '/operator/assistant', { outage: true });
  await app.openAsVisitor();
  await expect(page.getByTestId('QMA12PreLoginScreen')).toBeVisible();
  await app.openLink('tarvo://open/pimo');
  await page.getByTestId('pimo-user-input').fill('Haló?');
  await expect(page.getByRole('log')).toContainText('odstávku');
  // The field has been filled, so it is not for want of a text that the button is disabled.
  await expect(page.getByTestId('pimo-user-send-button')).toBeDisabled();

  await page.getByRole('link', { name: 'navštivte prodejnu' }).click();
  await expect(page.getByTestId('pimo-conversation')).toBeHidden();
  await expect(page.locator('iframe[src*="/web/prodejny"]')).toBeVisible();
});
