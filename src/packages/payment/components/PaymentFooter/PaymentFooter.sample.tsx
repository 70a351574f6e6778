/*
 * Samples of the payment footer and the payment animations. The first plays the host's part: it
 * takes cards and the choice from a sample wallet and keeps the open state of the list, because
 * the footer holds neither.
 */
import { useState } from 'react';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import type { Sample } from '@/packages/foundation/sample';
import { useWallet } from '../../sampleHost';
import { PaymentLottie } from '../PaymentLottie/PaymentLottie';
import { PaymentFooter } from './PaymentFooter';

/**
 * Starts with the list closed, so the wide card and its edit button show first.
 */
export const WithCards: Sample = ({ report }) => {
  const { paymentCards, defaultPayment, choose } = useWallet();
  const [isOpen, setOpen] = useState(false);
  return (
    <PaymentFooter
      isPaymentMethod
      paymentCards={paymentCards}
      defaultPayment={defaultPayment}
      isCardListOpend={isOpen}
      onOpenCardList={() => setOpen(true)}
      onSelectDefaultCard={({ id }) => {
        // The choice goes to the wallet and the list closes, which brings back the wide card with
        // the new choice.
        choose(id);
        setOpen(false);
      }}
      onAddCard={report('onAddCard')}
      renderExtraCard={() => (
        <KRButton type="quaternary" title="Bank transfer" onPress={report('onPress')} />
      )}
      description="The card is charged every month."
      btnSuccessTitle="payment_quick_action_confirm_button_text"
      onSuccessBtnPress={report('onSuccessBtnPress')}
      hasMoreBtns
      btnRejectTitle="payment_quick_action_reject_button_text"
      onRejectBtnPress={report('onRejectBtnPress')}
    />
  );
};
WithCards.fillsScreen = true;

/**
 * Mounts three variants of the animation together for comparison.
 */
export const Animations: Sample = () => (
  <>
    <PaymentLottie isPaymentRequest />
    <PaymentLottie type="tick" />
    <PaymentLottie type="reward" isReward />
  </>
);
