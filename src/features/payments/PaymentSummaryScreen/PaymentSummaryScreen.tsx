/*
 * Shows the planned payments of each payer and, below them, the months already paid, in one
 * scrolling list. The payers come first, since their ids are the arguments of the history query.
 * Loading, failure and an empty history are drawn in place of the months only, so the planned
 * payments above stay on screen.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Metrics } from '@/core/theme';
import { H3Bold } from '@/core/ui/KRGText/typography';
import { LoadingCard } from '@/core/ui/LoadingCard/LoadingCard';
import { LoadingCardType } from '@/core/ui/LoadingCard/loadingCardTypes';
import { EmptyView, FailureView } from '@/core/ui/QueryView/stateViews';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { usePaymentsGroupedByMonth } from '@/graphql/payments/payments';
import { useDigitalPayers } from '@/graphql/products/digitalSubscriptionIds';
import { PaymentHistoryCard } from './PaymentHistoryCard';
import { PlannedPaymentCarousel } from './PlannedPaymentCarousel';

/** What the digital subscription is going to cost next, and what was paid for it in each month. */
export default function PaymentSummaryScreen() {
  const { payers, accounts } = useDigitalPayers();
  // Each payer becomes one argument: two payers give two ids, and none gives a call without
  // arguments.
  const history = usePaymentsGroupedByMonth(...payers.map(({ id }) => id));
  const queries = [accounts, history];
  // The accounts stand first, so when both queries have failed, the retry goes to the one that the
  // history depends on.
  const failed = queries.find(({ isError }) => isError);
  // After a failure only the failed query counts: a retry makes isFetching true and brings the
  // placeholders back. Without a failure, either query on its first load is enough.
  const isLoading = failed ? failed.isFetching : queries.some((query) => query.isLoading);

  // Loading is tested before failure, because during a retry both are set and the failure would
  // otherwise stay on screen.
  function drawInPlaceOfMonths() {
    if (isLoading) {
      return (
        <View style={styles.row}>
          {[1, 2, 3, 4].map((key) => (
            <LoadingCard key={key} type={LoadingCardType.PAYMENT_ITEM} style={styles.placeholder} />
          ))}
        </View>
      );
    }
    if (failed) return <FailureView onRetry={failed.refetch} />;
    return <EmptyView title="payment_summary_history_empty" />;
  }

  // While loading or after a failure the list gets an empty array, which makes FlatList draw
  // ListEmptyComponent. The index in the key keeps two entries with the same paymentDate apart. A
  // payer's name is passed on only when there are several to tell apart.
  return (
    <AppScreenContainer
      title="payment_summary_title"
      showBack
      onBack={() => navigationAdapter.goBack()}
      onClose={() => navigationAdapter.pop()}
      withBottomBar
      clearStatusBarEntries={false}
      closeButtonTestID="Payment_Summary_Screen_Close_Button"
      backButtonTestID="Payment_Summary_Screen_Back_Button"
      titleTextHeaderAccessibilityLabel="Payment_Summary_Screen_Header"
    >
      <FlatList
        data={isLoading || failed ? [] : history.data.payments}
        keyExtractor={({ paymentDate }, index) => `${paymentDate} ${index}`}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <PaymentHistoryCard item={item} />
          </View>
        )}
        tabIndex={0}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <>
            {payers.map(({ id, name }) => (
              <PlannedPaymentCarousel
                key={id}
                billingAccountId={id}
                name={payers.length > 1 ? name : undefined}
              />
            ))}
            <H3Bold i18nKey="payment_summary_history_title" role="heading" style={styles.row} />
          </>
        }
        ListEmptyComponent={drawInPlaceOfMonths()}
      />
    </AppScreenContainer>
  );
}

/**
 * The row style is shared by the months, the placeholders and the history heading, which keeps
 * their side margins equal.
 */
const styles = StyleSheet.create({
  list: { gap: Metrics.baseMargin, paddingBottom: Metrics.section },
  placeholder: { width: '100%', height: 105 },
  row: { marginHorizontal: '5%', gap: Metrics.baseMargin },
});
