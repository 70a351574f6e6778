/*
 * Checks which of an offering's prices is shown, for tariffs, packs and purchase lists, and how a
 * discount is read. The amount on show is rounded, while the selectors return the exact one.
 */
import { answer } from '../testing/answer';
import {
  getTariffPriceAlteration,
  getTariffPriceWithAlternation,
  getTariffPriceWithTax,
} from './offeringPrices';
import { selectPackPrice, selectPriceAfterDiscount, selectProductOfferingPrice } from './offerings';

/**
 * The check is against undefined, so a value of 0 still makes a real price and only a left-out
 * value gives null.
 */
const price = (priceType: string, value?: number) => ({
  priceType,
  price: value === undefined ? null : { taxIncludedAmount: { value, unit: 'CZK' } },
});
const recurring = price('Recurring', 399.01);

// Amounts are rounded up: 399.01 shows as 400 and 199.2 as 200. A discounted price of 0 counts as
// a price, and one without an amount does not fall back to the recurring price.
it.each([
  [[recurring, price('DiscountedPrice', 199.2)], 200, 199.2],
  [[recurring, price('DiscountedPrice', 0)], 0, 0],
  [[recurring, price('DiscountedPrice')], 0, undefined],
  [[recurring], 400, 399.01],
  [[], 0, undefined],
  [undefined, 0, undefined],
])('of %j asks %s', (productOfferingPrice, shown, exact) => {
  expect(getTariffPriceWithTax(productOfferingPrice)).toBe(shown);
  expect(selectProductOfferingPrice(answer({ productOfferingPrice }))?.value).toBe(exact);
});

it.each(['Recurring', 'OneTime', null])(
  'a pack costs its first price of the type %s',
  (priceType) => {
    // The type is set after the spread because `price` takes only a string and one row needs null.
    const productOfferingPrice = [{ ...price('', 99), priceType }, price('Recurring', 199)];
    expect(selectPackPrice(answer({ productOfferingPrice }))?.value).toBe(99);
  },
);

// A later price exists only if it differs from the discounted one, and it is not rounded.
it.each([
  [[recurring, price('DiscountedPrice', 199.2)], 399.01],
  [[recurring, price('DiscountedPrice', 399.01)], undefined],
  [[recurring], undefined],
])('after the discount of %j asks %s', (productOfferingPrice, later) => {
  expect(selectPriceAfterDiscount(answer({ productOfferingPrice }))).toBe(later);
});

it('reads the prices of a purchase list by the same rule', () => {
  const entry = (priceType: string, value: number) => ({ priceType, value, unit: 'CZK' });
  const prices = [entry('Recurring', 399.01), entry('DiscountedPrice', 0)];
  expect(getTariffPriceWithAlternation(prices)).toBe(0);
  expect(getTariffPriceWithAlternation(prices.slice(0, 1))).toBe(400);
  expect(getTariffPriceWithAlternation([])).toBe(0);
});

it('reads the first discount', () => {
  const applicationDuration = { amount: 6, units: 'month' };
  const priceAlteration = [{ name: 'Sleva', price: { percentage: 20 }, applicationDuration }];
  // The name of the discount is left out, and the percentage moves up beside the duration.
  expect(getTariffPriceAlteration({ priceAlteration })).toEqual({
    applicationDuration,
    percentage: 20,
  });
  expect(getTariffPriceAlteration({ priceAlteration: [] })).toBeUndefined();
  expect(getTariffPriceAlteration(undefined)).toBeUndefined();
});
