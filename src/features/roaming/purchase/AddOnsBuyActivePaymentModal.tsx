/*
 * Takes the payment for a roaming pack. The outer component first reads the saved cards for the
 * billing account, then mounts the payment, which either asks whether to use the saved card or
 * goes straight to the payment page. The choice is held as a road: none while the question is
 * open, then the saved card or the page. The order itself is sent through the request given to
 * PaymentGatewayView, and success hands over to finishPurchase.
 */
import { useState } from 'react';

import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalParams } from '@/core/modals/modalParams';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { LineLabel } from '@/core/ui/LineLabel/LineLabel';
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';
import {
  constructPaymentGatewayConfig,
  ModalLoader,
  PaymentGatewayView,
  SavedCardPaymentView,
  readOrderReply,
  useSavedCard,
  type BankCardData,
  type Request,
} from '@/features/payments';
import { useCreateProductOrderAddOns } from '@/graphql/orders/addOnOrder';
import type { RoamingOffer } from '../PickedCountryScreen/roamingOffers';
import { useCurrentOffer } from '../PickedCountryScreen/usePickedCountry';
import { formatTotal, totalOf } from './pieces';
import { finishPurchase, type Line } from './finishPurchase';

type Name = ModalEnum.ADDONS_BUY_ACTIVE_PAYMENT;

/**
 * The day pass has a message of its own; other packs share one that takes the pack's name.
 */
const successOf = ({ name, isDASPackage }: RoamingOffer) => ({
  title: 'subscription_repay_modal_renewed_title',
  text: isDASPackage
    ? 'addOns_buy_day_pass_success'
    : 'subscription_KRTV_repay_modal_renewed_success_msg_body',
  descriptionTranslateOption: { subscription: name },
});

/**
 * The line is narrowed to the two numbers that the order and finishPurchase need.
 */
interface PaymentProps extends Omit<ModalParams<Name>, 'line'> {
  line: Line;
  /**
   * Missing while hasStoredCard is true if there is a stored card that cannot be shown.
   */
  card?: BankCardData;
  /** Also true for a card that the app cannot show, and that must not be charged unseen. */
  hasStoredCard: boolean;
  modal: Pick<ModalBodyProps<Name>, 'closeModal' | 'setOnCloseHandler'>;
}

function Payment({
  addOnsProduct,
  countryCode,
  rootId,
  pieces,
  line,
  modal,
  ...stored
}: PaymentProps) {
  // The payment page saves its card, which must not bring the question back.
  const [{ card, hasStoredCard }] = useState(stored);
  // Without a card to show there is nothing to ask, so the page opens at once. Undefined therefore
  // occurs only with a card, which the question below relies on.
  const [road, setRoad] = useState<'savedCard' | 'page' | undefined>(card ? undefined : 'page');
  // Takes the offer as it is now, or the one the modal was opened with if there is no current one,
  // so that a payment under way keeps its offer.
  const { offer = addOnsProduct, hasPrice } = useCurrentOffer(addOnsProduct, countryCode, line);
  const order = useCreateProductOrderAddOns();

  if (road) {
    // A customer who has a stored card and still pays on the page replaces that card. This holds
    // also for a card that could not be shown.
    const isReplacement = road === 'page' && hasStoredCard;
    // Total for all pieces: a price of 33.3 and 3 pieces give 99.9, and without pieces it is the
    // price of one.
    const amount = totalOf(offer, pieces);
    const request: Request = {
      intent: {
        kind: 'pack',
        ...line,
        offeringId: offer.id,
        name: offer.name,
        amount,
        terms: road,
        isReported: true,
      },
      // Compares the price of one piece, not the total, since the offer carries the former.
      isAsShown: () => hasPrice(offer.id, offer.price.value),
      // Without pieces, noOfInstances stays undefined. The reply goes through readOrderReply, so
      // the payment view gets its reading and not the raw answer.
      send: () =>
        order
          .mutateAsync({
            ...line,
            level1ProductInstanceID: rootId,
            newProductOfferingId: offer.id,
            noOfInstances: pieces?.toString(),
            isReplacement,
          })
          .then(readOrderReply),
    };
    // A copy with the total in place of the piece price, so that the success is tracked with the
    // amount of the order.
    const price = { ...offer.price, value: amount };
    const { onTrackSuccessView } = constructPaymentGatewayConfig(price, offer.name).success;
    return (
      <PaymentGatewayView
        config={{
          success: { ...successOf(offer), onTrackSuccessView },
          failure: {
            title: 'error_general_title',
            text: 'general_error_message',
            primaryBtnTitle: road === 'page' ? 'button_try_again' : undefined,
          },
        }}
        request={request}
        isUnasked={!card}
        onSuccess={() => finishPurchase(line, modal)}
        onReview={card && (() => setRoad(undefined))}
        onClose={modal.closeModal}
      />
    );
  }
  return (
    <SavedCardPaymentView
      cardDataNormalized={card}
      formattedChosenProductPrice={formatTotal(offer, pieces)}
      description="addOns_buy_active_price_payment_content"
      period=""
      changeCardViewToPaymentGateway={() => setRoad('page')}
      createProductOrder={() => setRoad('savedCard')}
    />
  );
}

export default function AddOnsBuyActivePaymentModal({
  openModalParams,
  ...modal
}: ModalBodyProps<Name>) {
  const { baNumber, serviceNumber } = openModalParams.line;
  const saved = useSavedCard(baNumber);
  const { isFetching, isError, refetch } = saved;

  // Once a payment is on screen, nothing that is read anew may take it away.
  const [hasBegun, setHasBegun] = useState(false);
  if (!hasBegun) {
    // Fetching is tested before the error, so a retry brings the loader back in place of the
    // failure card.
    if (isFetching) return <ModalLoader />;
    // Missing data stops the payment even without an error, since it is then unknown whether a
    // card is stored. Only a real error gets a handler for the retry.
    if (isError || !saved.data) {
      return (
        <ResultCard
          type="failure"
          title="error_general_title"
          text="card_details_modal_error_description"
          primaryBtnTitle="button_try_again"
          onPressPrimaryBtn={isError ? () => void refetch() : undefined}
        />
      );
    }
    // Set during render, which makes React render again at once with the flag on. From then on the
    // checks above are skipped, and a later refetch cannot unmount the payment.
    setHasBegun(true);
  }
  return (
    <>
      <LineLabel serviceNumber={serviceNumber} textAlign="center" />
      <Payment
        {...openModalParams}
        line={{ baNumber, serviceNumber }}
        card={saved.card}
        hasStoredCard={Boolean(saved.data?.bankCard?.length)}
        modal={modal}
      />
    </>
  );
}
