/*
 * Takes a tariff cart through up to three views: an explanation, the payment by `OrderPayment`,
 * and a success card. `forCart` supplies the cart as it was when the modal opened, so the prices
 * and the name stay put after the order has emptied the purchase. When `OrderPayment` reports
 * success, `finishCheckout` arranges one way out for both the timer and the customer's own
 * closing.
 */
import { useState } from 'react';
import { View } from 'react-native';

import {
  DEFAULT_MONEY_UNIT,
  MODAL_ACTION_DELAY,
  SUCCESS_ACTION_DELAY,
} from '@/core/config/domainConstants';
import { crowns } from '@/core/format/crowns';
import { afterSeeing } from '@/core/hooks/useAppActive';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener, type ModalBodyProps } from '@/core/modals/useModal';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';
import { Images } from '@/core/theme';
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';
import { constructPaymentGatewayConfig } from '@/features/payments';
import { DeliveryMethodName } from '@/graphql/model/deliveryMethods';
import { describeLaterPrice } from '../recap/priceTexts';
import { Explanation } from '../shell/Explanation';
import { goHome } from '@/core/navigation/goHome';
import type { PurchaseCart } from '../shell/usePurchaseCart';
import { forCart } from './forCart';
import { OrderPayment } from './OrderPayment';
import { useOrderRequest } from './useOrderRequest';

function VerificationPaymentModal({
  openModalParams: { baNumber, isNewPurchase },
  closeModal,
  setOnCloseHandler,
  cart,
}: ModalBodyProps<ModalEnum.VERIFICATION_PAYMENT> & { cart: PurchaseCart }) {
  const { openModal } = useModalOpener();
  const { recap } = cart;
  const { chosenProductName: name, chosenProductPrice: price } = recap;
  const laterPrice = describeLaterPrice(recap);
  const isESim = recap.chosenDeliveryMethod === DeliveryMethodName.TAKEAWAY;
  const order = useOrderRequest('tariff', cart, baNumber, { isESim, isReported: true });
  // Only a new purchase of an eSIM goes straight to payment. `useCompletion` opens the modal
  // without `isNewPurchase`, so there the explanation comes first even for an eSIM.
  const [view, setView] = useState(isESim && isNewPurchase ? 'payment' : 'explanation');

  function finishCheckout(atGateway: boolean) {
    // At the gateway the view stays 'payment', since replacing it would take away the success
    // already on show there.
    if (!atGateway) setView('success');

    // The success stays on show for a while, unless the customer closes it sooner.
    const stopTimer = afterSeeing(leave, SUCCESS_ACTION_DELAY);
    const removeHandler = setOnCloseHandler(leave);
    function leave() {
      // Timer and handler are both undone before closing, so that whichever came first, this does
      // not run a second time.
      stopTimer();
      removeHandler();
      closeModal();
      // Asked anew, as the login may have ended while the success was on show; then the modal
      // closes and nothing else follows.
      if (!selectIsLoggedIn(store.getState())) return;
      goHome();
      if (isESim) setTimeout(() => openModal(ModalEnum.ESIM_ACTIVATION), MODAL_ACTION_DELAY);
    }
  }

  // The amount gets non-breaking spaces, which keep it from being split over two lines of the
  // text.
  if (view === 'explanation') {
    return (
      <Explanation
        picture={Images.icPaymentHi}
        title="one_czk_confirmation_modal_content_title"
        texts={[
          'one_czk_confirmation_modal_first_content',
          'one_czk_confirmation_modal_second_content',
          ...(laterPrice ? [laterPrice] : []),
        ]}
        translateOption={{ amount: crowns(price).replaceAll(' ', '\u00a0') }}
        buttonTitle="one_czk_confirmation_modal_btn"
        onPress={() => setView('payment')}
        testIDs={{ button: 'one_czk_confirmation_modal_btn' }}
      />
    );
  }
  return (
    <View aria-live="polite">
      {view === 'success' ? (
        <ResultCard
          type="success"
          title="subscription_repay_modal_renewed_title"
          text="subscription_KRTV_repay_modal_renewed_success_msg_body"
          descriptionTranslateOption={{ subscription: name }}
        />
      ) : (
        <OrderPayment
          order={order}
          prices={recap}
          config={constructPaymentGatewayConfig({ value: price, unit: DEFAULT_MONEY_UNIT }, name)}
          onClose={closeModal}
          onOrdered={finishCheckout}
        />
      )}
    </View>
  );
}

/** The checkout of a tariff. */
export default forCart('tariff', VerificationPaymentModal);
