import { useRef, useState } from 'react';

import { Images } from '@/packages/foundation/featureTheme/images';
import type { CardValidations, CardValues } from './components/PaymentCardForm/cardFormValidation';

/** Answers after a moment, as a backend would. */
export const answer = <Value>(value: Value) =>
  new Promise<Value>((resolve) => setTimeout(resolve, 600, value));

export const refuse = (failure: object) =>
  answer(failure).then((reason) => Promise.reject<never>(reason));

/** Gives a backend that refuses its first call where it is told to, and accepts all others. */
export function useBackend(firstFailure?: object | false) {
  const failure = useRef(firstFailure);
  return <Value>(value: Value) => {
    const refusal = failure.current;
    failure.current = false;
    return refusal ? refuse(refusal) : answer(value);
  };
}

/** All that a host should keep or tell of a card. */
const toSavedCard = ({ cardNo = '', cardName, nameOnCard, expirationData = '' }: CardValues) => ({
  id: cardNo.slice(-4),
  brand: 'Visa',
  icon: Images.ic_payment_red,
  lastFourDigits: cardNo.slice(-4),
  expiry: expirationData,
  cardName,
  nameOnCard,
});

export const sampleCards = [
  toSavedCard({
    cardNo: '4242',
    cardName: 'Osobní',
    nameOnCard: 'Jana Malinova',
    expirationData: '08/29',
  }),
  toSavedCard({
    cardNo: '1881',
    cardName: 'Firemní',
    nameOnCard: 'Jana Malinova',
    expirationData: '11/30',
  }),
];

export const sampleValidations: CardValidations = {
  cardNo: (text) => text.length >= 13,
  expirationData: (text) => /^(0[1-9]|1[0-2])\/\d\d$/.test(text),
  ccvNo: (text) => text.length >= 3,
};

/** The cards of a host, and which of them is charged. */
export function useWallet(cards = sampleCards) {
  const [paymentCards, setCards] = useState(cards);
  const [chosen, setChosen] = useState<string>();
  return {
    paymentCards,
    defaultPayment: paymentCards.find(({ id }) => id === chosen) ?? paymentCards[0],
    choose: setChosen,
    put(card: CardValues, inPlaceOf?: string) {
      const saved = toSavedCard(card);
      setCards((held) => [...held.filter(({ id }) => id !== inPlaceOf && id !== saved.id), saved]);
      return saved.id;
    },
    remove: (removed: string) => setCards((held) => held.filter(({ id }) => id !== removed)),
  };
}
