import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { PaymentGatewayView, type PaymentGatewayConfig } from '../gateway/PaymentGatewayView';
import { useCardPayment } from '../gateway/useCardPayment';

const config: PaymentGatewayConfig = {
  success: {
    title: 'card_payment_resumed_success_title',
    text: 'card_payment_resumed_success_text',
    primaryBtnTitle: 'card_payment_done',
  },
  failure: { title: 'card_payment_unsettled_title', text: 'card_payment_unsettled_text' },
};

const hint = { marginVertical: Metrics.baseMargin };

/** Takes up a payment where a restart, or the closing of its modal, has left it. */
export default function UnfinishedPaymentModal({
  openModalParams,
  closeModal,
}: ModalBodyProps<ModalEnum.UNFINISHED_PAYMENT>) {
  const { id, url, result, afterResume } = openModalParams ?? {};
  const payment = useCardPayment({ given: { id, href: url }, afterResume, isResumed: true });
  return (
    <>
      {payment.isOnPayment && !result && (
        <KRGText i18nKey="card_payment_resumed_hint" regular style={hint} />
      )}
      <PaymentGatewayView
        config={config}
        paymentProps={{ ...payment, onEstablishPayment: undefined }}
        earlierResult={result}
        onClose={closeModal}
      />
    </>
  );
}
