/*
 * Combines two sources, the subscription with its next payment and the completed payments of its
 * billing account. Loading, failure and emptiness are settled in that order before anything is
 * listed. The next payment's card gets the actions for its footer; past payments are plain paid
 * cards.
 */
import { View, type ViewStyle } from 'react-native';

import { Metrics } from '@/core/theme';
import { H3Bold } from '@/core/ui/KRGText/typography';
import { EmptyView, FailureView, LoadingView } from '@/core/ui/QueryView/stateViews';
import { usePaymentsQuery } from '@/graphql/payments/payments';
import { ContentImportance } from '@/packages/framework/contentImportance';
import type { SubscriptionContentProps } from '../useOpenedSubscription';
import { useSubscriptionActions } from '../useSubscriptionActions';
import { SubscriptionPaymentCard } from './SubscriptionPaymentCard';
import { useNextPayment } from './useNextPayment';

const COMPLETED = ['Completed'];

const content: ViewStyle = { gap: Metrics.baseMargin };

/** The next payment of a digital subscription, and what its billing account has paid so far. */
export function SubscriptionHistoryContent(opened: SubscriptionContentProps) {
  const { mobile, tv, next, ...subscription } = useNextPayment(opened);
  // The mobile subscription takes precedence over TV, and until one of them is known the account
  // number is undefined.
  const history = usePaymentsQuery((mobile ?? tv)?.baNumber, COMPLETED);
  const actions = useSubscriptionActions(mobile, tv);

  if (subscription.isLoading || history.isLoading) return <LoadingView />;
  // Either failure hides the whole content. If both failed, the button retries the subscription
  // first, and the history is refetched on a later press.
  if (subscription.isError || history.isError) {
    return (
      <FailureView
        title="billing_payment_error_title"
        description="billing_current_bill_error_text"
        onRetry={subscription.isError ? subscription.retry : history.refetch}
      />
    );
  }

  const payments = history.data?.payments ?? [];
  // A next payment alone is enough to show the page, as is a single past one.
  if (!next && payments.length === 0) return <EmptyView title="subscription_history_empty" />;
  // Past payments keep the order they arrive in, and one without an amount is shown as 0.
  return (
    <View style={content}>
      {next && (
        <>
          <H3Bold i18nKey="subscription_history_next_payment" />
          <SubscriptionPaymentCard {...next} actions={actions} />
        </>
      )}
      {payments.length > 0 && <H3Bold i18nKey="subscription_history" />}
      {payments.map(({ amount, paymentDate }, index) => (
        <SubscriptionPaymentCard
          key={index}
          amount={amount?.value ?? 0}
          date={paymentDate ?? undefined}
          statusLabel="subscription_payment_card_paid"
          importance={ContentImportance.Ok}
          testID={`Subscription_History_Payment_${index}`}
        />
      ))}
    </View>
  );
}
