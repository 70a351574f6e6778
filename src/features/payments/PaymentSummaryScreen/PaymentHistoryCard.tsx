/*
 * Draws one month of payments as a card marked as paid, with its year, month and amount. Year and
 * month come from the same date, and the footer function returns null, so it adds nothing.
 */
import { formatMoney } from '@/core/format/crowns';
import { getMonth, getYear } from '@/core/language/dates';
import { ImportanceCard } from '@/core/ui/ImportanceCard/ImportanceCard';
import type { PaymentMonth } from '@/graphql/model/payments';
import { ContentImportance } from '@/packages/framework/contentImportance';

export const PaymentHistoryCard = ({ item }: { item: PaymentMonth }) => (
  <ImportanceCard
    leftHeaderText={getYear(item.paymentDateMoment)}
    rightHeaderText="billing_payment_state_paid"
    importance={ContentImportance.Ok}
    mainLeftText={getMonth(item.paymentDateMoment)}
    mainRightText={formatMoney(item.amount)}
    customFooter={() => null}
    shadow
    testID="Payment_History_Card"
  />
);
