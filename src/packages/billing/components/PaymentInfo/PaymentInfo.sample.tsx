/*
 * Shows PaymentInfo in four states: a bill to be paid by hand, one that is paid automatically,
 * loading, and failed with a way to try again.
 */
import type { Sample } from '@/packages/foundation/sample';
import { PaymentInfo } from './PaymentInfo';

/**
 * Shared by the first two samples; value and price state the same amount and have to be changed
 * together.
 */
const bill = {
  value: 1248,
  price: '1 248 Kč',
  billStatusLabel: 'billing_payment_info_state',
  codeLabel: 'billing_payment_info_variable_symbol',
  codeValue: '770020207',
  billNumberLabel: 'billing_current_bill_payer_number',
  billNumberValue: '2000202',
};

export const ToPay: Sample = ({ report }) => (
  <PaymentInfo
    {...bill}
    status="new"
    paymentMethodLabel="billing_payment_method"
    onPaymentPress={report('onPaymentPress')}
    withTertiaryButton
    tertiaryButtonTitle="billing_payment_info_download_button"
    onTertiaryButtonPress={report('onTertiaryButtonPress')}
  />
);

export const PaidAutomatically: Sample = () => (
  <PaymentInfo
    {...bill}
    status="validated"
    remainingDays={5}
    withAutoBillStatus
    isCurrentBill
    isAutoBillActivated
    fullAutoPaymentDate={['21.', '4.']}
    paymentDatePlaceholder={['21', '.', '4.']}
  />
);

/**
 * Loading and failed get no bill at all, so PaymentInfo must manage without its data there.
 */
export const Loading: Sample = () => <PaymentInfo isLoading />;

export const Failed: Sample = ({ report }) => (
  <PaymentInfo isError onTryAgainPress={report('onTryAgainPress')} />
);
