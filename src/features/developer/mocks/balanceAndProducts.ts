/*
 * Builds a usage response for a subscriber who shares data with three other numbers. Small
 * factories build on one another: party and counter make the parts, shared and allowance make
 * buckets of them, and member and administrator extend a shared bucket. The finished buckets are
 * gathered in one list, which the export wraps in a single consumption entry. The dates are fixed
 * and do not move with the clock.
 */
import { UNBOUNDED, UNLIMITED } from '@/core/config/domainConstants';

const ADMINISTRATOR = '420777100200';
/**
 * Members name this id as their owner, so it must stay equal to the id that shared builds for the
 * administrator's number.
 */
const ADMINISTRATOR_BUCKET = `${ADMINISTRATOR}_unbounded`;

const validFor = {
  startDateTime: '2022-04-10T00:00:00+02:00',
  endDateTime: '2022-05-09T23:59:59+02:00',
};

/**
 * Without an argument the party is the administrator, to whom the allowances and charges therefore
 * belong.
 */
const party = (id = ADMINISTRATOR) => ({ id, role: 'subscriber', atReferredType: '' });

/**
 * The id is left out altogether when none is given, as it is for charges. The user is the
 * administrator until shared puts another in its place.
 */
const counter = (counterType: string, amount: number, units: string, id?: string) => ({
  ...(id && { id }),
  counterType,
  level: 'product',
  user: party(),
  value: { amount, units },
});

/**
 * For 420777100201 and 2048 the total is 2048 MB, the used amount 0 and the remaining value 2048
 * MB. These agree only while nothing is used; a used amount above zero would need a lower
 * remaining value.
 */
const shared = (number: string, role: string, megabytes: number, offering: string) => ({
  id: `${number}_unbounded`,
  isShared: true,
  name: `SharedData.sharedData${role}.WithActiveOmmPeriod`,
  usageType: 'data:',
  bucketCounter: [
    counter('total', megabytes, 'MB', `${number}_unbounded_total`),
    counter('used', 0, 'MB', `${number}_UNBOUNDED_used`),
  ].map((one) => ({ ...one, user: party(number) })),
  product: [{ id: offering }],
  relatedParty: [party(number)],
  remainingValue: { amount: megabytes, units: 'MB' },
  validFor,
});

const member = (number: string, megabytes: number) => ({
  ...shared(number, 'Member', megabytes, 'SHARED_DATA_MEMBER'),
  bucketRelationship: [
    { relationshipType: 'owner', bucketRefOrValue: { id: ADMINISTRATOR_BUCKET } },
  ],
});

/**
 * Ends with four counters: total and used at product level, then the same two at group level. A
 * search by type alone meets the product one first. As the owner of the group, this bucket has no
 * relationship to another.
 */
function administrator(megabytes: number) {
  const own = shared(ADMINISTRATOR, 'Administrator', megabytes, 'SHARED_DATA_20GB');
  const ofGroup = [
    counter('total', megabytes, 'MB', `${ADMINISTRATOR}_UNBOUNDED_total`),
    counter('used', 0, 'MB', `${ADMINISTRATOR}_UNBOUNDED_used`),
  ].map((one) => ({ ...one, level: 'group' }));
  return { ...own, bucketCounter: [...own.bucketCounter, ...ofGroup], bucketRelationship: [] };
}

interface Allowance {
  id: string;
  name: string;
  usageType: string;
  units: string;
  /**
   * Maps a counter's type to its amount in the units above; every pair becomes one counter.
   */
  counters: Record<string, number>;
  product: { id: string; name: string };
  /** A pack that has not begun has neither this nor a period. */
  remaining?: number;
}

/**
 * The fields named here are rebuilt in another shape, while id, name and usageType are copied as
 * they stand. The remaining amount is compared with undefined because 0 is a real amount: the
 * tariff has 0 and still gets its remainingValue and validFor, whereas the roaming pack gives none
 * and gets neither.
 */
const allowance = ({ counters, units, product, remaining, ...bucket }: Allowance) => ({
  ...bucket,
  isShared: false,
  bucketCounter: Object.entries(counters).map(([type, amount]) =>
    counter(type, amount, units, `${bucket.id}_${type}`),
  ),
  product: [product],
  relatedParty: [party()],
  ...(remaining !== undefined && { remainingValue: { amount: remaining, units }, validFor }),
});

/**
 * Sums of money without id, name, product or remaining value. An argument of { used: 2872.75 }
 * yields one counter of type used with 2872.75 CZK.
 */
const charges = (usageType: string, crowns: Record<string, number>) => ({
  usageType,
  bucketCounter: Object.entries(crowns).map(([type, amount]) => counter(type, amount, 'CZK')),
  relatedParty: [party()],
  validFor,
});

/**
 * Spread into two buckets, voice and text messages, which then share an id and a name. Only
 * usageType and units tell them apart, so the id alone does not identify a bucket.
 */
const tariff = {
  id: '1-A4K7M2Q_UNBOUNDED',
  name: 'Tariff.Basic',
  counters: { total: UNBOUNDED, used: UNBOUNDED },
  remaining: 0,
  product: { id: 'TARIFF_FAMILY', name: 'Rodinný tarif' },
};

/**
 * Total and remaining carry the same marker, and there is no used counter.
 */
const unlimited = { counters: { total: UNLIMITED }, remaining: UNLIMITED };

/**
 * The administrator's bucket comes after the first member's, so the owner has to be found by its
 * data and not by its place.
 */
const bucketRefOrValue = [
  allowance({ ...tariff, usageType: 'voice:allnet', units: 'Min' }),
  allowance({ ...tariff, usageType: 'sms:allnet', units: 'Pc' }),
  member('420777100201', 2048),
  administrator(20480),
  member('420777100202', 5120),
  member('420777100203', 900),
  allowance({
    ...unlimited,
    id: '1-B8N3R5T_UNLIMITED',
    name: 'GenericBucketAndBundle_NATIONAL_AND_INTERNATIONAL_VOICE_GENERIC',
    usageType: 'voice:allnet',
    units: 'Sec',
    product: { id: 'UNLIMITED_CALLS', name: 'Neomezené volání' },
  }),
  allowance({
    ...unlimited,
    id: '1-C2P6S9V_UNLIMITED',
    name: 'GenericBucketAndBundle_NATIONAL_AND_INTERNATIONAL_SMS_GENERIC',
    usageType: 'sms:allnet',
    units: 'Pc',
    product: { id: 'UNLIMITED_SMS', name: 'Neomezené SMS' },
  }),
  allowance({
    id: '1-D7H4W3X_limited',
    name: 'GenericData.WithoutActiveOmmPeriod.UsagePeriodService',
    usageType: 'rdata:zone1:das|rdata:zone2:das',
    units: 'MB',
    counters: { total: 500 },
    product: { id: 'ROAMING_DAY_500MB', name: 'Denní data v zahraničí' },
  }),
  allowance({
    id: `OUTSIDE_LIMIT_${ADMINISTRATOR}_LIMITED`,
    name: '3rdPartyLimit',
    usageType: '3rdpartylimit:',
    units: 'CZK',
    counters: { total: 500, used: 0 },
    remaining: 500,
    product: { id: 'OUTSIDE_LIMIT', name: 'Limit plateb třetím stranám' },
  }),
  charges('money:charge', { used: 2872.75 }),
  charges('money:billCharge', { rentalCharges: 0, installmentCharges: 0 }),
];

/** The usage of a subscriber who shares data with three other numbers. */
export const balanceAndProducts = {
  usageConsumption: [{ creationDate: '2022-04-12T06:53:52+00:00', bucketRefOrValue }],
};
