/*
 * Loads a stored card, shows it in the form and sends saving and deleting through
 * `useCardRequests`. The card stays undefined until the load settles, and that alone marks the
 * page as loading. Deleting goes from the form to the `DeleteCard` question and from there to
 * `remove`. A failed save or deletion ends in `PaymentError`, fed by `errorSheet`.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import {
  withAsyncAction,
  type AsyncActionProps,
} from '@/packages/framework/asyncAction/withAsyncAction';
import type { CardValues } from '../PaymentCardForm/cardFormValidation';
import { cardFormatters, formatCardData } from '../PaymentCardForm/formatters';
import { PaymentCardForm } from '../PaymentCardForm/PaymentCardForm';
import type { CardPageProps } from './AddPayment';
import { CardFrame, CardPage } from './CardPage';
import { ScanCard } from './ScanCard';
import { useCardRequests } from './useCardRequests';
import { DeleteCard, PaymentError } from './warningSheets';

export interface EditPaymentProps extends Omit<CardPageProps, 'cardData'> {
  /** Called once. If it fails, the form starts empty. */
  getCardData?: () => CardValues | undefined | Promise<CardValues | undefined>;
  onPressDeleteCard?: () => unknown;
  /** Told when the card has been saved or deleted. */
  onEditPaymentSuccess?: () => void;
}

function useStoredCard(getCardData: EditPaymentProps['getCardData']) {
  const [card, setCard] = useState<CardValues>();
  // The effect event reads the current `getCardData` without making it a dependency, so a new
  // function on a later render starts no second load. Being async, it also turns a synchronous
  // throw into a rejection.
  const load = useEffectEvent(async () => formatCardData(await getCardData?.(), cardFormatters));
  useEffect(() => {
    // An empty object is still truthy, so a failed load ends the loading state too.
    load().then(setCard, () => setCard({}));
  }, []);
  return card;
}

function EditPaymentView({ hideScanCard = true, ...props }: EditPaymentProps & AsyncActionProps) {
  const card = useStoredCard(props.getCardData);
  const [isAsking, setAsking] = useState(false);
  // A save and a deletion report success through the same callback.
  const { save, remove, errorSheet } = useCardRequests({
    ...props,
    onSuccess: props.onEditPaymentSuccess,
  });

  // Order matters around the spread in the form: a host may override what stands before it, but
  // not what follows. `save` has to come after, or the form would call the host's
  // `onPressSaveCard` directly and bypass the error handling.
  return (
    <>
      <CardPage withTray={props.withTray} isLoading={!card}>
        {!hideScanCard && (
          <ScanCard
            scanCardDescription="payment_edit_scan_card_description"
            {...props}
            isLoading={!card}
          />
        )}
        <CardFrame>
          <PaymentCardForm
            withHandleKeyboardOpen={false}
            {...props}
            hideSaveCardForLater
            isEditMood
            isCardDataLoading={!card}
            cardData={card}
            savingError={errorSheet.error}
            onPressSaveCard={save}
            setModalIsVisible={() => setAsking(true)}
          />
        </CardFrame>
      </CardPage>
      <DeleteCard
        isVisible={isAsking}
        closeModal={() => setAsking(false)}
        title={card?.nameOnCard}
        images={props.images}
        onPressDeleteCard={() => {
          // The question closes first, and `remove` then waits for it to leave before it calls the
          // host.
          setAsking(false);
          remove();
        }}
      />
      <PaymentError
        {...errorSheet}
        onPressErrorAction={props.onPressErrorAction}
        images={props.images}
      />
    </>
  );
}

/** The page that changes or deletes a stored card. */
export const EditPayment = withAsyncAction(EditPaymentView);
