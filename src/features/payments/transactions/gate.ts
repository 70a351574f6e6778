import { watchLogin } from '@/core/session/loginEnd';
import { selectIsLoggedIn, selectUserId } from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';
import { invalidateAllBills } from '@/graphql/billing/invalidateAllBills';
import { payments } from '@/graphql/billing/withStates';
import { queryClient } from '@/graphql/client/queryClient';
import { settlePayment } from '@/graphql/payments/settlePayment';
import { isOffline } from '@/platform/networkState';
import { takeTurn } from '@/platform/turns';
import { isPaid, type GatewayResult } from '../gateway/gatewayResult';
import { isBlocking, isPayment, isSameIntent, keyOf, type Intent } from './intent';
import { isOutdated, Journal, type PaymentPageRef, type Transaction } from './journal';
import { askPage } from './PageProbe';
import { wasTurnedDown, type Request } from './request';
import { followSuccess } from './sequel';
import { readTraces, type Trace, type Traces } from './traces';
import {
  findLikely,
  hasNewCharge,
  isOpen,
  isStanding,
  isTooMuch,
  judge,
  leaveOutOwn,
  leftAfter,
  leftOf,
  type PageWord,
  type Verdict,
} from './verdict';

export interface Progress<Answer = unknown> {
  stage: Verdict;
  /** Missing where nothing was sent, unless it is what stands in the way. */
  record?: Transaction;
  answer?: Answer;
  /** It was sent in this very step. */
  isNew?: boolean;
}

const isPaidBill = ({ intent, outcome }: Transaction) =>
  intent.kind === 'bill' && outcome === 'done';

// After the screens have let go of the cart that is now gone.
const refreshAll = () => setTimeout(() => void queryClient.invalidateQueries());

/**
 * Every payment and order of one login goes through here. The gate asks and acts; how a transaction
 * stands is for `judge` to say. The steps of one thing run one after another.
 */
export class Gate {
  readonly journal: Journal;
  private readonly holds = new Set<{ key: string }>();
  private readonly listeners = new Set<() => void>();
  private unattended: Transaction[] = [];
  /** Payments that are not asked about any more, each with the thing for which they were listed. */
  private readonly unrelated = new Set<string>();

  constructor(private readonly owner: string) {
    this.journal = new Journal(owner, () => this.announce());
    void this.journal.open().then(() => {
      // Bills may have come before what was paid here ahead of a restart could be read.
      if (this.journal.all().some(isPaidBill)) void invalidateAllBills();
    });
  }

  /** @param asked what the customer has been asked about, and wants another one all the same */
  begin<Answer>(request: Request<Answer>, asked?: Progress) {
    const { intent } = request;
    const key = keyOf(intent);
    return this.inTurn(key, async (): Promise<Progress<Answer>> => {
      await this.heed(asked?.record);
      const earlier = this.journal.find(key);
      if (!earlier || isBlocking(intent)) return this.send(request, asked);

      const stage = await this.inquire(earlier);
      if (stage === 'done') return this.tell(key, stage);
      // A question about another payment was none about this one.
      const isInsisting = asked && asked.stage !== 'maybePaid';
      // What is paid on the same page is paid once.
      if (stage === 'page' && !isInsisting && isSameIntent(earlier.intent, intent))
        return this.tell(key, stage);
      const isAsked =
        asked?.record?.since === earlier.since &&
        (isInsisting ? asked.stage !== 'page' : stage === 'standing');
      const mayFollow = isOpen(stage) && (!earlier.page || earlier.isTouched);
      if (mayFollow && !isAsked && !earlier.isAnswered)
        return this.tell(key, stage === 'maybePaid' ? stage : 'unknown');

      // What may still come of it is pursued until another one takes its place.
      if (isOpen(stage)) await this.answer(earlier);
      else await this.journal.remove(earlier);
      const progress = await this.send(request, asked);
      // The order that nobody knows of may be what has changed it.
      const isDoubtful = progress.stage === 'changed' && isAsked && !isPayment(intent);
      return isDoubtful ? this.tell(key, stage) : progress;
    });
  }

  /**
   * Finds out how a transaction stands, and sends nothing new.
   *
   * @param shown the one that the customer has before them, if that is known
   * @param said with what its payment page has just sent the customer back
   */
  resume = (key: string, shown?: Transaction, said?: GatewayResult) =>
    this.inTurn(key, async (): Promise<Progress<never>> => {
      await this.heed(shown);
      const record = shown ? this.journal.latest(shown) : this.journal.find(key);
      if (!record) return { stage: 'failed' };
      const stage = await this.inquire(record, said);
      // The screens may not know yet who has paid.
      if (stage === 'standing' || stage === 'changed') refreshAll();
      return { stage, record: this.journal.latest(record) };
    });

  /** The same for one that nobody is looking at. */
  lookAfter = (key: string) =>
    this.inTurn(key, async () => {
      const record = this.journal.find(key);
      if (!record || this.isHeld(key)) return;
      if (isOutdated(record)) return this.journal.remove(record);
      const stage = await this.inquire(record);
      if (stage === 'done') await this.follow(key);
      // Whoever asked for it relies on it, and can ask again.
      if (stage === 'unset' && !record.isAnswered)
        await this.journal.change(record, { isLeft: false });
    });

  /** Whether somebody has paid, on the page in front of the customer or elsewhere. The page is left alone. */
  async watchPage(record: Transaction) {
    const traces = await this.look(record.intent);
    const hasNews = hasNewCharge(record, traces) || judge(record, traces, 'open') !== 'page';
    return hasNews ? this.resume(record.key, record) : undefined;
  }

  /** The one that has taken its place, if that has gone through as well. */
  findTwin(record: Transaction) {
    const key = keyOf(record.intent);
    if (record.key === key) return undefined;
    return this.journal.all().find((other) => other.key === key && other.outcome === 'done');
  }

  /** From now on its page may have been paid, whatever the customer has said of it before. */
  touch = (record: Transaction) =>
    this.journal.change(record, { isTouched: true, isAnswered: false });

  /** The customer wants no other one in its place, however it ends. */
  answer = (record: Transaction) => this.journal.change(record, { isAnswered: true });

  /** The customer has been told the outcome, or nothing can have come of it. */
  end(told: Transaction, refresh: () => unknown = refreshAll) {
    const { key } = told;
    return this.inTurn(key, async () => {
      const record = this.journal.latest(told);
      if (!record || !this.isLoggedIn()) return;
      await this.follow(key, refresh);
      if (record.outcome === 'done')
        await this.journal.put({ ...record, isFollowed: true, isTold: true });
      else await this.journal.remove(record);
    });
  }

  /** A dialog shows this key until it calls what is returned. */
  hold(key: string) {
    const hold = { key };
    // A dialog may still be sliding away when the customer is back.
    const goesOn = watchLogin();
    const mark = () => {
      const record = this.journal.find(key);
      if (record) void this.journal.change(record, { isLeft: goesOn() && this.isLeft(key) });
      this.announce();
    };
    this.holds.add(hold);
    mark();
    return () => void (this.holds.delete(hold) && mark());
  }

  /** Whether something may have come of it that the customer has not been told. */
  isNoted = (key: string) => Boolean(this.journal.find(key));

  /** The transactions that no dialog shows. */
  getUnattended = () => this.unattended;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  private async send<Answer>(
    request: Request<Answer>,
    asked?: Progress,
  ): Promise<Progress<Answer>> {
    const { intent } = request;
    const key = keyOf(intent);
    if (!this.isLoggedIn() || isOffline()) return { stage: 'failed' };
    // The block of a stolen card waits for no other call, and does no harm twice.
    const now: Traces = isBlocking(intent) ? { orders: [] } : await this.look(intent);
    const told = this.journal.findTold(intent);
    const isThere = isStanding(intent, now, told);
    if (asked?.stage !== 'standing' && (isThere || isTooMuch(intent, now))) {
      // The screen that offered it was behind.
      (request.refresh ?? refreshAll)();
      if (!isThere) return { stage: 'changed' };
      return { stage: 'standing', record: now.owed === 0 ? undefined : told };
    }
    const isInDoubt = Boolean(this.journal.find(key));
    const isAsShown =
      request.isAsShown === 'always' || (await request.isAsShown(isInDoubt).catch(() => undefined));
    if (isAsShown === false) return { stage: 'changed' };
    if (!isAsShown || !this.isLoggedIn()) return { stage: 'failed' };

    const before = { ...now, unplaced: undefined, owed: leftOf(now, told) };
    const record: Transaction = { key, intent, since: Date.now(), before };
    const maybePaidBy = findLikely({ ...before, payments: [] }, now);
    if (maybePaidBy) return { stage: 'maybePaid', record: { ...record, maybePaidBy } };
    const keep = (page?: PaymentPageRef) =>
      this.journal.put({ ...record, page, isLeft: this.isLeft(key) });
    if (!request.isHarmless) await keep();

    const reply = await request.send().catch((error: unknown) => {
      const isNothing = request.isHarmless || wasTurnedDown(error);
      return { stage: isNothing ? ('failed' as const) : ('lost' as const) };
    });
    if (reply.stage === 'page') await keep(reply.page);
    const stage = {
      page: () => 'page' as const,
      lost: () => this.inquire(record),
      done: () => this.conclude(record, 'done'),
      failed: () => this.conclude(record, 'failed'),
    }[reply.stage];
    return { ...reply, ...this.tell(key, await stage()), isNew: true };
  }

  /** Asks all who may know, until it is certain. */
  private async inquire(record: Transaction, said?: GatewayResult): Promise<Verdict> {
    const { outcome, intent, page } = record;
    if (outcome) return outcome;
    if (!this.isLoggedIn()) return 'unknown';
    const signed = said ?? record.result;
    if (await this.settle(record, signed)) return this.conclude(record, 'done');
    // Before the page is asked: a charge that it still does not know then is none of its own.
    const traces = await this.look(intent);
    const word = !page || (said && !isPaid(said)) ? said : await askPage(page.url);
    if (await this.settle(record, word)) return this.conclude(record, 'done');
    const latest = this.journal.latest(record) ?? record;
    const verdict = judge(latest, traces, word);
    const maybePaidBy = verdict === 'maybePaid' ? findLikely(latest.before, traces) : undefined;
    await this.journal.change(record, { maybePaidBy });
    return this.conclude(record, verdict);
  }

  /** Whether the money is there. What the page has signed is kept until then, unless it is refuted. */
  private async settle(record: Transaction, word: PageWord) {
    if (word === 'open') await this.journal.change(record, { result: undefined });
    if (typeof word !== 'object' || !isPaid(word) || !this.isLoggedIn()) return false;
    await this.journal.change(record, { result: word });
    const { dttm, ...fields } = word;
    const settlement = await settlePayment({
      ...fields,
      pgwDttm: dttm,
      paymentId: record.page?.id,
    }).catch(() => 'open');
    if (settlement === 'refused') await this.journal.change(record, { result: undefined });
    return settlement === 'settled';
  }

  private async conclude(record: Transaction, verdict: Verdict) {
    if (isOpen(verdict)) return verdict;
    const outcome = verdict === 'done' ? 'done' : 'failed';
    const { isLeft, result } = this.journal.latest(record) ?? record;
    // A page that was left unpaid needs no word, unless the customer relies on the card they gave there.
    const isDenied = verdict === 'refused' && record.key === keyOf(record.intent);
    if (outcome === 'failed' && isLeft && record.page && !result && !isDenied)
      await this.journal.remove(record);
    else await this.journal.change(record, { outcome, result: undefined });
    return verdict;
  }

  /** Once for a success. Under another login, or none, it waits for its owner. */
  private async follow(key: string, refresh: () => unknown = refreshAll) {
    const record = this.journal.find(key);
    if (record?.outcome !== 'done' || record.isFollowed || !this.isLoggedIn()) return;
    followSuccess(record.intent);
    refresh();
    await this.journal.change(record, { isFollowed: true });
  }

  /** Whoever goes on from the question whether it is paid says that nothing listed until then was for it. */
  private async heed(asked?: Transaction) {
    if (!asked?.maybePaidBy) return;
    const payments = (asked.before.payments ?? []).concat(asked.maybePaidBy);
    payments.forEach(({ id }) => this.unrelated.add(`${asked.key} ${id}`));
    // For its open page this holds after a restart too.
    await this.journal.change(asked, { before: { ...asked.before, payments } });
  }

  private async look(intent: Intent): Promise<Traces> {
    const traces = await readTraces(intent);
    const { unplaced } = leaveOutOwn(intent, traces, this.journal.all());
    const nameOf = ({ id }: Trace) => `${keyOf(intent)} ${id}`;
    // Of several parts that were paid here the journal keeps only the last.
    for (const payment of traces.unplaced ?? [])
      if (!unplaced?.includes(payment)) this.unrelated.add(nameOf(payment));
    return { ...traces, unplaced: unplaced?.filter((one) => !this.unrelated.has(nameOf(one))) };
  }

  private tell = (key: string, stage: Verdict) => ({ stage, record: this.journal.find(key) });

  private inTurn = <Result>(key: string, step: () => Promise<Result>) =>
    takeTurn(`${this.owner} ${key}`, async () => {
      await this.journal.open();
      return step();
    });

  private isLoggedIn = () =>
    selectIsLoggedIn(store.getState()) && (selectUserId(store.getState()) ?? '') === this.owner;

  /** Nobody has walked away from a dialog that the end of the login closes. */
  private isLeft = (key: string) => this.isLoggedIn() && !this.isHeld(key);

  private isHeld = (key: string) => [...this.holds].some((hold) => hold.key === key);

  private announce() {
    this.unattended = this.journal.all().filter(({ key, isTold }) => !isTold && !this.isHeld(key));
    this.listeners.forEach((listener) => listener());
  }
}

/** One for each login that this run of the app has seen, since its calls may outlast it. */
export const gates = new Map<string, Gate>();

export function gateOf(owner = '') {
  const gate = gates.get(owner) ?? new Gate(owner);
  gates.set(owner, gate);
  return gate;
}

payments.leftOf = (billId) => {
  const { journal } = gateOf(selectUserId(store.getState()));
  const intent: Intent = { kind: 'bill', baNumber: '', billId };
  const paid = [journal.find(keyOf(intent)), journal.findTold(intent)].find(
    (one) => one?.outcome === 'done',
  );
  return paid && leftAfter(paid);
};
