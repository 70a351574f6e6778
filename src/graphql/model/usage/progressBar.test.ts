/*
 * Checks the percentage of an allowance and the texts and flags of its progress bar. The first
 * table calls the percentage function directly; the later tests build a bucket and go through
 * getProgressBarValues.
 */
import { setupI18n } from '@/core/language/setupI18n';
import { unlimitedAmountColorGetter } from '@/core/theme/usageColors';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { answer } from '../../testing/answer';
import type { Bucket } from './buckets';
import { getValueRemainingPercentage } from './bucketValues';
import { getProgressBarValues } from './progressBar';

const gigabytes = (amount: number | null = null) => ({ amount, units: 'GB' });
const megabytes = (amount: number | null = null) => ({ amount, units: 'MB' });

// Results are rounded down: 500 MB of 2048 MB is 24.4, so 24. A remaining amount of -1 or a total
// of 0 is full, while 0 left of 10 is 0. With a total of -1 the plain division shows; the bar
// doesn't use that number, as it treats such a total as unlimited.
it.each([
  [megabytes(500), gigabytes(2), 24],
  [megabytes(29), megabytes(100), 29],
  [megabytes(500), megabytes(-1), -50000],
  [megabytes(-1), megabytes(10), 100],
  [megabytes(5), megabytes(0), 100],
  [megabytes(45.7), undefined, 100],
  [megabytes(45.7), megabytes(), 45],
  [megabytes(45.7), { amount: '100', units: 'MB' }, 45],
  [{ amount: '5', units: 'MB' }, megabytes(10), 100],
  [undefined, megabytes(10), 100],
  [megabytes(0), megabytes(10), 0],
])('of %j left of %j makes %s percent', (remaining, total, percentage) => {
  expect(getValueRemainingPercentage(remaining, total)).toBe(percentage);
});

describe('a bar', () => {
  beforeAll(setupI18n);
  // The locale is set before each test because the expected texts are English.
  beforeEach(() => (messageCatalogue.locale = 'en'));

  const bucket = (remainingValue: Bucket['remainingValue'], total: Bucket['remainingValue']) =>
    answer<Bucket>({
      product: [{ id: 'PLUS', name: 'Korimo Plus' }],
      remainingValue,
      bucketCounter: [{ counterType: 'total', value: total }],
    });

  // With equal units the first text carries no unit but keeps its space, as in "1.5 ". In the
  // second case the units differ, so both are written, and 300 of 2048 MB gives 14.
  it.each([
    [gigabytes(1.5), gigabytes(10), '1.5 ', ' / 10 GB', 15],
    [megabytes(300), gigabytes(2), '300 MB', ' / 2 GB', 14],
  ])('of %j left of %j', (left, total, rightPrimaryText, rightSecondaryText, value) => {
    expect(getProgressBarValues(bucket(left, total), 20)).toEqual({
      key: 'info-PLUS',
      leftText: 'Korimo Plus',
      showPercentage: true,
      rightPrimaryText,
      rightSecondaryText,
      value,
      minUsageLimits: 20,
    });
  });

  // Used amounts are never given, so the missing one can't be worked out and the text names what
  // is known.
  it.each([
    [null, gigabytes(2), '2 GB in total'],
    [megabytes(300), null, '300 MB left'],
    [null, null, 'Not available'],
  ])('is left out for %j of %j', (left, total, rightPrimaryText) => {
    expect(getProgressBarValues(bucket(left, total))).toMatchObject({
      rightPrimaryText,
      hideBar: true,
      showPercentage: false,
    });
  });

  it('without a limit is full', () => {
    // The total of 0 decides here: the 500 MB left are not shown at all.
    expect(getProgressBarValues(bucket(megabytes(500), megabytes(0)))).toMatchObject({
      showPercentage: false,
      rightPrimaryText: 'Unlimited',
      rightSecondaryText: '',
      value: 100,
      colorGetter: unlimitedAmountColorGetter,
      rightTextColorGetter: unlimitedAmountColorGetter,
    });
  });
});
