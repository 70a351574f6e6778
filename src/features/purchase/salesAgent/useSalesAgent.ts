import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useAppSelector } from '@/core/store/hooks';
import { getSalesAgent } from '@/core/store/selectors/tariffPurchase';

/** Who in a shop has helped with the purchase, where that is recorded. */
export function useSalesAgent() {
  const isRecorded = useFeatureFlag(FeatureFlagEnum.EPC_7730_CHOOSE_SALES_AGENT);
  const stored = useAppSelector(getSalesAgent);
  return { isRecorded, salesAgent: isRecorded ? stored : undefined };
}
