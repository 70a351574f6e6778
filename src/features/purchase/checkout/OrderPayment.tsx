import { useState } from 'react';

import { crowns } from '@/core/format/crowns';
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';
import {
  ModalLoader,
  PaymentGatewayView,
  SavedCardPaymentView,
  useOrderPayment,
  useSavedCard,
  type PaymentGatewayConfig,
} from '@/features/payments';
import { useAttempt } from '../shell/useAttempt';
import type { Order } from './useOrder';

interface OrderPaymentProps {
  order: Order;
  price: number;
  config: PaymentGatewayConfig;
  onClose: () => void;
  /** The order stands and is paid; `atGateway` tells that this view is showing its success. */
  onOrdered: (atGateway: boolean) => void;
}

type GatewayProps = OrderPaymentProps & { isReplacement: boolean };

function Gateway({ order, config, onClose, onOrdered, isReplacement }: GatewayProps) {
  const payment = useOrderPayment(async () => {
    const due = await order.place(isReplacement);
    if (!due) onOrdered(false);
    return due;
  }, order.endActions);
  return (
    <PaymentGatewayView
      config={config}
      paymentProps={payment}
      onClose={onClose}
      onSuccess={() => onOrdered(true)}
    />
  );
}

/** From a cart to a paid order: with the saved card, or on the gateway's page. */
export function OrderPayment(props: OrderPaymentProps) {
  const { order, price, config, onOrdered } = props;
  // The order goes to the card that is saved now, whichever was read earlier.
  const saved = useSavedCard(order.baNumber, { refetchOnMount: 'always' });
  const attempt = useAttempt();
  // Once there, it stays: the card that is paid with becomes the saved one.
  const [gateway, setGateway] = useState<{ isReplacement: boolean }>();
  if (!gateway && saved.isSuccess && !saved.isFetching && !saved.card) {
    // A card that the app cannot show must not be charged unseen.
    setGateway({ isReplacement: Boolean(saved.data?.bankCard?.length) });
  }

  const payWithSavedCard = () =>
    attempt.run(async () => {
      if (await order.place()) setGateway({ isReplacement: false });
      else onOrdered(false);
    });

  if (gateway) return <Gateway {...props} {...gateway} />;
  if (saved.isFetching || attempt.isLoading) return <ModalLoader />;
  if (saved.isError) {
    return (
      <ResultCard
        type="failure"
        title="error_general_title"
        text="card_details_modal_error_description"
        primaryBtnTitle="button_try_again"
        onPressPrimaryBtn={() => void saved.refetch()}
      />
    );
  }
  if (attempt.isError) {
    return (
      <ResultCard
        type="failure"
        title="krtv_purchase_order_recap_failure_order_completion_title"
        text="krtv_purchase_order_recap_failure_order_completion_description"
        primaryBtnTitle={config.failure.primaryBtnTitle}
        onPressPrimaryBtn={attempt.refetch}
        secondaryBtnTitle="card_details_modal_change_card_button_title"
        onPressSecondaryBtn={() => setGateway({ isReplacement: true })}
      />
    );
  }
  return (
    <SavedCardPaymentView
      cardDataNormalized={saved.card}
      formattedChosenProductPrice={crowns(price)}
      changeCardViewToPaymentGateway={() => setGateway({ isReplacement: true })}
      createProductOrder={payWithSavedCard}
    />
  );
}
