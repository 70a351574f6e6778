/*
 * Checks how value and unit characteristics become quantities, for single parameters and for
 * summed allowances.
 */
import {
  findProductCharacteristicQuantityByID,
  getFairUsagePolicy,
  PRODUCT_CHARACTERISTICS,
} from './productQuantities';

/**
 * The ids differ only in their ending; the reader matches the part in the middle and tells value
 * from unit by `name`.
 */
const pair = (id: string, value: string | null, unit: string) => [
  { id: `technicalParameters|${id}.unit`, name: 'unit', value: unit },
  { id: `technicalParameters|${id}.value`, name: 'value', value },
];

it('reads speeds and prices', () => {
  const characteristics = [
    ...pair('Speed:download:QT', '250.7', 'Mb/s'),
    ...pair('Speed:upload:QT', '12.34', 'Mb/s'),
    ...pair('Prices:SMS:QT', '', 'CZK'),
  ];
  const read = (kind?: PRODUCT_CHARACTERISTICS) =>
    findProductCharacteristicQuantityByID(characteristics, kind);

  // Downloads lose their decimals, 250.7 to 250, while other kinds are rounded to one, 12.34 to
  // 12.3.
  expect(read()).toEqual({ value: 250, unit: 'Mb/s' });
  expect(read(PRODUCT_CHARACTERISTICS.UPLOAD)).toEqual({ value: 12.3, unit: 'Mb/s' });
  // An empty value means no price, not a price of 0.
  expect(read(PRODUCT_CHARACTERISTICS.SMS_PRICE)).toBeUndefined();
  expect(read(PRODUCT_CHARACTERISTICS.CALLS_PRICE)).toBeUndefined();
});

it('adds up the allowances of a fair usage policy', () => {
  const bucket = (value: string | null) => pair('Buckets:limited', value, 'GB');
  // The null bucket adds nothing: 5 + 0 + 10 = 15.
  expect(getFairUsagePolicy([...bucket('5'), ...bucket(null), ...bucket('10')])).toEqual({
    value: 15,
    unit: 'GB',
  });
  expect(getFairUsagePolicy(bucket('0'))).toBeUndefined();
});
