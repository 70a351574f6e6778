/*
 * Checks the functions that read a product record: its tariff, subscription type, prices, role in
 * a sharing group and renewable suspended tariff. The records hold just the fields being read, and
 * many cases pair a match with a null or missing value to fix what comes back then.
 */
import {
  getCurrentTariff,
  getCurrentTariffPrice,
  getGroupCharacteristics,
  getProductGroup,
  getProductPrice,
  selectLastSuspendedSubscription,
} from './product';

const offering = (id: string | null) => ({ productOffering: { id } });

// The leading sub-product without an offering must be passed over, and without characteristics
// there is no id to look for.
it('finds the tariff in force by its offering', () => {
  const product = [{ productOffering: null }, offering('SIM'), offering('PLUS')];
  const productCharacteristic = [{ name: 'tariffProductOfferingId', value: 'PLUS' }];
  expect(getCurrentTariff({ product, productCharacteristic })).toBe(product[2]);
  expect(getCurrentTariff({ product, productCharacteristic: null })).toBeUndefined();
});

// Names are matched with their case. Every object inherits `constructor`, so it stays out just
// because the lookup asks for own keys.
it.each([
  ['FbbSubscription', 'FbbSubscription'],
  ['fbbSubscription', undefined],
  ['constructor', undefined],
  [null, undefined],
])('takes the subscription type %s for %s', (value, group) => {
  expect(getProductGroup({ productCharacteristic: [{ name: 'subscriptionType', value }] })).toBe(
    group,
  );
});

it('reads prices', () => {
  const productPrice = [
    { priceType: 'DiscountedPrice', price: { taxIncludedAmount: { value: 199.5 } } },
    { priceType: 'Recurring', price: { taxIncludedAmount: { value: 299 } } },
  ];
  // The current price is the first in the list whatever its type, and it is not rounded; the
  // product price is looked up by its recurring type.
  expect(getCurrentTariffPrice({ productPrice })).toBe(199.5);
  expect(getProductPrice({ productPrice })).toBe(299);
  // An unknown price becomes 0 here, while `getProductPrice` leaves it undefined.
  expect(getCurrentTariffPrice({ productPrice: [{ price: null }] })).toBe(0);
  expect(getProductPrice({ productPrice: null })).toBeUndefined();
});

it('tells the part in a group that shares data by the first sub-product that has one', () => {
  const shared = (role: string) => ({
    productCharacteristic: [
      { name: 'sharedDataRole', value: role },
      { name: 'Number of members', value: '4' },
    ],
  });
  const detail = {
    product: [
      { productCharacteristic: null },
      shared('sharedDataMember'),
      shared('sharedDataAdministrator'),
    ],
  };
  // The search stops at the member, so the administrator after it has no say. The count stays
  // text.
  expect(getGroupCharacteristics(detail)).toEqual({
    productDetail: detail,
    isAdmin: false,
    isMember: true,
    membersCount: '4',
  });
  expect(getGroupCharacteristics({ product: [] })).toEqual({ productDetail: { product: [] } });
});

it('finds the suspended tariff that is still offered', () => {
  const product = [
    { status: 'suspended', productOffering: null },
    { status: 'suspended', ...offering('OLD') },
    { status: 'active', ...offering('PLUS') },
    { status: 'suspended', ...offering('PLUS') },
  ];
  const detail = { product, productCharacteristic: null };
  // The offered list holds an entry without an offering, which must not match the suspended
  // sub-product that has none either. `OLD` is not offered and the third is active, which leaves
  // the fourth.
  expect(
    selectLastSuspendedSubscription([{ productOffering: null }, offering('PLUS')], detail),
  ).toBe(product[3]);
  expect(selectLastSuspendedSubscription(undefined, detail)).toBeUndefined();
});
