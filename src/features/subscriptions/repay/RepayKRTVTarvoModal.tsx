/*
 * Collects a missed monthly TV payment, either from the saved card or through the payment gateway.
 * The repayment reading gives the price, the instruction and whether payment was made before,
 * while the saved card reading decides which way is shown. With a card, the customer confirms it
 * and the charge runs as a transaction that OrderSteps follows to success or failure. Without one,
 * or when another card is asked for, the view switches to the gateway and stays there until the
 * dialog closes.
 */
import { useState } from 'react';

import { formatCrowns } from '@/core/format/crowns';
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { LineLabel } from '@/core/ui/LineLabel/LineLabel';
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';
import { SavedCardPaymentView, useSavedCard, useTransaction } from '@/features/payments';
import { mergeStates } from '@/graphql/client/mergeStates';
import { useKRTVTarvo } from '@/graphql/model/tvSubscription/useKRTVTarvo';
import { usePatchPaymentInstruction } from '@/graphql/payments/patchPaymentInstruction';
import { OrderSteps } from '../orders/OrderSteps';
import { AlreadyRepaid, GatewayRepayment } from './GatewayRepayment';
import { useRepayment } from './useRepayment';

type Props = ModalBodyProps<ModalEnum.REPAY_KRTV_TARVO>;

function Repayment({ openModalParams: { billingAccountId, serviceNumber }, closeModal }: Props) {
  const repayment = useRepayment(billingAccountId, serviceNumber);
  const saved = useSavedCard(billingAccountId);
  // Used only for the product name in the success text. When no product has this number the name
  // is undefined, and success shows AlreadyRepaid in its place.
  const record = useKRTVTarvo().products.find((tv) => tv.serviceNumber === serviceNumber);
  const patch = usePatchPaymentInstruction();
  const transaction = useTransaction();
  const data = mergeStates(repayment, saved);

  // Serves both the first press and the retry, so each attempt begins a transaction with the
  // intent of the current render.
  const charge = () =>
    transaction.begin({
      intent: repayment.intent,
      refresh: repayment.refresh,
      isAsShown: 'always',
      async send() {
        // Awaited so that 'done' is returned only after the patch has resolved.
        await patch.mutateAsync({ paymentInstrId: repayment.instructionId });
        return { stage: 'done' };
      },
    });

  // The payment page saves its card, and that must not lead back to the question.
  const [isOnGateway, setIsOnGateway] = useState(false);
  // A null, absent or empty card list all count as no card, but only once both readings have
  // settled without error. The idle check keeps a list that changes during a charge from replacing
  // the running payment.
  const hasNoCard =
    transaction.stage === 'idle' &&
    !data.isLoading &&
    !data.isError &&
    !saved.data?.bankCard?.length;
  // Sets state during render, which React allows for a component's own state. The isOnGateway
  // check is what ends the repetition, since the next render finds it true.
  if (hasNoCard && !isOnGateway) setIsOnGateway(true);

  if (repayment.wasPaidBefore) return <AlreadyRepaid />;
  if (isOnGateway) {
    const isUnasked = !saved.data?.bankCard?.length;
    return <GatewayRepayment repayment={repayment} isUnasked={isUnasked} onClose={closeModal} />;
  }

  const title = 'error_general_title';
  const subscription = record?.productInfo.productName;
  return (
    <OrderSteps
      data={data}
      order={{ transaction, isError: transaction.stage === 'failed' }}
      onTryAgain={charge}
      onClose={closeModal}
      success={
        subscription ? (
          <ResultCard
            type="success"
            title="subscription_repay_modal_renewed_title"
            text="subscription_KRTV_repay_modal_renewed_success_msg_body"
            descriptionTranslateOption={{ subscription }}
          />
        ) : (
          <AlreadyRepaid />
        )
      }
      failure={{ title, description: 'general_error_message' }}
      dataFailure={
        saved.isError ? { title, description: 'card_details_modal_error_description' } : undefined
      }
    >
      <SavedCardPaymentView
        cardDataNormalized={saved.card}
        formattedChosenProductPrice={formatCrowns(Number(repayment.price))}
        period="krtv_order_recap_price_monthly"
        changeCardViewToPaymentGateway={() => setIsOnGateway(true)}
        createProductOrder={charge}
      />
    </OrderSteps>
  );
}

/** Makes up for a failed payment with the saved card, or with another one. */
export default function RepayKRTVTarvoModal(modal: Props) {
  return (
    <>
      <LineLabel serviceNumber={modal.openModalParams.serviceNumber} textAlign="center" />
      <Repayment {...modal} />
    </>
  );
}
