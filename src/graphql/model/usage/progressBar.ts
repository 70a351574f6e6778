/*
 * Builds the texts, value and colours of a usage bar from a bucket. getProgressBarValues reads the
 * amounts through getBucketValues and then chooses between three outcomes: no limit, an incomplete
 * allowance, or a share with both amounts.
 */
import { localizeValue } from '@/core/format/localizeValue';
import { type ServerQuantity } from '@/core/format/quantity';
import { unlimitedAmountColorGetter } from '@/core/theme/usageColors';
import { Translator } from '@/packages/foundation/services/translator';
import { describeIncomplete } from './allowance';
import type { Bucket } from './buckets';
import { FULL_UNITS_PERCENTAGE, getBucketValues } from './bucketValues';

type ColorGetter = typeof unlimitedAmountColorGetter;

export interface ProgressBarValues {
  key: string;
  leftText: string;
  rightPrimaryText: string;
  rightSecondaryText: string;
  showPercentage: boolean;
  /** Percent. */
  value: number;
  hideBar?: boolean;
  /** Without these the bar turns to the colour of a low amount at the threshold. */
  colorGetter?: ColorGetter;
  rightTextColorGetter?: ColorGetter;
  minUsageLimits?: number | null;
}

function inWords(quantity?: ServerQuantity) {
  const { value, unit } = localizeValue(quantity);
  // A missing quantity gives undefined rather than a text, which lets describeIncomplete tell
  // which amounts are known.
  return quantity && `${value} ${unit}`;
}

/** Without both its amounts an allowance has no share to draw. */
export const getIncompleteValues = (remaining?: ServerQuantity, total?: ServerQuantity) => ({
  showPercentage: false,
  hideBar: true,
  rightPrimaryText: describeIncomplete({ remaining: inWords(remaining), total: inWords(total) }),
  rightSecondaryText: '',
  value: FULL_UNITS_PERCENTAGE,
});

/** What the bar of a bucket shows. */
export function getProgressBarValues(
  bucket: Bucket,
  usageThreshold?: number | null,
): ProgressBarValues {
  // The default of 0 stands in only when an amount is missing, and those cases return before the
  // value is used.
  const { isUnlimited, totalValue, remainingValue, percentValue = 0 } = getBucketValues(bucket);
  const product = bucket.product?.[0];
  const common = {
    key: `info-${product?.id ?? ''}`,
    leftText: product?.name ?? '',
    minUsageLimits: usageThreshold,
  };
  // Tested before missing amounts, so a bucket with a total of 0 and nothing told of the rest is
  // still shown as unlimited.
  if (isUnlimited) {
    return {
      ...common,
      showPercentage: false,
      rightPrimaryText: Translator.translate('product_unlimited'),
      rightSecondaryText: '',
      value: FULL_UNITS_PERCENTAGE,
      colorGetter: unlimitedAmountColorGetter,
      rightTextColorGetter: unlimitedAmountColorGetter,
    };
  }
  // An unbounded bucket ends up here too, as it comes without any amounts.
  if (!totalValue || !remainingValue) {
    return { ...common, ...getIncompleteValues(remainingValue, totalValue) };
  }
  const total = localizeValue(totalValue);
  const remaining = localizeValue(remainingValue);
  // The unit is written once if both share it: 1.5 GB of 10 GB reads "1.5  / 10 GB", but 300 MB of
  // 2 GB keeps both units.
  const remainingUnit = remaining.unit === total.unit ? '' : remaining.unit;
  return {
    ...common,
    showPercentage: true,
    rightPrimaryText: `${remaining.value} ${remainingUnit}`,
    rightSecondaryText: ` / ${total.value} ${total.unit}`,
    value: percentValue,
  };
}
