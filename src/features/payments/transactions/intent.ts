import { crowns, formatCrowns } from '@/core/format/crowns';
import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { formatWithPattern } from '@/packages/foundation/services/dateLibrary';
import { Translator } from '@/packages/foundation/services/translator';

type PaymentKind = 'bill' | 'topUp' | 'card' | 'repayment';

export type OrderKind =
  | 'pack'
  | 'tariff'
  | 'tv'
  | 'renewal'
  | 'change'
  | 'suspension'
  | 'cancellation'
  | 'tvCancellation'
  | 'newSim'
  | 'activation';

export type IntentKind = PaymentKind | OrderKind | 'block' | 'unblock';

/** What the customer wants paid or ordered. Plain data, since it is kept across a restart. */
export interface Intent {
  kind: IntentKind;
  baNumber: string;
  /** The customer account, without which a block could not be sent again. */
  caNumber?: string;
  serviceNumber?: string;
  billId?: string;
  cartId?: string;
  offeringId?: string;
  /** Of the offering. */
  name?: string;
  /** In crowns. */
  amount?: number;
  /** What else was asked for: with another cart, card or address it is not the same wish. */
  terms?: string;
  /** Its success is reported as a purchase to the app events. */
  isReported?: boolean;
  /** Its success leads to the activation of an eSIM. */
  isESim?: boolean;
}

/** Two intents with one key are the same thing, whatever the amount, the card or the cart. */
export function keyOf({ kind, baNumber, serviceNumber, billId, offeringId }: Intent) {
  if (kind === 'tariff' || kind === 'tv') return kind;
  if (kind === 'pack') return `${kind} ${serviceNumber} ${offeringId}`;
  return `${kind === 'unblock' ? 'block' : kind} ${billId ?? serviceNumber ?? baNumber}`;
}

/** The same thing again, and not another plan for the same line. */
export const isSameWish = (one: Intent, other: Intent) =>
  keyOf(one) === keyOf(other) && (one.kind !== 'change' || one.offeringId === other.offeringId);

export const isSameIntent = (one: Intent, other: Intent) =>
  JSON.stringify(one) === JSON.stringify(other);

/** For the terms: it tells one content from another, and keeps none of it on the phone. */
export const fingerprint = (content: unknown) =>
  [...JSON.stringify(content ?? '')].reduce((sum, sign) => (sum * 31 + sign.charCodeAt(0)) | 0, 0);

/** It sets a state: twice is the same as once, and the last wish counts. */
export const isBlocking = ({ kind }: Intent) => kind === 'block' || kind === 'unblock';

export const isPayment = ({ kind }: Intent) =>
  ['bill', 'topUp', 'card', 'repayment'].includes(kind);

/** A customer may well want two of these, one after another. */
export const isRepeatable = ({ kind }: Intent) =>
  ['topUp', 'card', 'pack', 'tariff', 'tv'].includes(kind);

/** As the customer would call it. */
export function nameIntent(intent: Intent) {
  const { kind, baNumber, serviceNumber = '', name = '', amount } = intent;
  // The price of an offer is shown, and charged, in whole crowns.
  const format = isPayment(intent) ? formatCrowns : crowns;
  const thing = Translator.translate(`transaction_of_${kind}`, [], {
    account: baNumber,
    number: krPhoneNumberFormatter(serviceNumber, '\u00a0'),
    name,
  });
  return amount ? `${thing}, ${format(amount).replaceAll(' ', '\u00a0')}` : thing;
}

const nameTime = (since: number) =>
  formatWithPattern(since, Translator.translate('transaction_time')).replaceAll(' ', '\u00a0');

/** As the customer would know it again: the thing, the amount and the time. */
export const nameTransaction = ({ intent, since }: { intent: Intent; since: number }) =>
  `${nameIntent(intent)} (${nameTime(since)})`;

/** The same of a payment of which nobody knows yet what it was for. */
export const namePayment = ({ amount, since }: { amount?: number; since: number }) =>
  `${formatCrowns(amount).replaceAll(' ', '\u00a0')} (${nameTime(since)})`;
