/*
 * Draws the view that belongs to the given card state: loader, failure, missing card, saved card
 * or payment gateway. The state is owned by the parent, which hears of the user's choices through
 * the callbacks. To change a card, a registration payment is made that carries the id of the
 * payment instruction, so the gateway waits for that instruction.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CHANGE_VERIFICATION_PAYMENT_DETAILS_VALUE } from '@/core/config/domainConstants';
import { Metrics } from '@/core/theme';
import { ModalPrimaryButton, ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';
import { PaymentGatewayTypes } from '@/graphql/model/payments';
import { usePaymentInstruction } from '@/graphql/payments/paymentInstruction';
import { ModalLoader } from '../gateway/ModalLoader';
import { PaymentGatewayView, type PaymentGatewayConfig } from '../gateway/PaymentGatewayView';
import { usePaymentGateway } from '../gateway/usePaymentGateway';
import type { BankCardData } from '../savedCard/bankCard';
import { NoCardExist } from '../savedCard/NoCardExist';
import { PaymentCard } from '../savedCard/PaymentCard';
import { CARD_VIEW_STATES } from './cardViewStates';

interface CardDetailsContentProps {
  cardViewState: CARD_VIEW_STATES;
  onChangeCard: () => void;
  billingAccountId: string;
  serviceNumber?: string;
  /**
   * Read only in the ACTIVE_CARD state.
   */
  paymentCardData?: BankCardData;
  refetchOnTryAgain: () => void;
  closeModal: () => void;
  /** Stands between the card and the buttons. */
  children?: ReactNode;
}

/**
 * Kept outside the component, so the gateway view gets the same object on each render.
 */
const config: PaymentGatewayConfig = {
  success: {
    title: 'change_card_details_success_title',
    text: 'change_card_details_success_message',
  },
  failure: {
    title: 'something_went_wrong',
    text: 'change_card_details_fail_message',
    primaryBtnTitle: 'button_try_again',
  },
};

/**
 * Exported because the modal also needs it while the paying account is still unknown.
 */
export const CardFailure = ({ onRetry }: { onRetry: () => void }) => (
  <ResultCard
    type="failure"
    title="error_general_title"
    text="card_details_modal_error_description"
    primaryBtnTitle="button_try_again"
    onPressPrimaryBtn={onRetry}
  />
);

export function CardDetailsContent({
  cardViewState,
  onChangeCard,
  billingAccountId,
  serviceNumber,
  paymentCardData,
  refetchOnTryAgain,
  closeModal,
  children,
}: CardDetailsContentProps) {
  // Both hooks stand before the switch, since React needs the same hooks in the same order on each
  // render. The instruction is therefore requested for the other states too, not just for the
  // gateway.
  const instruction = usePaymentInstruction(billingAccountId, serviceNumber);
  // The billing account stands for the payer and the subscriber alike. The instruction id comes
  // from the query above, so the request is handed on only once the checks in the PAYMENT_GATEWAY
  // case have passed.
  const request = usePaymentGateway(
    { kind: 'card', baNumber: billingAccountId },
    {
      type: PaymentGatewayTypes.REGISTRATION_RESERVE_PAYMENT,
      baNumber: billingAccountId,
      subscriber: billingAccountId,
      price: String(CHANGE_VERIFICATION_PAYMENT_DETAILS_VALUE),
      paymentInstrId: instruction.paymentInstructionsID,
    },
  );

  // Each case returns, so none falls through to the next. A new state needs a case of its own, or
  // no view is returned for it.
  switch (cardViewState) {
    case CARD_VIEW_STATES.LOADING:
      return <ModalLoader />;
    case CARD_VIEW_STATES.ERROR:
      return <CardFailure onRetry={refetchOnTryAgain} />;
    case CARD_VIEW_STATES.NO_CARD:
      return <NoCardExist onButtonPress={onChangeCard} />;
    case CARD_VIEW_STATES.PAYMENT_GATEWAY:
      // The payment names the instruction whose card it replaces.
      if (instruction.isLoading) return <ModalLoader />;
      // True only when the first load failed. A later failed refetch keeps the earlier data and
      // does not take the gateway off the screen.
      if (instruction.isLoadingError)
        return <CardFailure onRetry={() => void instruction.refetch()} />;
      return <PaymentGatewayView config={config} request={request} onClose={closeModal} />;
    case CARD_VIEW_STATES.ACTIVE_CARD:
      return (
        <View style={styles.card}>
          <PaymentCard paymentCardData={paymentCardData} />
          {children}
          <ModalSecondaryButton
            title="card_details_modal_change_card_button_title"
            onPress={onChangeCard}
            testKey="Payment_Modal_Change_Card_Button"
          />
          <ModalPrimaryButton
            title="card_details_modal_cancel_title"
            onPress={closeModal}
            style={styles.next}
            testKey="Payment_Modal_Cancel_Button"
          />
        </View>
      );
  }
}

const styles = StyleSheet.create({
  card: { marginTop: Metrics.section },
  next: { marginTop: Metrics.baseMargin },
});
