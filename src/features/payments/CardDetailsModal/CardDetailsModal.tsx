/*
 * Works out whose card is wanted, then loads and shows it. CardDetailsModal settles the line and
 * the paying account from the params, a link or the usual payer, and may stop at a loader or a
 * failure. CardDetails holds the query and the wish to change the card, and turns both into the
 * state that CardDetailsContent draws and the modal's title follows.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { TealiumHelper } from '@/core/analytics/tealiumHelper';
import { linkedNumber } from '@/core/links/linkedNumber';
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { selectLine } from '@/core/session/line';
import { useAppSelector } from '@/core/store/hooks';
import { LineLabel } from '@/core/ui/LineLabel/LineLabel';
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';
import { useDigitalPayer } from '@/graphql/products/digitalSubscriptionIds';
import { ModalLoader } from '../gateway/ModalLoader';
import { useSavedCard } from '../savedCard/useSavedCard';
import { CardDetailsContent, CardFailure } from './CardDetailsContent';
import { CARD_VIEW_STATES } from './cardViewStates';

/**
 * The order matters: a running fetch hides an earlier error or card, so a retry shows the loader
 * at once.
 */
function getCardState({ isFetching, isError, card }: ReturnType<typeof useSavedCard>) {
  if (isFetching) return CARD_VIEW_STATES.LOADING;
  if (isError) return CARD_VIEW_STATES.ERROR;
  return card ? CARD_VIEW_STATES.ACTIVE_CARD : CARD_VIEW_STATES.NO_CARD;
}

type Props = ModalBodyProps<ModalEnum.CARD_DETAILS>;

function CardDetails({
  billingAccountId,
  serviceNumber,
  setTitle,
  closeModal,
}: Props & Record<'billingAccountId' | 'serviceNumber', string>) {
  const saved = useSavedCard(billingAccountId);
  // Goes from false to true only; a fresh mount is what resets it.
  const [isChanging, setIsChanging] = useState(false);
  // No answer about the old card may take a running payment off the screen.
  const state = isChanging ? CARD_VIEW_STATES.PAYMENT_GATEWAY : getCardState(saved);

  // As an effect event it sees the latest props without being a dependency, so the effect below
  // can keep its empty list and does not repeat the tracking when the query changes.
  const open = useEffectEvent(() => {
    TealiumHelper.trackView('Subscription:Payment card details', {
      eventName: 'journey_start',
      journeyName: 'Payment card details',
      journeyType: 'Transaction',
    });
    // Without an account there is nothing to ask for. With cancelRefetch false, a request already
    // under way is joined and not started again.
    if (billingAccountId) void saved.refetch({ cancelRefetch: false });
  });
  useEffect(() => open(), []);

  // The loader and the failure come with an empty title.
  const hasTitle = state !== CARD_VIEW_STATES.LOADING && state !== CARD_VIEW_STATES.ERROR;
  useEffect(() => setTitle(hasTitle ? 'card_details_modal_title' : ''), [hasTitle, setTitle]);

  return (
    <CardDetailsContent
      cardViewState={state}
      onChangeCard={() => setIsChanging(true)}
      billingAccountId={billingAccountId}
      serviceNumber={serviceNumber}
      paymentCardData={saved.card}
      refetchOnTryAgain={() => void saved.refetch()}
      closeModal={closeModal}
    />
  );
}

/** The card that pays for the digital subscription, and the way to replace it. */
export default function CardDetailsModal(modal: Props) {
  const { openModalParams: params } = modal;
  const linked = linkedNumber(params);
  // Uses || so that an empty string also falls through to the next source: service number, then
  // link, then account.
  const wanted = params.serviceNumber || linked || params.billingAccountId;
  const { baNumber: usualPayer, accounts } = useDigitalPayer();
  const line = useAppSelector((state) => selectLine(state, wanted || usualPayer));

  // A link names one line. If the selection came up with another, that line's card must not be
  // shown in its place.
  if (linked && line.serviceNumber !== linked) {
    return <ResultCard type="failure" title="line_not_own_title" text="line_not_own_description" />;
  }
  // The list of payers matters only when nothing was asked for. It holds the modal up while it has
  // no data, unless the query is idle.
  if (!wanted && !accounts.data && !accounts.isIdle) {
    return accounts.isFetching ? (
      <ModalLoader />
    ) : (
      <CardFailure onRetry={() => void accounts.refetch()} />
    );
  }
  const serviceNumber = params.serviceNumber || line.serviceNumber;
  // The key is what was asked for, so another line or account mounts CardDetails afresh, with its
  // tracking, fetch and isChanging starting over.
  return (
    <>
      <LineLabel serviceNumber={serviceNumber} textAlign="center" />
      <CardDetails
        key={wanted}
        {...modal}
        billingAccountId={params.billingAccountId || line.baNumber || usualPayer}
        serviceNumber={serviceNumber}
      />
    </>
  );
}
