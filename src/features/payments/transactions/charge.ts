import { selectUserAssets } from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';
import { fetchPayments } from '@/graphql/payments/payments';
import { isPayment } from './intent';
import type { Transaction } from './journal';

const UNCHARGED = ['error', 'planned'];
const RETURNED = ['refunded', 'waitforrefund'];
/** The operator may date a payment by another clock, or only by its day. */
const DATES_DIFFER = 24 * 60 * 60_000;

/**
 * What the payments of its billing account say of the card on a transaction's page. They don't name
 * the page, so all that could be its charge must agree; if they don't, there is no answer.
 */
export async function readCharge({ intent, since }: Transaction) {
  // An account that the login may not see seems to have no payments.
  if (!selectUserAssets(store.getState())?.some(({ id }) => id === intent.baNumber)) return;
  const alike = (await fetchPayments(intent.baNumber))
    .filter(
      ({ name, amount }) =>
        !isPayment(intent) || (name === intent.terms && Number(amount?.value) === intent.amount),
    )
    .map(({ status, paymentDate }) => ({
      state: status?.toLowerCase() ?? '',
      date: Date.parse(paymentDate ?? '') || since,
    }))
    .filter(({ state, date }) => !UNCHARGED.includes(state) && date > since - DATES_DIFFER);
  if (alike.length === 0) return 'none';

  const states = alike.filter(({ date }) => date >= since).map(({ state }) => state);
  if (states.length === 0) return;
  if (states.every((state) => RETURNED.includes(state))) return 'returned';
  if (states.every((state) => state === 'completed')) return 'completed';
}
