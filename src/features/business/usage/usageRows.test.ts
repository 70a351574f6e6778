/*
 * Checks how the allowances of several lines are added up into one row. Each case gives the
 * records and the row type, and the resulting row is flattened into a short text to compare with
 * the expected one.
 */
import { createProviders } from '@/testing/render';
import { summarizeConsumptionData, type RowType, type UsageRecord } from './usageRows';

// The expected texts contain English units and number formats.
createProviders({ language: 'en' });

/**
 * The total sits in a counter of type 'total' while the remainder has a field of its own, so a
 * case can set the two apart.
 */
const bucket = (usageType: string, total: number, remaining: number, units = 'MB') => ({
  usageType,
  bucketCounter: [{ counterType: 'total', value: { amount: total, units } }],
  remainingValue: { amount: remaining, units },
});
const line = (...bucketRefOrValue: ReturnType<typeof bucket>[]) => ({ bucketRefOrValue });
const data = (total: number, remaining: number, units?: string) =>
  line(bucket('data:allnet', total, remaining, units));

// Worked example for mixed units: 1 GB counts as 1024 MB, and with the other line's 1024 the total
// is 2048 MB. What is left is 1024 + 0, hence 1 GB of 2 GB and 50 %.
it.each<[string, RowType, (UsageRecord | undefined)[], string]>([
  ['no lines', 'data', [], 'none'],
  [
    'a line without an answer, or without such an allowance',
    'sms',
    [undefined, data(1024, 0)],
    'none',
  ],
  ['lines without a limit', 'data', [data(-1, -1), data(-2, -2)], 'unlimited'],
  [
    'a limited line beside one without',
    'data',
    [data(20480, 5120), data(-1, -1)],
    '5 GB of 20 GB, 25 %',
  ],
  ['less than a gigabyte', 'data', [data(10240, 512)], '512 MB of 10 GB, 5 %'],
  ['data that is used up', 'data', [data(20480, 0)], '0 MB of 20 GB, 0 %'],
  ['gigabytes beside megabytes', 'data', [data(1, 1, 'GB'), data(1024, 0)], '1 GB of 2 GB, 50 %'],
  [
    'roaming before the data',
    'data',
    [line(bucket('rdata:zone1', 4096, 0), bucket('data:allnet', 2048, 2048))],
    '2 GB of 2 GB, 100 %',
  ],
  ['calls', 'voice', [line(bucket('voice:allnet', 300, 100, 'MIN'))], '100 min of 300 min, 33 %'],
  ['messages', 'sms', [line(bucket('sms:allnet', 100, 79, 'PC'))], '79 SMS of 100 SMS, 79 %'],
  [
    'what is left where no total is told',
    'data',
    [
      {
        bucketRefOrValue: [
          {
            usageType: 'data:allnet',
            remainingValue: { amount: 2560, units: 'MB' },
            bucketCounter: null,
          },
        ],
      },
    ],
    '2.5 GB left',
  ],
  ['more left than there was', 'data', [data(1024, 2048)], '2 GB of 1 GB, 200 %'],
])('adds up %s', (_, rowType, records, expected) => {
  const row = summarizeConsumptionData(records, rowType);
  // The field used is not part of this text, so these cases do not check it.
  const told =
    row.kind === 'limited'
      ? `${row.remaining} of ${row.total}, ${row.percentageLeft} %`
      : row.kind === 'remainder'
        ? `${row.remaining} left`
        : row.kind;
  // Amounts are joined to their units by a no-break space; turning it into a plain one lets the
  // table be written with ordinary spaces.
  expect(told.replace(/\s/g, ' ')).toBe(expected);
});
