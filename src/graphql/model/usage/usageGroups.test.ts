/*
 * Checks how usage types fall into groups, how the buckets of a product are sorted into sections,
 * and when more data is offered. A small helper builds each bucket from a usage type, a remaining
 * amount and a total. Nothing is mocked here, so it is the amounts and totals that make a bucket
 * count as used up, unlimited or unbounded.
 */
import { answer } from '../../testing/answer';
import type { Bucket } from './buckets';
import { getDataGroup, getUsageTypeCategory, showAddOnCtaFlag, USAGE_GROUP } from './usageGroups';

const bucket = (usageType: string, amount: number, total?: number) =>
  answer<Bucket>({
    usageType,
    remainingValue: { amount, units: 'MB' },
    bucketCounter: [{ counterType: 'total', value: { amount: total, units: 'MB' } }],
  });

it.each([
  ['rdata:zone2:das', 'roaming'],
  ['rmms:zone1:das', 'roaming'],
  ['usageperiod:das001:zone2', 'roaming'],
  ['data:allnet', 'data'],
  ['voice:international:eu', 'calls'],
  ['voice:onnet:weekend', 'calls'],
  ['mms', 'sms_mms'],
  ['sms:international:eurasia', 'sms_mms'],
  ['3rdpartylimit:games', 'limits'],
  ['money:credit', undefined],
  ['location:zone3:AR', undefined],
  [undefined, undefined],
])('puts %s into %s', (usageType, group) => {
  expect(getDataGroup(usageType)).toBe(group);
});

it('sorts the buckets of a mobile line', () => {
  const left = bucket('data:', 5, 10);
  const unlimited = bucket('data:addon', 0, 0);
  const usedUp = bucket('data:allnet', 0, 10);
  const roaming = bucket('rdata:', 0, 10);
  const buckets = [
    left,
    usedUp,
    unlimited,
    roaming,
    bucket('data:', 5, -2),
    bucket('3rdpartylimit:', 0, 10),
    bucket('money:credit', 5),
  ];
  const nothing = { usedUp: [], hasData: [] };
  // The bucket with a total of -2 lands in neither list, and the one of money has no group. The
  // used-up limit is dropped too, which leaves that section without content and so without a key.
  // Roaming keeps its bucket under hasData although 0 of 10 remains.
  expect(getUsageTypeCategory('GsmSubscription', buckets)).toEqual({
    keys: ['data', 'calls', 'sms_mms', 'roaming'],
    info: {
      data: { usedUp: [usedUp], hasData: [left, unlimited] },
      calls: nothing,
      sms_mms: nothing,
      roaming: { usedUp: [], hasData: [roaming] },
    },
  });
});

it.each([
  ['FixSubscription', ['calls']],
  ['FmsSubscription', ['data']],
  ['KrtvSubscription', []],
  [undefined, []],
])('shows of %s the sections %j', (subscriptionType, keys) => {
  expect(getUsageTypeCategory(subscriptionType, [bucket('data:', 5, 10)]).keys).toEqual(keys);
});

// The threshold passed below is NaN, so these cases rest on the fallback: 10 of 100 still counts
// as low, 11 of 100 does not.
it.each([
  [
    'every allowance is low',
    USAGE_GROUP.DATA,
    [bucket('data:', 10, 100), bucket('data:', 8, 100)],
    true,
  ],
  ['one is not', USAGE_GROUP.DATA, [bucket('data:', 11, 100), bucket('data:', 8, 100)], false],
  ['one is unlimited', USAGE_GROUP.DATA, [bucket('data:', 0, 100), bucket('data:', 0, -1)], false],
  ['there is none', USAGE_GROUP.DATA, [], true],
  ['nothing is known', USAGE_GROUP.DATA, undefined, false],
  ['it is about calls', USAGE_GROUP.CALLS, [], false],
])('when %s, offers more for %s', (_, group, buckets, isOffered) => {
  expect(showAddOnCtaFlag(group, buckets, NaN)).toBe(isOffered);
});
