/*
 * Gives the payment history a screen of its own, passing the service number from the route to the
 * content inside the shared frame.
 */
import { useRouteParams } from '@/core/navigation/routeParams';
import { SubscriptionFrame } from '../SubscriptionFrame';
import { SubscriptionHistoryContent } from './SubscriptionHistoryContent';

export default function SubscriptionHistoryScreen() {
  const { serviceNumber } = useRouteParams('SubscriptionHistory');
  return (
    <SubscriptionFrame title="subscription_history_title" name="SubscriptionHistory">
      <SubscriptionHistoryContent serviceNumber={serviceNumber} />
    </SubscriptionFrame>
  );
}
