/*
 * Checks toEshopItems against small offerings built from plain id and price tables.
 */
import { answer } from '@/graphql/testing/answer';
import { HwIds, toEshopItems } from './eshopCards';

const phone = {
  [HwIds.TITLE]: 'Lumo',
  [HwIds.URL_IMAGE]: 'lumo.png',
  [HwIds.URL_CONTENT]: '/lumo',
};

const offering = (values: Record<string, string>, prices: Record<string, number> = {}) => ({
  prodSpecCharValueUse: Object.entries(values).map(([id, value]) => ({
    id,
    productSpecCharacteristicValue: [{ value }],
  })),
  productOfferingPrice: Object.entries(prices).map(([priceType, value]) => ({
    priceType,
    price: { taxIncludedAmount: { value } },
  })),
});

// The cases cover a discount of 799.1 winning over 900, a price of 0 being kept, a name joined
// from two parts without any price, and an offering dropped for its empty picture.
it.each([
  [offering(phone, { Recurring: 900, DiscountedPrice: 799.1 }), [{ discountedPrice: 799.1 }]],
  [offering(phone, { Recurring: 0 }), [{ discountedPrice: 0 }]],
  [
    offering({ ...phone, [HwIds.TITLE_UP_INDEX]: '+' }),
    [{ name: 'Lumo+', discountedPrice: undefined }],
  ],
  [offering({ ...phone, [HwIds.URL_IMAGE]: '' }), []],
])('shows offering %# as it should', (given, items) => {
  // toMatchObject ignores extra fields but compares array lengths, so an empty list really demands
  // no items.
  expect(toEshopItems(answer([given]))).toMatchObject(items);
});
