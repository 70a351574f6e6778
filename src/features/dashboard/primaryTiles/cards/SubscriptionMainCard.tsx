/*
 * Shows the state of the subscription as a SingleCard whose look and texts getCardStatusMapped
 * picks. Only the first SIM card counts, and missing data still gives a card in the active look.
 */
import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useLocale } from '@/core/language/useLocale';
import type { SimCard } from '@/graphql/model/simCard/simCards';
import type { SubscriptionViewModel } from '@/graphql/model/subscription/mapDigitalSubscription';
import { getCardStatusMapped } from './getCardStatusMapped';
import { SingleCard } from './SingleCard';

export interface SubscriptionCardProps {
  subscriptionData?: Partial<SubscriptionViewModel>;
  simCardData?: readonly Pick<SimCard, 'status'>[];
}

/** How the digital subscription or its SIM card is doing, in the tray layout. */
export function SubscriptionMainCard({ subscriptionData, simCardData }: SubscriptionCardProps) {
  // Called for its tie to the locale alone: the mapping translates and formats dates in plain
  // function calls.
  useLocale();
  const canRenew = useFeatureFlag(FeatureFlagEnum.BPU_0_RENEW_SUBSCRIPTION);
  return (
    <SingleCard
      {...getCardStatusMapped(canRenew, subscriptionData, simCardData?.[0])}
      chevronIcon="icChevronRightWhite"
      testID="primary_tile"
    />
  );
}
