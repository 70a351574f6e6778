import { useState } from 'react';

import { crowns } from '@/core/format/crowns';
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';
import {
  ModalLoader,
  PaymentGatewayView,
  SavedCardPaymentView,
  useSavedCard,
  type PaymentGatewayConfig,
} from '@/features/payments';
import { Translator } from '@/packages/foundation/services/translator';
import { describeLaterPrice, type Prices } from '../recap/priceTexts';
import type { Order } from './useOrderRequest';

interface OrderPaymentProps {
  order: Order;
  prices: Prices;
  config: PaymentGatewayConfig;
  onClose: () => void;
  /** The order stands and is paid; `atGateway` tells that this view is showing its success. */
  onOrdered: (atGateway: boolean) => void;
}

const savedCardFailure = {
  title: 'krtv_purchase_order_recap_failure_order_completion_title',
  text: 'krtv_purchase_order_recap_failure_order_completion_description',
  secondaryBtnTitle: 'card_details_modal_change_card_button_title',
};

/** From a cart to a paid order: with the saved card, or on the gateway's page. */
export function OrderPayment({ order, prices, config, onClose, onOrdered }: OrderPaymentProps) {
  // The order goes to the card that is saved now, whichever was read earlier.
  const saved = useSavedCard(order.baNumber, { refetchOnMount: 'always' });
  // Once chosen, it stays: the card that is paid with becomes the saved one.
  const [card, setCard] = useState<'saved' | 'another' | 'first'>();
  if (!card && saved.isSuccess && !saved.isFetching && !saved.card) {
    // A card that the app cannot show must not be charged unseen.
    setCard(saved.data?.bankCard?.length ? 'another' : 'first');
  }

  if (card) {
    const failure = { ...config.failure, ...(card === 'saved' && savedCardFailure) };
    return (
      <PaymentGatewayView
        key={card}
        config={{ ...config, failure }}
        request={order.request(card === 'another')}
        isUnasked={!saved.card}
        onClose={onClose}
        onBack={() => setCard('another')}
        onSuccess={onOrdered}
      />
    );
  }
  if (saved.isFetching) return <ModalLoader />;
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
  return (
    <SavedCardPaymentView
      cardDataNormalized={saved.card}
      description={`${Translator.translate('krtv_purchase_order_recap_price_payment_content')} ${describeLaterPrice(prices)}`}
      formattedChosenProductPrice={crowns(prices.chosenProductPrice)}
      changeCardViewToPaymentGateway={() => setCard('another')}
      createProductOrder={() => setCard('saved')}
    />
  );
}
