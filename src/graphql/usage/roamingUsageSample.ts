/*
 * Builds a fixed usage answer of one record with two buckets: a roaming data bucket with its
 * counters, and a location bucket that is nearly empty. The record is put together once, when the
 * module loads, and the exported function wraps it in the shape of a server answer. Each call
 * hands out the same record, so a change made to one answer would show in the next.
 */
import type { UsageConsumptionAnswer } from './usageConsumption';

const subscriber = { id: '420600000000', role: 'subscriber' };

/**
 * The id follows from the type: counter('used', 'detailed by user', 10000) becomes 'roaming-used'
 * with 10000 MB.
 */
const counter = (counterType: string, level: string, amount: number) => ({
  id: `roaming-${counterType}`,
  counterType,
  level,
  user: subscriber,
  value: { amount, units: 'MB' },
});

/**
 * The location bucket has null for its counters, product, remaining value and validity, so readers
 * of a bucket have to cope with each of these. The dates are fixed, so whether the data bucket
 * counts as valid depends on the day the code runs.
 */
const usageConsumption = [
  {
    creationDate: '2024-12-19T10:56:13Z',
    bucketRefOrValue: [
      {
        id: 'roaming-data',
        isShared: false,
        name: 'Roaming data',
        usageType: 'rdata:',
        bucketCounter: [
          counter('total', 'total for the bucket', 25000),
          counter('used', 'detailed by user', 10000),
        ],
        product: [{ id: 'roaming', name: 'Korimo Roaming' }],
        remainingValue: { amount: 1000, units: 'MB' },
        validFor: {
          startDateTime: '2024-10-10T00:00:00+02:00',
          endDateTime: '2025-06-01T23:59:59+01:00',
        },
      },
      {
        id: 'roaming-location',
        isShared: false,
        name: 'Generic',
        usageType: 'location:zone3:AR',
        bucketCounter: null,
        product: null,
        remainingValue: null,
        validFor: null,
      },
    ],
  },
];

/** Stands in for the usage of a mobile line while the roaming tiles are tried out. */
export const getSubscriberUsageConsumptionMockWithRoamingData = (): UsageConsumptionAnswer => ({
  subscriberUsageConsumption: [{ usageConsumption }],
});
