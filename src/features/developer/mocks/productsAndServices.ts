/*
 * Builds a ready-made piece of store state: a shelf whose boxes hold the products of three phone
 * numbers and, under a service number, a variant of the second one. Small factories are applied in
 * steps: a service is described once by group, offering and name, and stays a function until a
 * phone number is given. The product factory hands its number to every function in one shared
 * list, so the three products differ in ids, numbers and billing accounts but not in what they
 * contain. The constants are evaluated from top to bottom while the module loads, so a factory has
 * to stand above its first call.
 */
import type { ShelfState } from '@/graphql/model/shelfSelectors';

export const subscriber = '420777100200';
export const serviceNumber = '420777100201';
export const productsAndServicesBoxKey = '1000200300';

const TARIFF = { id: 'PO1001', name: 'Rodinný tarif' };
const DATE = '2021-12-08T00:00:00+01:00';

type Values = Record<string, string | number | boolean>;

/**
 * Overrides for names whose declared type is not what typeof would give. The size '2048' is a
 * string here but is declared as a number, and a period length of 1 is declared as an integer.
 */
const valueTypes: Record<string, string> = {
  limitedBucketSize: 'number',
  periodDurationLength: 'integer',
};

/**
 * Turns a plain record into the list form, in the order of its keys. A name outside the table
 * above gets the typeof its value, so false is declared as boolean and -1 as number. The value
 * itself is passed on unconverted.
 */
const characteristics = (values: Values) =>
  Object.entries(values).map(([name, value]) => ({
    name,
    valueType: valueTypes[name] ?? typeof value,
    value,
    '@type': 'Characteristic',
  }));

const party = (role: string, id: string) => ({ id, role, '@type': 'RelatedParty' });

/**
 * Takes its arguments in three rounds: the kind of product with its period, then the offering,
 * then the phone number. The spreads come last on purpose: further can replace a default, as
 * isFlexiBundle: true does for the tariff, and period wins over both. A replaced key keeps its
 * original place in the list.
 */
const service =
  (productType: string, period: Values) =>
  (productGroup: string, id: string, name: string, further: Values = {}) =>
  (number: string) => ({
    name,
    productCharacteristic: characteristics({
      productGroup,
      isFlexiBundle: false,
      unlimitedBucketSize: -1,
      unboundedBucketSize: -1,
      productType,
      ...further,
      ...period,
    }),
    productOffering: { id, name, '@type': 'ProductOfferingRef' },
    productSpecification: {
      '@type': 'ProductSpecificationRef',
      '@referredType': 'LargeSubscriberProduct',
    },
    relatedParty: [party('subscriber', number)],
    status: 'active',
    '@type': 'ProductRefOrValue',
  });

const regular = service('RegularService', {});
const recurring = service('RecurringService', {
  periodDurationLength: 1,
  periodDurationUnitOfMeasure: 'Month',
});

/**
 * Adds only the usage types and the unit; the bucket size of -1 that goes with them is already
 * among the defaults in service.
 */
const unlimited = (bundleId: string, usageTypes: string, unit: string) => ({
  bundleId,
  bucketAndBundleChargingElementType: 'bundleId',
  unlimitedBucketUsageTypes: usageTypes,
  unlimitedBucketUnitOfMeasure: unit,
});

const unbounded = (usageTypes: string, unit: string) => ({
  unboundedBucketUsageTypes: usageTypes,
  unboundedBucketUnitOfMeasure: unit,
});

/**
 * Kept under its own name because it is used twice: in the list below and, alone, in
 * tariffProduct. It shares its id and name with the TARIFF entry of that list, so only
 * productGroup tells the two apart.
 */
const tariffBundle = recurring('FLEXI_BUNDLES', TARIFF.id, TARIFF.name, { isFlexiBundle: true });

/**
 * The entries are functions still waiting for a phone number, not finished products. The first
 * place matters: the box of the service number drops it with slice(1) and puts tariffProduct there
 * instead.
 */
const subProducts = [
  recurring('DATA_SHARING', 'PO1002', 'Sdílená data', {
    FUPLimit: 'No Limit',
    'Number of members': '3',
    sharedDataRole: 'sharedDataAdministrator',
    ommId: '4101',
    ...unbounded('data:', 'MB'),
  }),
  recurring('DATA_SOLUTION', 'PO1003', 'Data 2 GB', {
    AutoFUP: '3',
    sharedDataRole: 'individualData',
    bundleId: 'DATA2GB',
    ommId: '4102',
    bucketAndBundleChargingElementType: 'bundleId',
    limitedBucketUsageTypes: 'data:',
    limitedBucketSize: '2048',
    limitedBucketUnitOfMeasure: 'MB',
  }),
  tariffBundle,
  regular('MMS', 'PO1004', 'MMS'),
  regular('POSTPAID_ROAMING_SOLUTION', 'PO1005', 'Roaming', { 'Hard-Steering': 'N' }),
  regular('POSTPAID_SOLUTION', 'PO1006', 'Volání na fakturu', {
    bucketAndBundleChargingElementType: 'bucketId',
    ...unbounded('voice:allnet', 'Min'),
  }),
  regular('ROAMING_COST_CONTROL', 'PO1007', 'Limit dat v zahraničí', {
    '80% Notification': 'Y',
    'Limit roaming': '1300',
    ...unbounded('rdatacostcontrol:', 'CZK'),
  }),
  regular('INFO_SERVICE', 'PO1008', 'Informační služby'),
  recurring('UNLIMITED_SMS', 'PO1009', 'Neomezené SMS', unlimited('SMSALL', 'sms:allnet', 'Pc')),
  recurring(
    'UNLIMITED_VOICE',
    'PO1010',
    'Neomezené volání',
    unlimited('VOICEALL', 'voice:allnet', 'Sec'),
  ),
  recurring('TARIFF', TARIFF.id, TARIFF.name, { isFlexiBundle: true }),
  regular('OFFNET_ANNOUNCEMENT', 'PO1011', 'Hláška při volání do jiné sítě'),
  regular('MISSED_CALLS', 'PO1012', 'Zmeškané hovory', {
    Language: 'Czech',
    'Type of reporting': 'Onebyone',
  }),
];

/**
 * Calls each entry of the list anew, so no two products share the objects of their services. The
 * owning account is the same for all, while the billing account and the subscriber come from the
 * arguments.
 */
const product = (id: string, number: string, billingAccount: string) => ({
  id,
  startDate: DATE,
  terminationDate: DATE,
  product: subProducts.map((ofNumber) => ofNumber(number)),
  productCharacteristic: characteristics({
    billingProfilePaymentType: 'Postpaid',
    isZame: false,
    tariffProductOfferingId: TARIFF.id,
    subscriptionType: 'GsmSubscription',
    subscriptionSubtype: 'Standard',
    withContract: false,
    tariffProductOfferingName: TARIFF.name,
  }),
  relatedParty: [
    party('owningAccount', productsAndServicesBoxKey),
    party('billingAccount', billingAccount),
    party('subscriber', number),
  ],
  status: 'active',
  '@type': 'Product',
});

/**
 * The bundle has no id or description of its own, so both are added after the spread.
 */
export const tariffProduct = {
  ...tariffBundle(subscriber),
  id: '1-T5R8F2K',
  description: TARIFF.name,
};

export const subscriberProduct = product('1-P3M7A1C', subscriber, '20030040');
const second = product('1-P3M7A2D', '420777100202', '20030041');
const third = product('1-P3M7A3E', '420777100203', '20030042');

/**
 * Returns an object with one computed key, so that several boxes can be spread into one record.
 * The key is repeated inside the box, and the box counts as already loaded.
 */
const box = (key: string, data: object[]) => ({
  [key]: { key, isLoading: false, isLoaded: true, data },
});

/** The store's `productsAndServices` for a customer who administers a group that shares data. */
export const productsAndServicesMockState: { details: ShelfState } = {
  details: {
    fetchingQueue: [],
    boxes: {
      ...box(productsAndServicesBoxKey, [subscriberProduct, second, third]),
      ...box(serviceNumber, [{ ...second, product: [tariffProduct, ...second.product.slice(1)] }]),
    },
    lastUpdateTimestamp: 'Tue Jan 18 2022 10:01:31 GMT+0100',
  },
};
