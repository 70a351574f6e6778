/*
 * Shows a usage row with a limit and a button, and one without a limit.
 */
import { Images } from '@/packages/foundation/images';
import type { Sample } from '@/packages/foundation/sample';
import { UsageItem } from './UsageItem';

/**
 * The row doesn't work out the share: 7 of 20 is 35%, and the caller passes both.
 */
export const Limited: Sample = ({ report }) => (
  <UsageItem
    icon={Images.ic_RefreshRed}
    usageItemLabel="Data"
    usageValuesText="%1$s of %2$s GB"
    usageValuesPlaceholders={[7, 20]}
    usagePercentageValue={35}
    shouldShowAddUsageButton
    addUsageButtonTitle="Add data"
    addUsageButtonHandler={report('addUsageButtonHandler')}
  />
);

export const Unlimited: Sample = () => (
  <UsageItem
    icon={Images.ic_RefreshRed}
    usageItemLabel="Calls"
    isUnlimitedUsage
    unlimitedUsageText="Unlimited"
  />
);
