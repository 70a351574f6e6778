/*
 * Turns usage records into lines with a percentage bar and stacks them in a UsageCard. The line is
 * exported by itself as well, so it can be drawn without the card around it.
 */
import { UsageItem } from '@/packages/foundation/components/UsageItem/UsageItem';
import { Colors, useTheme } from '@/packages/foundation/themes';
import { UsageCard, type UsageCardProps } from './UsageCard';
import { getRemainingPlaceholders } from './usageHelpers';
import type { UsageDataItem } from './usageRecords';

/** What is left of one allowance, over a bar. */
export function UsageLine({ item, images }: { item: UsageDataItem; images?: object }) {
  const color = useTheme().colors.usagePercentage;
  // A percentage of 0 is still shown: only undefined switches it off, and the 0 passed as the
  // value then is a mere filler.
  return (
    <UsageItem
      usageItemLabel={item.usageType}
      icon={item.icon}
      images={images}
      isUnlimitedUsage={item.isUnlimited}
      unlimitedUsageText="soho_usage_usage_card_unlimited_consumption"
      usageValuesText="soho_usage_usage_card_consumption"
      usageValuesPlaceholders={getRemainingPlaceholders(item)}
      usageValuesTextStyle={{ color }}
      usagePercentageValue={item.valuePercentage ?? 0}
      withUsagePercentage={item.valuePercentage !== undefined}
      percentageIndicatorSecondaryColor={Colors.krRed}
    />
  );
}

/**
 * The children are left out because the card fills itself with the lines.
 */
export interface PercentageUsageCardProps extends Omit<UsageCardProps, 'children'> {
  /**
   * Without data the card is drawn with no lines. Lines are keyed by position, so they suit a list
   * that keeps its order.
   */
  usageData?: readonly UsageDataItem[];
  images?: object;
}

/** The allowances of one period. */
export const PercentageUsageCard = ({ usageData, images, ...card }: PercentageUsageCardProps) => (
  <UsageCard {...card}>
    {usageData?.map((item, index) => (
      <UsageLine key={index} item={item} images={images} />
    ))}
  </UsageCard>
);
