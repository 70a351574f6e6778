/*
 * Draws the card of one billing account: its number, the state of its bill, the amount and marks
 * for its active services. judgeBill supplies the state with its text and importance, and
 * getAmountText the amount or the words in its place, so the card holds no rules about money
 * itself. It keeps no state; data and the press handler come from the parent.
 */
import { StyleSheet } from 'react-native';

import { useTheme } from '@/core/theme';
import { ImportanceCard } from '@/core/ui/ImportanceCard/ImportanceCard';
import { BillingCardState, judgeBill } from '@/graphql/model/billState/billingCardState';
import { getStyles } from '@/graphql/model/billState/billingCardStyle';
import { SubscriptionType } from '@/graphql/model/productTypes';
import { Card } from '@/packages/foundation/components/Card/Card';
import { Translator } from '@/packages/foundation/services/translator';
import { dashboardLoadingConfig } from '@/packages/framework/dashboardLoading/dashboardLoadingConfig';
import type { Bill } from '../model/records';
import { getAmountText } from './payerBills';

interface BillingCardRendererProps {
  id: string;
  bill?: Bill;
  /**
   * Asked once for each of the four service marks in the footer; the account is already bound in
   * by the parent.
   */
  hasService: (type: SubscriptionType) => boolean;
  isLoading: boolean;
  /**
   * Handed to the outer card and to the inner one alike, so a press leads to the same place
   * whichever of them receives it.
   */
  onPress: () => void;
}

/** One payer, with the state of its latest bill. */
export function BillingCardRenderer({
  id,
  bill,
  hasService,
  isLoading,
  onPress,
}: BillingCardRendererProps) {
  const { cardStyle } = getStyles(useTheme());
  // The bill may be absent, so judgeBill has to give a state and texts for that case too. For an
  // overpaid bill the state text also takes the place of the "to pay" label, as the amount beside
  // it is then no debt.
  const { state, card } = judgeBill(bill);
  return (
    <Card
      type="main"
      style={[cardStyle, styles.card]}
      isLoading={isLoading}
      loadingConfig={dashboardLoadingConfig.mainCardsLoadingConfig}
      onPressCard={onPress}
      testID={`payer-${id}`}
    >
      <ImportanceCard
        leftHeaderText={Translator.translate('billing_card_account_number', [], {
          accountNumber: id,
        })}
        rightHeaderText={card.stateText}
        importance={card.stateImportance}
        mainLeftText={state === BillingCardState.OVER_PAID ? card.stateText : 'billing_card_to_pay'}
        mainRightText={getAmountText(bill)}
        mainRightTextImportance={card.amountImportance}
        onPress={onPress}
        footer={{
          showRouter: hasService(SubscriptionType.FmsSubscription),
          showPhone: hasService(SubscriptionType.GsmSubscription),
          showTv: hasService(SubscriptionType.KrtvSubscription),
          showBastionix: hasService(SubscriptionType.SecSubscription),
        }}
      />
    </Card>
  );
}

/**
 * Comes after cardStyle and so overrides it. With the height left automatic, flexGrow can fill the
 * row that the list stretches to the highest card; 184 is the least height.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, height: 'auto', minHeight: 184, marginTop: 5, marginBottom: 9 },
});
