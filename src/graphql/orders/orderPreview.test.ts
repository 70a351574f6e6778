/*
 * Checks how a preview answer is reduced to prices and remaining credit, using small hand-made
 * answers and no server.
 */
import { answer } from '../testing/answer';
import { productOrderPreviewMapper } from './orderPreview';

/**
 * Turns a map such as { Recurring: 299 } into one price entry per key.
 */
const item = (action: 'add' | 'delete', prices: Record<string, number>) => ({
  action,
  productOffering: {
    productOfferingPrice: Object.entries(prices).map(([priceType, value]) => ({
      priceType,
      price: { taxIncludedAmount: { unit: 'CZK', value } },
    })),
  },
});

const preview = (productOrderItem: ReturnType<typeof item>[], credit?: string) =>
  productOrderPreviewMapper(
    answer({
      characteristic: credit === undefined ? [] : [{ name: 'remainingCredit', value: credit }],
      productOrderItem: [{ productOrderItem }],
      deliveryInstruction: null,
    }),
  );

it.each([
  [{ Recurring: 449, DiscountedPrice: 359.2 }, 360, 449],
  [{ Recurring: 299 }, 299, 299],
  [{ Recurring: 299, DiscountedPrice: 0 }, 0, 299],
])('prices the added tariff of %j', (prices, currentPrice, originalPrice) => {
  // The deleted tariff comes last on purpose: without the filter on added items, its 99 would be
  // taken as the price.
  const items = [item('add', prices), item('delete', { Recurring: 99 })];
  expect(preview(items)).toMatchObject({ currentPrice, originalPrice });
});

// A missing or non-numeric credit counts as 0, a fraction is cut off, and a blank value stays
// undefined.
it.each([
  ['150.9', 150],
  [undefined, 0],
  ['none', 0],
  [' ', undefined],
])('takes the credit "%s" for %s', (credit, remaining) => {
  expect(preview([], credit).remaining).toBe(remaining);
});
