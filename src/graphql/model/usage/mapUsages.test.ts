/*
 * Checks how the buckets of a line become the summary read by the tiles. Most buckets are built by
 * a helper with just the fields that matter, and one test uses a fuller sample of a line abroad.
 * The cases cover which bucket is picked when several fit, and which amounts may be worked out
 * from others.
 */
import { answer, type Partly } from '../../testing/answer';
import { getSubscriberUsageConsumptionMockWithRoamingData } from '../../usage/roamingUsageSample';
import type { Bucket } from './buckets';
import { mapUsages } from './mapUsages';

interface Amounts {
  total?: number;
  used?: number;
  left?: number;
  units?: string;
}

/**
 * The units given apply to the two counters; what remains is in MB unless it is replaced. The last
 * argument is spread at the end, so it can override any field, remainingValue included.
 */
const bucket = (usageType: string, amounts: Amounts = {}, more: Partly<Bucket> = {}): Bucket => {
  const { total, used, left, units = 'MB' } = amounts;
  return answer({
    usageType,
    bucketCounter: [
      { counterType: 'used', value: { amount: used, units } },
      { counterType: 'total', value: { amount: total, units } },
    ],
    remainingValue: { amount: left, units: 'MB' },
    ...more,
  });
};

const until = (endDateTime: string) => ({ validFor: { endDateTime } });

it('has next to nothing to say of a line without buckets', () => {
  // toStrictEqual also tells a missing key from one set to undefined, so this proves that data,
  // voice and the rest are left out altogether.
  expect(mapUsages({ buckets: [] })).toStrictEqual({ buckets: [], endDateTime: '' });
});

it('finds what a line has', () => {
  // The null entry must be dropped, which makes the data bucket the first and its end date that of
  // the whole line. Of the three speed boosters the first has another name and the second ended in
  // 2020, so the third is expected.
  const buckets = [
    null,
    bucket('data:allnet', { total: 10, used: 7.5, left: 2560, units: 'GB' }, until('2030-01-31')),
    bucket(
      'voice:offnet',
      { total: 100, used: 10 },
      { remainingValue: { amount: 90, units: 'MIN' } },
    ),
    bucket('money:credit', {}, { remainingValue: null, ...until('2030-02-28') }),
    bucket('money:extraCredit', {}, { remainingValue: { amount: 20, units: 'CZK' } }),
    bucket('usageperiod:speedboost01', {}, { name: 'Other', ...until('2030-03-01') }),
    bucket(
      'usageperiod:speedboost01',
      {},
      { name: 'X.MteServices.Bundle.Active', ...until('2020-04-01') },
    ),
    bucket(
      'usageperiod:speedboost01',
      {},
      { name: 'X.MteServices.Bundle.Active', ...until('2030-04-01') },
    ),
    answer<Bucket>({ name: 'PayGoBenefit.BenefitActive' }),
  ];
  // The 2560 MB left of 10 GB are shown as 2.5 GB, and 2560 * 100 / 10240 gives 25 percent. The
  // voice counters have the helper's default unit, hence units_mb beside minutes.
  expect(mapUsages({ buckets })).toStrictEqual({
    buckets: buckets.slice(1),
    endDateTime: '2030-01-31',
    data: {
      total: { value: '10', units: 'units_gb', numberValue: 10 },
      used: { value: '7.5', units: 'units_gb', numberValue: 7.5 },
      remaining: { value: '2.5', units: 'units_gb', numberValue: 2.5 },
      remainingInPercentage: 25,
    },
    voice: {
      total: { value: '100', units: 'units_mb', numberValue: 100 },
      used: { value: '10', units: 'units_mb', numberValue: 10 },
      remaining: { value: '90', units: 'units_minutes', numberValue: 90 },
      remainingInPercentage: 90,
    },
    moneyCredit: { remaining: undefined, endDate: '2030-02-28' },
    extraMoneyCredit: { remaining: { value: '20', units: 'units_czk', numberValue: 20 } },
    speedBooster: { endDate: '2030-04-01' },
    payGoBenefitActive: {},
  });
});

it.each([
  ['a far zone before a near one', 300, 2],
  ['only what has been used', 0, 1],
])('takes for roaming %s', (_, usedFar, total) => {
  // Zone 1 comes first in the list, yet zone 3 is taken once it has been used; with 0 used it
  // drops out and zone 1 remains. The line's own data stands last, to show that "rdata:" is not
  // mistaken for it.
  const { data, roamingData } = mapUsages({
    buckets: [
      bucket('rdata:zone1', { total: 1, used: 5 }),
      bucket('rdata:zone3', { total: 2, used: usedFar }),
      bucket('data:', { total: 3 }),
    ],
  });
  expect(roamingData?.total?.numberValue).toBe(total);
  expect(data?.total?.numberValue).toBe(3);
});

it.each([
  [{ used: 30, left: 70 }, [100, 70, 70]],
  [{ total: 100, used: 30 }, [100, 70, 70]],
  [{ left: -1 }, [-1, -1, 100]],
  [{ total: -1, used: 30 }, [-1, -1, 100]],
  [{ left: 70 }, [undefined, 70, undefined]],
  [{ total: 100 }, [100, undefined, undefined]],
])('makes up nothing that an allowance of %j lacks', (amounts, expected) => {
  // With 30 used and 70 left the total is 100, and with 100 in total and 30 used 70 are left. A -1
  // carries over to the missing amount and counts as 100 percent. A single ordinary amount leaves
  // the others undefined.
  const { data } = mapUsages({ buckets: [bucket('data:', amounts)] });
  const { total, remaining, remainingInPercentage } = data!;
  expect([total?.numberValue, remaining?.numberValue, remainingInPercentage]).toEqual(expected);
});

it('reads the sample of a line abroad', () => {
  const [answer] = getSubscriberUsageConsumptionMockWithRoamingData().subscriberUsageConsumption!;
  const buckets = answer!.usageConsumption![0]!.bucketRefOrValue!;
  const { roamingData, roamingCountryCode } = mapUsages({ buckets });
  expect(roamingCountryCode).toBe('AR');
  // What is left is taken as given, not as total less used, which would be 14.7 GB. The 24.4 GB
  // are about 24986 MB, so 1000 MB is just over 4 percent.
  expect(roamingData).toMatchObject({
    total: { value: '24.4', units: 'units_gb' },
    used: { value: '9.7', units: 'units_gb' },
    remaining: { value: '1000', units: 'units_mb' },
    remainingInPercentage: 4,
  });
});
