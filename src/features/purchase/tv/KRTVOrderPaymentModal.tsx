/*
 * Takes the payment for a TV order inside a modal. The cart prop is not a modal parameter, which
 * is why the component is exported through forCart('tv'). The order request is built from that
 * cart and the billing account number, and OrderPayment is given the order, the recap prices and
 * the texts. When it reports an order, the success modal opens and the app goes home.
 */
import { useEffect } from 'react';

import { TealiumHelper } from '@/core/analytics/tealiumHelper';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal, type ModalBodyProps } from '@/core/modals/useModal';
import { useSavedCard } from '@/features/payments';
import { forCart } from '../checkout/forCart';
import { OrderPayment } from '../checkout/OrderPayment';
import { useOrderRequest } from '../checkout/useOrderRequest';
import { goHome } from '@/core/navigation/goHome';
import type { PurchaseCart } from '../shell/usePurchaseCart';

const config = {
  success: {
    title: 'krtv_purchase_order_recap_success_order_completion_title',
    text: 'krtv_purchase_order_recap_success_order_completion_description',
  },
  failure: {
    title: 'krtv_purchase_order_recap_failure_order_completion_title',
    text: 'krtv_purchase_order_recap_failure_order_completion_description',
    primaryBtnTitle: 'krtv_purchase_order_recap_failure_order_completion_btn_content',
  },
};

function KRTVOrderPaymentModal({
  openModalParams: { baNumber },
  closeModal,
  setTitle,
  cart,
}: ModalBodyProps<ModalEnum.KRTV_ORDER_PAYMENT> & { cart: PurchaseCart }) {
  const success = useModal(ModalEnum.SUCCESS_MODAL);
  const order = useOrderRequest('tv', cart, baNumber);
  const { isFetching, isError } = useSavedCard(order.baNumber);
  // Blank while the saved card is being fetched or when that fetch fails, so the card details
  // heading appears only once the query has settled without an error.
  const title = isFetching || isError ? '' : 'card_details_modal_title';

  useEffect(() => setTitle(title), [setTitle, title]);

  // The empty dependency list sends this view once per mount, not again when the card query or the
  // title changes.
  useEffect(() => {
    TealiumHelper.trackView('Subscription:Payment card details', {
      eventName: 'journey_start',
      journeyName: 'Payment card details',
      journeyType: 'Transaction',
    });
  }, []);

  // Handed to OrderPayment as onOrdered. The success modal has its own handle, so its button
  // closes that modal, while closeModal belongs to the payment modal.
  function succeed() {
    success.openModal({
      iconName: 'icTickSuccessHifi',
      header: config.success.title,
      description: config.success.text,
      buttonTitle: 'krtv_purchase_order_recap_success_order_completion_btn_content',
      onButtonPress: success.closeModal,
    });
    goHome();
  }

  return (
    <OrderPayment
      order={order}
      prices={cart.recap}
      config={config}
      onClose={closeModal}
      onOrdered={succeed}
    />
  );
}

/** The checkout of a TV. */
export default forCart('tv', KRTVOrderPaymentModal);
