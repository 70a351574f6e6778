/*
 * Checks which parts of a subscription count as roaming add-ons, which picture they get and what
 * the detail reads from them. The products are built by hand from small helpers, with only the
 * fields that the mapping looks at.
 */
import { getAddonData, mapRoamingAddons, type AddonProduct } from './roamingAddons';

/**
 * Start of the characteristic ids that readBucket looks for; the suffix tells usage from value.
 */
const BUCKET = 'technicalParameters|Buckets:limited';

const part = (id: string, facts: Record<string, string>, status = 'active') =>
  ({
    name: id,
    status,
    productOffering: { id },
    productCharacteristic: Object.entries(facts).map(([name, value]) => ({
      id: name,
      name,
      value,
    })),
  }) as AddonProduct;

const days = (count: string, status?: string) =>
  part(
    'DASCOUNTTARVO01',
    { bucketUsageTypes: 'rdata:zone2:das', [`${BUCKET}.value`]: count },
    status,
  );

/**
 * The ended day pass stands before the running one on purpose: if ended parts were not dropped
 * first, the lookup by id would find the count 0 instead of 3.
 */
const products = [
  {
    product: [
      part('TARIFF', { bucketUsageTypes: 'data:allnet' }),
      part('LIMIT', { bucketUsageTypes: 'rdatacostcontrol:' }),
      part('CALLS', { bucketUsageTypes: 'voice:international:eu' }),
      part('TEXTS', { bucketUsageTypes: 'sms:international:' }),
      part('PLAIN', { [`${BUCKET}.usage`]: 'voice:international' }),
      days('0', 'terminated'),
      days('3'),
    ],
  },
];

test('lists the packs for use abroad that have not ended', () => {
  expect(mapRoamingAddons(products, true).map(({ id, icon }) => [id, icon])).toEqual([
    ['CALLS', 'icOutgoingCallMid'],
    ['TEXTS', 'icSmsTextMid'],
    ['PLAIN', ''],
    ['DASCOUNTTARVO01', 'icRoamingMid'],
  ]);
  // Without the day counter, one of the four is left out.
  expect(mapRoamingAddons(products, false)).toHaveLength(3);
  expect(mapRoamingAddons([], true)).toEqual([]);
});

test('only the day pass counts days, and only that which still runs', () => {
  expect(getAddonData(products, 'DASCOUNTTARVO01')).toMatchObject({ countOfDas: '3' });
  // This id is not among the products, so isFree follows from the id alone.
  expect(getAddonData(products, 'INTVOICEP08')).toMatchObject({
    isFree: true,
    countOfDas: undefined,
  });
});
