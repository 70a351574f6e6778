/*
 * Shows how a payment or order stands after its own dialog has gone, and lets the customer carry
 * on with it. On opening, the transaction is either begun from a given request or resumed from its
 * key and record. From then on its stage and intent drive everything: draw picks the loader, the
 * payment page, a setback or a result card, and the effects set the title, close the dialog when
 * nothing is left to tell, and lead on after a purchase.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { MODAL_ACTION_DELAY } from '@/core/config/domainConstants';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener, type ModalBodyProps } from '@/core/modals/useModal';
import { goHome } from '@/core/navigation/goHome';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectISReadOnlyOutage } from '@/core/store/selectors/systemOutage';
import { store } from '@/core/store/store';
import { Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';
import { ModalLoader } from '../gateway/ModalLoader';
import { PaymentPage } from '../gateway/PaymentPage';
import { isPayment, nameIntent, nameTransaction, type Intent } from '../transactions/intent';
import { leadsHome } from '../transactions/sequel';
import { isSetback, Setback } from '../transactions/Setback';
import { useTransaction } from '../transactions/useTransaction';
import { useBlockAgain } from './useBlockAgain';

const hint = { marginVertical: Metrics.baseMargin };

/** Whoever closes the news of a purchase is led where its checkout would have led. */
function useWayOn(bought?: Intent) {
  const { openModal } = useModalOpener();
  useEffect(() => {
    // The work is done in the effect's cleanup, so it happens when the dialog goes away, not when
    // the success appears. The caller passes an intent only once the stage is 'done'.
    if (!bought || !leadsHome(bought)) return;
    return () => {
      // Read from the store at the moment of closing, since a value from the last render could be
      // out of date; whoever is logged out by then is not sent home.
      if (!selectIsLoggedIn(store.getState())) return;
      goHome();
      if (bought.isESim) setTimeout(() => openModal(ModalEnum.ESIM_ACTIVATION), MODAL_ACTION_DELAY);
    };
  }, [bought, openModal]);
}

/** Tells of a payment or an order whose own dialog has gone, and takes it up where it stands. */
export default function UnfinishedPaymentModal({
  openModalParams: { key, record, request: given, isStanding },
  setTitle,
  closeModal,
}: ModalBodyProps<ModalEnum.UNFINISHED_PAYMENT>) {
  const { openModal } = useModalOpener();
  const transaction = useTransaction();
  const { stage, intent } = transaction;
  const block = useBlockAgain(intent);
  // A given request comes first; otherwise a SIM block can be rebuilt from its intent. For
  // everything else it stays undefined, and the transaction can only be resumed.
  const request = given ?? block;
  const isReadOnly = useAppSelector(selectISReadOnlyOutage);
  // Forms part of the translation keys. It is undefined until the intent is known, and for that
  // time the loader is shown and the title left alone.
  const word = intent && (isPayment(intent) ? 'payment' : 'order');
  useWayOn(stage === 'done' ? intent : undefined);

  // Being an effect event, it reads the latest props without making the effect depend on them, so
  // the transaction is started again only for a new key.
  const start = useEffectEvent(() =>
    given && isStanding ? transaction.begin(given) : transaction.resume(key, record),
  );
  useEffect(() => start(), [key]);

  useEffect(() => {
    if (word) setTitle(`transaction_${word}_title`);
  }, [word, setTitle]);

  // It has been told before, by this dialog when another covered it, or its time has run out.
  const isGone = stage === 'failed' && !intent;
  useEffect(() => {
    if (isGone) closeModal();
  }, [isGone, closeModal]);

  function reviewBill({ baNumber, billId }: Intent) {
    closeModal();
    openModal(ModalEnum.Payment, { id: baNumber, billId });
  }

  const insist = request && (() => transaction.insist(request));

  // Without a request the transaction is looked up again by its key. With one it is begun anew,
  // except for a SIM block during a read-only outage, which leads to the outage screen instead.
  function tryAgain() {
    if (!request) return transaction.resume(key);
    if (!block || !isReadOnly) return transaction.begin(request);
    closeModal();
    navigationAdapter.navigate('OutageScreen');
  }

  function draw() {
    if (!intent || !word) return <ModalLoader />;
    const thing = nameIntent(intent);
    if (stage === 'page') {
      return (
        <>
          <KRGText
            i18nKey="transaction_page_hint"
            translateOption={{ thing }}
            regular
            style={hint}
          />
          <PaymentPage transaction={transaction} onRestart={insist} />
        </>
      );
    }
    // A setback that can't be requested again and already has a recorded outcome passes by here
    // and ends up on the failure card below.
    if (isSetback(stage) && (request || !transaction.record?.outcome)) {
      return (
        <Setback
          transaction={transaction}
          onTryAgain={tryAgain}
          onInsist={insist}
          onClose={closeModal}
          onReview={intent.kind === 'bill' ? () => reviewBill(intent) : undefined}
        />
      );
    }
    const outcome = stage === 'done' ? 'done' : 'failed';
    // Only a rebuilt SIM block can be tried again from the result card; in other cases the button
    // just closes the dialog.
    const mayTryAgain = outcome === 'failed' && block;
    const { record: told, twin } = transaction;
    // When the transaction has a twin, both are named, the older first, one to a line. The sort
    // works on a new array, so the transaction itself is left as it was.
    const both =
      told &&
      twin &&
      [told, twin]
        .sort((one, other) => one.since - other.since)
        .map(nameTransaction)
        .join('\n');
    // For example, a finished order gives 'transaction_done_order_text'. The text for two
    // transactions takes precedence over the one for a cancellation.
    let text = `transaction_${outcome}_${word}_text`;
    if (both) text = 'transaction_done_both_text';
    else if (outcome === 'done' && intent.kind === 'cancellation')
      text = 'transaction_done_cancellation_text';
    return (
      <ResultCard
        type={outcome === 'done' ? 'success' : 'failure'}
        title={`transaction_${outcome}_${word}_title`}
        text={text}
        descriptionTranslateOption={{ thing: both ?? thing }}
        primaryBtnTitle={mayTryAgain ? 'button_try_again' : 'card_payment_done'}
        onPressPrimaryBtn={mayTryAgain ? tryAgain : closeModal}
      />
    );
  }

  return <View aria-live="polite">{draw()}</View>;
}
