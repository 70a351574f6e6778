/*
 * Pins the border between a dearer and a cheaper tariff, and the wording for a cheaper one with
 * and without a starting date.
 */
import { createProviders } from '@/testing/render';
import { composeTranslations, PURCHASE_FLOW, selectPurchaseFlow } from './purchaseFlow';

/**
 * Builds just the path that selectPurchaseFlow reads; without a value the price counts as unknown.
 */
const tariff = (value?: number) => ({
  productPrice: [{ price: { taxIncludedAmount: { value } } }],
});

test.each([
  [449, 649, PURCHASE_FLOW.UPGRADE],
  [449, 449, PURCHASE_FLOW.DOWNGRADE],
  [449, 0, PURCHASE_FLOW.DOWNGRADE],
  [undefined, 649, undefined],
])('from %s crowns to %s is %s', (present, next, flow) => {
  expect(selectPurchaseFlow(tariff(present), next)).toBe(flow);
});

// Noon in UTC keeps the date at 7 January in nearly every time zone.
test.each([
  ['2027-01-07T12:00:00Z', 'Basic bude aktivní od 7.1.2027.'],
  [null, 'Basic bude brzy aktivní.'],
])('a cheaper tariff that begins on %s', (start, said) => {
  // The success text is translated inside composeTranslations, so the language has to be set
  // before that call.
  createProviders({ language: 'cs' });
  expect(composeTranslations('Basic', start).DOWNGRADE.success.description).toContain(said);
});
