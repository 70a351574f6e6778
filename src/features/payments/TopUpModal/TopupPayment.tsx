/*
 * Turns the chosen number and amount into a prepaid recharge request and leaves its course to
 * PaymentGatewayView, which starts it when shown. The main work is to find the product in whose
 * name the payment is made, since the number may belong to someone else.
 */
import { formatPhoneNumberForContactUpdate } from '@/core/format/phoneNumber';
import { selectProductAssets } from '@/core/session/assetSelectors';
import { selectAssetsOf, selectLine } from '@/core/session/line';
import { useAppSelector } from '@/core/store/hooks';
import { PaymentGatewayTypes } from '@/graphql/model/payments';
import { invalidateProductsExtended } from '@/graphql/products/productsExtended';
import { invalidatePayGoCredit } from '@/graphql/usage/payGoCredit';
import { invalidateSubscriberUsageConsumption } from '@/graphql/usage/usageConsumption';
import { PaymentGatewayView, type PaymentGatewayConfig } from '../gateway/PaymentGatewayView';
import { usePaymentGateway } from '../gateway/usePaymentGateway';

interface TopupPaymentProps {
  topupNumber: string;
  topupValue: string;
  redirectBack: () => void;
}

/**
 * The failure has a title for its primary button, which is what makes the gateway view offer
 * another attempt there.
 */
const config: PaymentGatewayConfig = {
  success: { title: 'topup_recharge_success_title', text: 'topup_recharge_success_body' },
  failure: {
    title: 'topup_recharge_error_title',
    text: 'topup_recharge_error_body',
    primaryBtnTitle: 'button_try_again',
  },
};

/**
 * Marks the three queries that depend on the credit as stale. None of them is awaited, so the
 * caller isn't held up.
 */
function invalidateCredit(serviceNumber: string) {
  void invalidateProductsExtended(serviceNumber);
  void invalidatePayGoCredit(serviceNumber);
  void invalidateSubscriberUsageConsumption(serviceNumber);
}

export function TopupPayment({ topupNumber, topupValue, redirectBack }: TopupPaymentProps) {
  const products = useAppSelector(selectProductAssets);
  const chosen = useAppSelector((state) => selectAssetsOf(state));
  // However it was typed, the app knows a number of the customer's own in this form.
  const serviceNumber = formatPhoneNumberForContactUpdate(topupNumber);
  // The topped-up number itself pays if it is one of the customer's products; otherwise the first
  // product among the chosen assets does. If neither is found, the request carries empty strings.
  const payer =
    products.find(({ id }) => id === serviceNumber) ??
    products.find((product) => chosen.includes(product));
  const baNumber = useAppSelector((state) => (payer ? selectLine(state, payer.id).baNumber : ''));
  // The two baNumber fields differ: the first comes from the payer's line, the second is the
  // payer's id. Likewise the intent has the normalised number, while subscriber keeps it as typed.
  const request = usePaymentGateway(
    { kind: 'topUp', baNumber, serviceNumber },
    {
      type: PaymentGatewayTypes.PREPAID_RECHARGE,
      baNumber: payer?.id ?? '',
      subscriber: topupNumber,
      price: topupValue,
    },
    () => invalidateCredit(serviceNumber),
  );
  return <PaymentGatewayView config={config} request={request} onClose={redirectBack} />;
}
