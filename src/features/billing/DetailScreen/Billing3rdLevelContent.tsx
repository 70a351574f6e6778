/*
 * Fills the details screen below its header: a notice while the bill is still being prepared,
 * otherwise the payment panel followed by the service cards. The transferred amount is worked out
 * once from the summary lines and the bill, then feeds both the readiness check and the payment
 * info.
 */
import { View, type ViewStyle } from 'react-native';

import { selectUserAssetById } from '@/core/session/assetSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { Metrics, useTheme, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { getBillingStateProps, BillingCardState } from '@/graphql/model/billState/billingCardState';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { BillingSectionHeader } from '../BillingSectionHeader';
import { getServiceCards, getTransferredAmount } from '../model/billingItems';
import { getPaymentInfo } from '../model/paymentInfo';
import { BillDetailPaymentInfo } from './BillDetailPaymentInfo';
import { ServiceBillingCard } from './ServiceBillingCard';
import type { DetailSources } from './useGet3rdLevelDetails';

function PreparingNotice() {
  const { icClockHi } = useThemeImages();
  const color = useTheme().colors.progressBar.unlimited;
  return (
    <View style={notice} testID="billPreparing">
      <Icon name={icClockHi} size={68} />
      <KRGText i18nKey="billing_payment_state_preparing" billingBigger bold color={color} />
      <KRGText i18nKey="billing_third_level_preparing_subtitle" h5 textAlign="center" />
    </View>
  );
}

export function Billing3rdLevelContent({
  payerId,
  ...sources
}: DetailSources & { payerId: string }) {
  const { isCurrentBill, payer, bill, lines } = sources;
  // Used for the first card only; the later ones are given undefined and get the default icon.
  const assetType = useAppSelector(selectUserAssetById(payerId))?.assetType;
  const transferred = getTransferredAmount(lines, bill);
  // A bill that was not found or has no state counts as not issued, so the notice covers it as
  // well. The running period has no bill and is let past this check by isCurrentBill.
  const isIssued =
    bill?.state &&
    getBillingStateProps(bill.state, transferred).state !== BillingCardState.PREPARING;
  if (!isCurrentBill && !isIssued) return <PreparingNotice />;

  const paymentInfo = getPaymentInfo(isCurrentBill, payer, bill, transferred);
  const cards = getServiceCards({ ...sources, payer: payer ?? { id: payerId, name: null } });
  return (
    <>
      {paymentInfo && <BillDetailPaymentInfo {...paymentInfo} billingAccountId={payerId} />}
      <BillingSectionHeader title="billing_third_layer_other_services" />
      {cards.map((card, index) => (
        <ServiceBillingCard key={index} {...card} iconType={index === 0 ? assetType : undefined} />
      ))}
    </>
  );
}

const notice: ViewStyle = {
  alignItems: 'center',
  gap: Metrics.QMA12.verticalMargin,
  marginTop: 100,
  marginBottom: 54,
  marginHorizontal: Metrics.doubleSection,
};
