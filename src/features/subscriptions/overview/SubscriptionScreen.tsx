import { SubscriptionFrame } from '../SubscriptionFrame';
import { SubscriptionOverviewContent } from './SubscriptionOverviewContent';

export default function SubscriptionScreen() {
  return (
    <SubscriptionFrame title="subscription_title" name="Subscription">
      <SubscriptionOverviewContent />
    </SubscriptionFrame>
  );
}
