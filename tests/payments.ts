import type { Page } from '@playwright/test';

import type { RunningOperator } from './fixtures';

/** A button of the card gateway's page, which stands in a dialog. */
export const onPaymentPage = (page: Page, name: string) =>
  page.getByRole('dialog').frameLocator('iframe').getByRole('button', { name });

/** What the operator has charged, as "300 Completed", the oldest first. */
export async function ledger(operator: RunningOperator) {
  const entries: { amount: number; status: string }[] = await operator.call(
    'GET',
    '/operator/ledger',
  );
  return entries.map(({ amount, status }) => `${amount} ${status}`);
}

/** A list that grows by each order that the app sends from now on. */
export function watchOrders(page: Page) {
  const orders: string[] = [];
  page.on('request', (request) => {
    const body = request.postData() ?? '';
    if (/create(Product|Service)Order/.test(body)) orders.push(body);
  });
  return orders;
}

/** A fault for the next call of an operation. */
export const failOnce = (operation: string, answer: object = { status: 503 }) => ({
  operation,
  answer,
  count: 1,
});
