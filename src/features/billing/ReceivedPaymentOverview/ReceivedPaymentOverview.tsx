/*
 * Shows the completed payments of the billing account named in the route. The query result goes to
 * QueryView, which picks between the loading content, the empty message and the list, all inside
 * one tray screen with a back button.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { QueryView } from '@/core/ui/QueryView/QueryView';
import { TrayScreenContainer } from '@/core/ui/ScreenContainers/TrayScreenContainer';
import { PaymentStatusEnum } from '@/graphql/model/payments';
import { usePaymentsQuery } from '@/graphql/payments/payments';
import { PostponeLoadingCard } from '../PromiseToPayModal/PostponeLoadingCard';
import { NoPaymentsReceivedContent } from './NoPaymentsReceivedContent';
import { PaymentsReceivedContent } from './PaymentsReceivedContent';

/** The payments that the operator has received on a billing account. */
export default function ReceivedPaymentOverview() {
  const { id } = useRouteParams('ReceivedPaymentOverview');
  // Payments in other states are not asked for. With an empty id the loading slot holds the empty
  // message in place of the placeholder card, as there is no account to wait for.
  const query = usePaymentsQuery(id, [PaymentStatusEnum.COMPLETED]);
  return (
    <TrayScreenContainer
      title="billing_received_payment_overview_title"
      showBack
      showClose={false}
      onBack={() => navigationAdapter.goBack()}
      withHeaderSpace
      clearStatusBarEntries={false}
    >
      <QueryView
        query={query}
        loading={id ? <PostponeLoadingCard /> : <NoPaymentsReceivedContent />}
        isEmpty={({ payments }) => payments.length === 0}
        empty={<NoPaymentsReceivedContent />}
      >
        {({ payments }) => <PaymentsReceivedContent data={payments} />}
      </QueryView>
    </TrayScreenContainer>
  );
}
