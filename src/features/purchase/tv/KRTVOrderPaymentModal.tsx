import { useEffect, useState } from 'react';

import { TealiumHelper } from '@/core/analytics/tealiumHelper';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal, type ModalBodyProps } from '@/core/modals/useModal';
import { useSavedCard } from '@/features/payments';
import { OrderPayment } from '../checkout/OrderPayment';
import { useOrder } from '../checkout/useOrder';
import { goHome } from '@/core/navigation/goHome';
import { usePurchaseCart } from '../shell/usePurchaseCart';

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

/** The checkout of a TV. */
export default function KRTVOrderPaymentModal({
  openModalParams: { baNumber },
  closeModal,
  setTitle,
}: ModalBodyProps<ModalEnum.KRTV_ORDER_PAYMENT>) {
  const success = useModal(ModalEnum.SUCCESS_MODAL);
  // As it was when the modal opened: the order empties the purchase.
  const [cart] = useState(usePurchaseCart('tv'));
  const order = useOrder('tv', cart, baNumber);
  const { isFetching, isError } = useSavedCard(order.baNumber);
  const title = isFetching || isError ? '' : 'card_details_modal_title';

  useEffect(() => setTitle(title), [setTitle, title]);

  // Its order has gone through while another modal covered this one.
  useEffect(() => {
    if (!cart.id) closeModal();
  }, [cart.id, closeModal]);

  useEffect(() => {
    TealiumHelper.trackView('Subscription:Payment card details', {
      eventName: 'journey_start',
      journeyName: 'Payment card details',
      journeyType: 'Transaction',
    });
  }, []);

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

  if (!cart.id) return null;
  return (
    <OrderPayment
      order={order}
      price={cart.recap.chosenProductPrice}
      config={config}
      onClose={closeModal}
      onOrdered={succeed}
    />
  );
}
