import { isPendingOrder, isTakenOrder } from '@/graphql/model/subscription/pendingOrders';
import { isPaid, isUnpaid, PaymentStatus, type GatewayResult } from '../gateway/gatewayResult';
import { isBlocking, isPayment, isRepeatable, type Intent } from './intent';
import type { Transaction } from './journal';
import type { Trace, Traces, Unplaced } from './traces';

/** How a payment or an order stands. What nobody can prove is unknown. */
export type Verdict =
  | 'done'
  | 'failed'
  | 'refused'
  | 'cancelled'
  /** Its payment page is open, and nothing is paid there. */
  | 'page'
  | 'unknown'
  /** The SIM is not blocked, or let in again, as was wanted. The operator may still do it. */
  | 'unset'
  /** Nothing came of it, and the customer has such a thing already. */
  | 'standing'
  /** Nothing came of it, and a payment from another device may have been for the same. */
  | 'maybePaid'
  /** Nothing came of it, since its price, or what is left to pay, has changed since it was shown. */
  | 'changed';

/** Something may still come of it. */
export const isOpen = (verdict: Verdict) =>
  !['done', 'failed', 'refused', 'cancelled'].includes(verdict);

/** What a payment page answers when it is asked; undefined, if it could not be reached. */
export type PageWord = GatewayResult | 'open' | 'over' | undefined;

/** What there is to judge by. Of orders, charges and debt only what has changed since the sending. */
interface Signs {
  page:
    | 'none'
    | 'untouched'
    | 'silent'
    | 'open'
    | 'over'
    | 'paid'
    | 'refused'
    | 'cancelled'
    | 'undecided';
  order: 'taken' | 'dropped' | 'unset' | undefined;
  charge: 'completed' | 'returned' | 'undecided' | 'none' | undefined;
  debt: 'paid' | undefined;
  /** Whether as much is still owed as the page is about to charge. */
  rest: 'enough' | 'less' | 'nothing' | 'maybeNothing';
}

/** The first row that fits decides. */
const table: [Partial<Signs>, Verdict][] = [
  [{ page: 'refused' }, 'refused'],
  [{ page: 'cancelled' }, 'cancelled'],
  // Nobody has ever used the page, so nobody has paid on it.
  [{ page: 'untouched' }, 'failed'],
  // An open page has charged nothing, so what has been ordered or paid since came from elsewhere.
  [{ page: 'open', order: 'taken' }, 'standing'],
  [{ page: 'open', rest: 'nothing' }, 'standing'],
  [{ page: 'open', rest: 'less' }, 'changed'],
  [{ page: 'open', rest: 'maybeNothing' }, 'maybePaid'],
  [{ page: 'open' }, 'page'],
  [{ order: 'taken' }, 'done'],
  [{ order: 'unset' }, 'unset'],
  [{ page: 'none', debt: 'paid' }, 'done'],
  [{ page: 'paid', debt: 'paid' }, 'done'],
  [{ page: 'paid', charge: 'completed' }, 'done'],
  [{ charge: 'returned' }, 'failed'],
  [{ charge: 'undecided' }, 'unknown'],
  [{ page: 'over', charge: 'none' }, 'failed'],
  // The operator has turned the order down, or waits for a payment on a page whose address was lost.
  [{ page: 'none', order: 'dropped' }, 'failed'],
];

function readPage({ page, result, isTouched }: Transaction, said: PageWord): Signs['page'] {
  if (!page) return 'none';
  if (said === 'open') return said;
  if (!said || said === 'over') {
    if (result) return 'paid';
    return isTouched ? (said ?? 'silent') : 'untouched';
  }
  if (isPaid(said)) return 'paid';
  if (!isUnpaid(said)) return 'undecided';
  return said.paymentStatus === PaymentStatus.PAYMENT_DENIED ? 'refused' : 'cancelled';
}

/** What has come into the list since; undefined, if it could not be read then or now. */
const findNew = <Listed extends Trace>(before?: Trace[], now?: Listed[]) =>
  before && now?.filter(({ id }) => !before.some((earlier) => earlier.id === id));

const isMeant = ({ isOther }: Trace) => !isOther;

function readOrder(intent: Intent, added?: Trace[]): Signs['order'] {
  const meant = added?.filter(isMeant);
  if (!meant?.length) return undefined;
  if (meant.some(isTakenOrder)) return 'taken';
  return isBlocking(intent) ? 'unset' : 'dropped';
}

const isCompleted = ({ state }: Trace) => state === 'completed';

/** The list of payments doesn't say which page has charged them, so all that fit must agree. */
function readCharge(intent: Intent, added?: Trace[]): Signs['charge'] {
  const charges = added?.filter(
    ({ state, amount }) =>
      !['error', 'planned'].includes(state) && (!isPayment(intent) || amount === intent.amount),
  );
  if (!charges?.length) return charges && 'none';
  if (charges.every(({ state }) => ['refunded', 'waitforrefund'].includes(state)))
    return 'returned';
  return isPayment(intent) && charges.every(isCompleted) ? 'completed' : 'undecided';
}

export const hasNewCharge = ({ intent, before }: Transaction, now: Traces) =>
  (readCharge(intent, findNew(before.payments, now.payments)) ?? 'none') !== 'none';

const inHeller = (crowns = 0) => Math.round(crowns * 100);

const subtract = (owed: number, paid?: number) =>
  Math.max(inHeller(owed) - inHeller(paid), 0) / 100;

/** What is left of a known debt after a payment, whether or not the books know of it yet. */
export const leftAfter = ({ intent, before: { owed } }: Transaction) =>
  owed === undefined ? undefined : subtract(owed, intent.amount);

/** Whether a part of the debt has been paid since the customer was shown the amount. */
export const isTooMuch = ({ amount }: Intent, { owed }: Traces) =>
  owed !== undefined && inHeller(amount) > inHeller(owed);

function readDebt(record: Transaction, owed = Infinity): Signs['debt'] {
  const hasShrunk = owed < (record.before.owed ?? Infinity);
  return hasShrunk && owed <= (leftAfter(record) ?? 0) ? 'paid' : undefined;
}

/**
 * Payments are listed before the books know of them, and don't name their bill. One of just what is left
 * may have paid this one, so only the customer can tell.
 */
export const findLikely = ({ payments, owed }: Traces, now: Traces) =>
  findNew(payments, now.unplaced)?.find(({ amount }) => amount === owed || amount === now.owed);

/** Of a payment that was made here the journal knows whose it is, before any books do. */
export function leaveOutOwn({ kind, baNumber }: Intent, traces: Traces, records: Transaction[]) {
  function isOwn({ id, amount }: Unplaced) {
    const own = records.filter(
      ({ intent, outcome }) =>
        outcome === 'done' &&
        intent.kind === kind &&
        intent.baNumber === baNumber &&
        intent.amount === amount,
    );
    const alike = findNew(own[0]?.before.payments, traces.payments)?.filter(
      (payment) => isCompleted(payment) && payment.amount === amount,
    );
    return alike?.some((payment) => payment.id === id) && alike.length <= own.length;
  }
  return { ...traces, unplaced: traces.unplaced?.filter((payment) => !isOwn(payment)) };
}

function readRest({ intent, before }: Transaction, now: Traces): Signs['rest'] {
  // It was more than the rest from the first, and the customer has said that they want it so.
  if (isTooMuch(intent, before)) return 'enough';
  if (isTooMuch(intent, now)) return now.owed === 0 ? 'nothing' : 'less';
  return findLikely(before, now) ? 'maybeNothing' : 'enough';
}

/** @param page what it said after the traces had been read, so that an open one has made none of them */
export function judge(record: Transaction, traces: Traces, page?: PageWord): Verdict {
  const { intent, before } = record;
  const signs: Signs = {
    page: readPage(record, page),
    order: readOrder(intent, findNew(before.orders, traces.orders)),
    charge: readCharge(intent, findNew(before.payments, traces.payments)),
    debt: readDebt(record, traces.owed),
    rest: readRest(record, traces),
  };
  const names = Object.keys(signs) as (keyof Signs)[];
  const fits = (row: Partial<Signs>) =>
    names.every((name) => !(name in row) || row[name] === signs[name]);
  return table.find(([row]) => fits(row))?.[1] ?? 'unknown';
}

/** What is still to be paid, less what the customer has seen paid here and the books may not know yet. */
export function leftOf({ owed }: Traces, told?: Transaction) {
  const left = told && leftAfter(told);
  return left === undefined ? owed : Math.min(owed ?? left, left);
}

/** Whether the customer has the thing already, so that only they can know if they want another. */
export function isStanding(intent: Intent, now: Traces, told?: Transaction) {
  if (isRepeatable(intent)) return false;
  if (isPayment(intent)) {
    // Nobody knew how much was owed then, so that payment may have settled it all.
    if (told && leftAfter(told) === undefined) return true;
    const left = leftOf(now, told);
    if (left === undefined) return false;
    return left <= 0 || (left !== now.owed && inHeller(intent.amount) > inHeller(left));
  }
  // With another address, for example, it is another order.
  if (told && told.intent.terms !== intent.terms) return false;
  if (!now.orders) return Boolean(told);
  const ordered = findNew(told?.before.orders, now.orders)?.filter(isTakenOrder);
  // Of several changes of plan the last one counts, and the list doesn't say which that is.
  return [ordered, now.orders.filter(isPendingOrder)].some(
    (orders) => orders?.length && orders.every(isMeant),
  );
}
