/*
 * Opens the subscription overview for the product named in the route. The id is passed on only if
 * it is among the customer's digital subscriptions; otherwise the content gets no number and
 * chooses for itself.
 */
import { useRouteParams } from '@/core/navigation/routeParams';
import { useDigisubUserAssets } from '@/graphql/model/tvSubscription/digisubAssets';
import { SubscriptionFrame } from '../SubscriptionFrame';
import { SubscriptionOverviewContent } from './SubscriptionOverviewContent';

export default function SubscriptionScreen() {
  const { id } = useRouteParams('Subscription');
  // Any other kind of product leads to the customer's first mobile subscription.
  const isSubscription = useDigisubUserAssets().assets.some((asset) => asset.id === id);
  return (
    <SubscriptionFrame title="subscription_title" name="Subscription">
      <SubscriptionOverviewContent serviceNumber={isSubscription ? id : undefined} />
    </SubscriptionFrame>
  );
}
