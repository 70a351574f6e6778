/*
 * Joins three feature flags, of which one is enough.
 */
import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';

/** Whether there is anything to see in the business overview. */
export function useBusinessOverviewEnabled() {
  // Both hooks are called ahead of the condition; behind || they could be skipped, which would
  // change the hook order between renders.
  const hasLicences = useFeatureFlag(FeatureFlagEnum.KBU_BUSINESS_OVERVIEW_LICENCES);
  const hasUsage = useFeatureFlag(FeatureFlagEnum.KBU_BUSINESS_OVERVIEW_USAGE);
  return isFeatureAllowed(FeatureFlagEnum.KBU_BUSINESS_OVERVIEW_PLANS) || hasLicences || hasUsage;
}
