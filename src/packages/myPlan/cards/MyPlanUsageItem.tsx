import {
  UsageItem,
  type UsageItemProps,
} from '@/packages/foundation/components/UsageItem/UsageItem';
import { FrameworkTestKeys } from '../testKeys';

/** A usage row of a plan card: a label, what is left, a bar, and a way to add more. */
export const MyPlanUsageItem = (props: UsageItemProps) => (
  <UsageItem
    unlimitedUsageText="my_plan_primary_card_unlimited_consumption"
    usageButtonTestId={FrameworkTestKeys.AddUsageButton}
    {...props}
  />
);
