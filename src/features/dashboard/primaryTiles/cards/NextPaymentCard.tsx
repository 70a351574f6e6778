/*
 * Shows the payment card by passing the subscription's status, date and price and the first SIM
 * card's status through getSecondaryCardProps into a SingleCard.
 */
import { useLocale } from '@/core/language/useLocale';
import { Metrics, useTheme } from '@/core/theme';
import { getSecondaryCardProps } from './getSecondaryCardProps';
import { SingleCard } from './SingleCard';
import type { SubscriptionCardProps } from './SubscriptionMainCard';

/** What happens with the next payment of the digital subscription, in the tray layout. */
export function NextPaymentCard({ subscriptionData = {}, simCardData }: SubscriptionCardProps) {
  // The result is dropped; the call ties the card to the locale, as its date and currency come
  // from plain function calls during render.
  useLocale();
  const { backgroundColorSix } = useTheme().colors;
  const { status, renewalDate, nextPaymentPrice } = subscriptionData;
  return (
    <SingleCard
      {...getSecondaryCardProps(status, simCardData?.[0]?.status, renewalDate, nextPaymentPrice)}
      bgColors={[backgroundColorSix, backgroundColorSix]}
      icon="icMakePayment"
      footerStyle={{ marginBottom: Metrics.baseMargin }}
      testID="secondary_tile"
    />
  );
}
