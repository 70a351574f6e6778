/*
 * Drives the payment screens by themselves, each opened as a sample in a named case rather than
 * through the app. What a screen reports to its surroundings appears in the element lastCall,
 * where a test can read it. Pictures and contacts are made in memory and handed over through the
 * browser's file chooser.
 */
import type { Page } from '@playwright/test';
import encodeQR from 'qr';

import { expect, test } from './fixtures';

test.use({ build: 'workshop' });

/**
 * The case decides how the sample behaves, such as refusing the first try, and the language fixes
 * the English texts that the tests look for.
 */
const show = (page: Page, sample: string, name: string) =>
  page.goto(`/?sample=payment/${sample}&case=${name}&lang=en`);

/**
 * Where several buttons share a name, the last in the page's order is pressed.
 */
const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();

async function chooseFile(
  page: Page,
  open: () => Promise<void>,
  name: string,
  mimeType: string,
  buffer: Buffer,
) {
  // The wait has to start before the click that opens the chooser, or the event could pass unseen.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), open()]);
  await chooser.setFiles({ name, mimeType, buffer });
}

test('a top-up is raised to the gift and charged once, with the offer', async ({ page }) => {
  await show(page, 'PaymentQuickAction', 'Gift');
  // Home moves the amount to its lowest value, so that the gift is out of reach and the raise to
  // 20€ is offered.
  await page.getByRole('spinbutton').press('Home');
  await press(page, 'Top-up now');
  await press(page, 'Top up 20€ instead');
  await press(page, 'Add data');
  // Neither the raise nor the added data may charge anything before the purchase is completed.
  await expect(page.getByTestId('lastCall')).toBeEmpty();
  await press(page, 'Complete purchase');
  // The 24 is made up of the raised 20 and 4 for the data, in a single call.
  await expect(page.getByTestId('lastCall')).toContainText('"value":24');
  await press(page, 'Return to My Dashboard');
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a voucher is typed and refused, then scanned and redeemed', async ({ page }) => {
  await show(page, 'PaymentQuickAction', 'Voucher');
  // It differs from the scanned number only in its last digit, 0 in place of 5.
  await page.getByRole('textbox').fill('123456789012340');
  await press(page, 'Top-up');
  await press(page, 'Try again');
  await press(page, 'Scan the QR code');
  const picture = Buffer.from(encodeQR('123456789012345', 'gif', { scale: 6 }));
  await chooseFile(
    page,
    () => page.getByRole('button', { name: /picture/i }).click(),
    'voucher.gif',
    'image/gif',
    picture,
  );
  await expect(page.getByRole('textbox')).toHaveValue('123456789012345');
  await press(page, 'Top-up');
  await expect(page.getByText('We have added 20 € to your balance.')).toBeVisible();
});

test('somebody from the contacts is topped up, at the second try', async ({ page }) => {
  await show(page, 'PaymentQuickAction', 'SomeoneElseRefused');
  await press(page, 'Select a contact');
  // The N field puts the family name first, so "Novák;Petr" has to be turned round to show as Petr
  // Novák.
  const vCard = 'BEGIN:VCARD\nVERSION:3.0\nN:Novák;Petr\nTEL:+420 603 111 222\nEND:VCARD\n';
  await chooseFile(
    page,
    () => page.getByRole('button', { name: /choose/i }).click(),
    'contacts.vcf',
    'text/vcard',
    Buffer.from(vCard),
  );
  // Lower case and a missing accent must still find Novák.
  await page.getByLabel('Search contacts').fill('novak');
  await page.getByRole('button', { name: /Petr Novák/ }).click();
  await press(page, 'Next');
  await page.getByRole('tab', { name: 'Custom amount' }).click();
  await page.getByRole('textbox').fill('42');
  await press(page, 'Top-up now');
  // The retry must keep both the amount of 42 and the chosen contact.
  await press(page, 'Try again');
  await expect(page.getByText('You have added 42€ to +420 603 111 222')).toBeVisible();
  await expect(page.getByText('Top-up Petr Novák')).toBeVisible();
});

test('a card is added, changed and deleted', async ({ page }) => {
  await show(page, 'Cards', 'None');
  await press(page, 'Add new card');
  await page.getByLabel('Card number').fill('4111 1111 1111 1111');
  await page.getByLabel('Name on card').fill('Jana Malinova');
  // Typed key by key, as a person would. The four digits 0829 are later shown as 08/29.
  await page.getByLabel('Expiry date').pressSequentially('0829');
  await page.getByLabel('CVV').fill('123');
  await page.getByLabel('Name this card').fill('Mine');
  await press(page, 'Save card');

  await press(page, 'Card ending in 1111, expires 08/29');
  await page.getByLabel('Expiry date').fill('0931');
  await page.getByLabel('CVV').fill('123');
  await press(page, 'Save card');

  await press(page, 'Card ending in 1111, expires 09/31');
  await press(page, 'Delete card');
  // The confirming button has the same name as the one that opened the dialog, so it is looked for
  // inside the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Delete card' }).click();
  await expect(page.getByText('No cards yet')).toBeVisible();
});
