/*
 * Shows the card screens working together against a sample wallet instead of a real host. `Wallet`
 * keeps the current page in one state value, draws the list, the add form or the edit form from
 * it, and returns to the list after each success. Saving and deleting pass through `call` first,
 * so the wallet changes only once that has resolved.
 */
import { useState } from 'react';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { Sample, SampleProps } from '@/packages/foundation/sample';
import { answer, sampleCards, sampleValidations, useBackend, useWallet } from '../../sampleHost';
import type { CardValues } from '../PaymentCardForm/cardFormValidation';
import { AddPaymentScreen, EditPaymentScreen, PaymentMethodsScreen } from './screens';

const failure = {
  title: 'That did not work',
  description: 'The bank did not answer in time.',
  actionTxt: 'button_try_again',
  isSavingError: true,
};

function Wallet({
  report,
  cards,
  refuses,
}: SampleProps & { cards?: typeof sampleCards; refuses?: boolean }) {
  const { paymentCards, defaultPayment, choose, put, remove } = useWallet(cards);
  // Holds 'list', 'new' or the id of the card being edited.
  const [page, setPage] = useState('list');
  const call = useBackend(refuses && failure);
  // Looked up on each render, so an id that matches no card falls through to the list.
  const edited = paymentCards.find(({ id }) => id === page);
  const toList = () => setPage('list');
  // Both forms share these props. On the add page `edited` is undefined, so `put` gets no id. When
  // `call` rejects, `put` is skipped and the rejection reaches the form.
  const form = {
    onBack: toList,
    validations: sampleValidations,
    onPressScan: report('onPressScan'),
    onPressSaveCard: (card: CardValues) => call(card).then(() => put(card, edited?.id)),
  };

  if (page === 'new') return <AddPaymentScreen {...form} onAddPaymentSuccess={toList} />;
  if (edited) {
    const { id, cardName, nameOnCard, expiry } = edited;
    return (
      <EditPaymentScreen
        {...form}
        title={cardName}
        getCardData={() =>
          answer({ cardNo: `4000 0000 0000 ${id}`, cardName, nameOnCard, expirationData: expiry })
        }
        onPressDeleteCard={() => call(id).then(remove)}
        onEditPaymentSuccess={toList}
      />
    );
  }
  // The filter compares objects, not ids, so the preferred card must be the same object in both
  // places to be left out.
  return (
    <PaymentMethodsScreen
      preferredCard={defaultPayment}
      cards={paymentCards.filter((card) => card !== defaultPayment)}
      handleCardPress={setPage}
      onPressMakePreferred={choose}
      onAddNewPaymentMethodPress={() => setPage('new')}
      renderEmptyCardsContent={() => <KRText i18nKey="No cards yet" />}
    />
  );
}

export const Managed: Sample = (p) => <Wallet {...p} />;
export const Refused: Sample = (p) => <Wallet {...p} refuses />;
export const None: Sample = (p) => <Wallet {...p} cards={[]} />;
export const Loading: Sample = () => <PaymentMethodsScreen isLoading />;
/**
 * The promise never settles, which keeps the form in its loading state.
 */
export const LoadingCard: Sample = () => (
  <EditPaymentScreen
    title="Osobní"
    hideScanCard={false}
    getCardData={() => new Promise(() => undefined)}
  />
);

// The flag is set on the functions themselves, so another sample needs a place in this array to
// get it.
for (const sample of [Managed, Refused, None, Loading, LoadingCard]) sample.fillsScreen = true;
