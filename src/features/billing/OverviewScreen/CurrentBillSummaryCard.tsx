/*
 * Summarises the running period under a section header: its month, the total so far, the named
 * items and the services. The period prop carries both data and request state, and from it the
 * component chooses between nothing, a loader, a failure with retry and the full card. Pressing
 * the card or its footer opens the details screen with isCurrentBill set and no bill id.
 */
import { StyleSheet, View } from 'react-native';

import { formatCrowns } from '@/core/format/crowns';
import { getMonth } from '@/core/language/dates';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Metrics } from '@/core/theme';
import { DividerLine } from '@/core/ui/DividerLine/DividerLine';
import { CardFooter } from '@/core/ui/ImportanceCard/CardFooter';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { FailureView } from '@/core/ui/QueryView';
import { CurrentBillCardLoader } from '@/packages/billing/components/CurrentBillCard/CurrentBillCardLoader';
import { BillingPanel } from '../BillingPanel';
import { BillingSectionHeader } from '../BillingSectionHeader';
import type { CurrentPeriod } from './useCurrentPeriod';

interface CurrentBillSummaryCardProps {
  payerId: string;
  period: CurrentPeriod;
}

/** What the running period has cost so far, and for what. */
export function CurrentBillSummaryCard({ payerId, period }: CurrentBillSummaryCardProps) {
  const { isLoading, isError, retry, cycle, total, items, services } = period;
  // Once loaded without a cycle there is nothing to head, so the section header goes too. While
  // loading or after an error the header stays, with a date only if the cycle has an end.
  if (!isLoading && !isError && !cycle) return null;

  const open = () =>
    navigationAdapter.navigate('BillingScreenThird', {
      billingAccountId: payerId,
      isCurrentBill: true,
    });

  // Called as a plain function below. Rendered as a component it would be a new type on each
  // render, and React would remount the whole card.
  function card() {
    // Loading is asked first inside, so a retry that reports loading replaces the failure with the
    // loader.
    if (isLoading || isError) {
      return (
        <BillingPanel style={styles.waiting}>
          {isLoading ? <CurrentBillCardLoader /> : <FailureView onRetry={retry} />}
        </BillingPanel>
      );
    }
    // Items without a name are skipped but keep their index: if the second of three has none, the
    // test keys are Item-0 and Item-2. Only an undefined price is left blank; a price of 0 is
    // shown.
    return (
      <BillingPanel onPress={open} style={styles.card} testID="Current_Bill_Card">
        <KRGText billingBigger testKey="Current_Bill_Header_Month">
          {cycle?.startDateTime && getMonth(cycle.startDateTime)}
        </KRGText>
        <KRGText h1 testKey="Current_Bill_Header_Amount_Due">
          {formatCrowns(total)}
        </KRGText>
        <DividerLine style={styles.divider} />
        <KRGText
          i18nKey="billing_current_bill_included_payments"
          bold
          h6
          testKey="Current_Bill_Included_Payments"
        />
        {items.map(
          ({ name, price }, index) =>
            !!name && (
              <View key={index} style={styles.item}>
                <KRGText regular style={styles.name} testKey={`Item-${index}-Name`}>
                  {name}
                </KRGText>
                <KRGText regular testKey={`Item-${index}-Price`}>
                  {price !== undefined && formatCrowns(price, 0)}
                </KRGText>
              </View>
            ),
        )}
        <KRGText
          i18nKey="billing_current_bill_card_services"
          bold
          h6
          style={styles.services}
          testKey="Current_Bill_Footer_Title"
        />
        <CardFooter {...services} showDivider={false} onPress={open} />
      </BillingPanel>
    );
  }

  return (
    <>
      <BillingSectionHeader
        title="billing_current_bill_title"
        rightText={cycle?.endDateTime ? 'billing_current_bill_paid_date' : undefined}
        date={cycle?.endDateTime}
      />
      {card()}
    </>
  );
}

const { horizontalPadding: inset, verticalMargin, separator } = Metrics.QMA12;

/**
 * The divider's negative side margins cancel the card's padding, so the line runs from edge to
 * edge.
 */
const styles = StyleSheet.create({
  waiting: { paddingVertical: verticalMargin },
  card: { paddingHorizontal: inset, paddingTop: verticalMargin },
  divider: { width: 'auto', marginHorizontal: -inset, marginVertical: verticalMargin },
  item: { flexDirection: 'row', gap: separator, marginTop: Metrics.baseMargin },
  name: { flex: 1 },
  services: { marginTop: Metrics.doubleBaseMargin },
});
