import { localizeValue } from '@/core/format/localizeValue';
import { unlimitedAmountColorGetter } from '@/core/theme/usageColors';
import { Translator } from '@/packages/foundation/services/translator';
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
  /** Without these the bar turns to the colour of a low amount at the threshold. */
  colorGetter?: ColorGetter;
  rightTextColorGetter?: ColorGetter;
  minUsageLimits?: number | null;
}

/** What the bar of a bucket shows. */
export function getProgressBarValues(
  bucket: Bucket,
  usageThreshold?: number | null,
): ProgressBarValues {
  const { isUnlimited, totalValue, remainingValue, percentValue = 0 } = getBucketValues(bucket);
  const product = bucket.product?.[0];
  const common = {
    key: `info-${product?.id ?? ''}`,
    leftText: product?.name ?? '',
    minUsageLimits: usageThreshold,
  };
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
  const total = localizeValue(totalValue);
  const remaining = localizeValue(remainingValue);
  const remainingUnit = remaining.unit === total.unit ? '' : remaining.unit;
  return {
    ...common,
    showPercentage: true,
    rightPrimaryText: remainingValue ? `${remaining.value} ${remainingUnit}` : total.value,
    rightSecondaryText: ` / ${total.value} ${total.unit}`,
    value: percentValue,
  };
}
