import { useEffect, useEffectEvent, useState } from 'react';

import { TealiumHelper } from '@/core/analytics/tealiumHelper';
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import {
  selectServiceNumberDigi,
  selectUserBillingAccountIdDigi,
} from '@/core/session/assetSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useSavedCard } from '../savedCard/useSavedCard';
import { CardDetailsContent } from './CardDetailsContent';
import { CARD_VIEW_STATES } from './cardViewStates';

function getCardState({ isFetching, isError, card }: ReturnType<typeof useSavedCard>) {
  if (isFetching) return CARD_VIEW_STATES.LOADING;
  if (isError) return CARD_VIEW_STATES.ERROR;
  return card ? CARD_VIEW_STATES.ACTIVE_CARD : CARD_VIEW_STATES.NO_CARD;
}

/** The card that pays for the digital subscription, and the way to replace it. */
export default function CardDetailsModal({
  openModalParams,
  setTitle,
  closeModal,
}: ModalBodyProps<ModalEnum.CARD_DETAILS>) {
  const firstAccountId = useAppSelector(selectUserBillingAccountIdDigi) ?? '';
  const firstNumber = useAppSelector(selectServiceNumberDigi);
  const billingAccountId = openModalParams.billingAccountId || firstAccountId;
  const saved = useSavedCard(billingAccountId);
  const [isChanging, setIsChanging] = useState(false);
  // No answer about the old card may take a running payment off the screen.
  const state = isChanging ? CARD_VIEW_STATES.PAYMENT_GATEWAY : getCardState(saved);

  const open = useEffectEvent(() => {
    TealiumHelper.trackView('Subscription:Payment card details', {
      eventName: 'journey_start',
      journeyName: 'Payment card details',
      journeyType: 'Transaction',
    });
    if (billingAccountId) void saved.refetch({ cancelRefetch: false });
  });
  useEffect(() => open(), []);

  const hasTitle = state !== CARD_VIEW_STATES.LOADING && state !== CARD_VIEW_STATES.ERROR;
  useEffect(() => setTitle(hasTitle ? 'card_details_modal_title' : ''), [hasTitle, setTitle]);

  return (
    <CardDetailsContent
      cardViewState={state}
      onChangeCard={() => setIsChanging(true)}
      billingAccountId={billingAccountId}
      serviceNumber={openModalParams.serviceNumber || firstNumber}
      paymentCardData={saved.card}
      refetchOnTryAgain={() => void saved.refetch()}
      closeModal={closeModal}
    />
  );
}
