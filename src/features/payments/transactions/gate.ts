import { watchLogin } from '@/core/session/loginEnd';
import { selectIsLoggedIn, selectUserId } from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';
import { queryClient } from '@/graphql/client/queryClient';
import { SETTLE_PAYMENT_STATUS, settlePayment } from '@/graphql/payments/settlePayment';
import { isOffline } from '@/platform/networkState';
import { takeTurn } from '@/platform/turns';
import { isPaid, type GatewayResult } from '../gateway/gatewayResult';
import { isBlocking, isPayment, isSameIntent, keyOf } from './intent';
import { isOutdated, Journal, type PaymentPageRef, type Transaction } from './journal';
import { askPage } from './PageProbe';
import { wasTurnedDown, type Request } from './request';
import { followSuccess } from './sequel';
import { readTraces } from './traces';
import {
  isOpen,
  isStanding,
  isTooMuch,
  judge,
  leftOf,
  type Evidence,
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

  constructor(private readonly owner: string) {
    this.journal = new Journal(owner, () => this.announce());
  }

  /** @param asked what the customer has been asked about, and wants another one all the same */
  begin<Answer>(request: Request<Answer>, asked?: Progress) {
    const { intent } = request;
    const key = keyOf(intent);
    const isWanted = asked?.stage === 'standing';
    return this.inTurn(key, async (): Promise<Progress<Answer>> => {
      const earlier = this.journal.find(key);
      if (!earlier || isBlocking(intent)) return this.send(request, isWanted);

      const stage = await this.inquire(earlier);
      const isAsked = asked?.record?.since === earlier.since && asked.stage === stage;
      const mayGoOn = {
        done: false,
        page: isAsked || !isSameIntent(earlier.intent, intent),
        unknown: isAsked || earlier.isAnswered,
        failed: true,
        refused: true,
        cancelled: true,
        // The new one is asked about in its turn.
        standing: true,
        changed: true,
      }[stage];
      if (!mayGoOn) return this.tell(key, stage);

      // What may still come of it is pursued until another one takes its place.
      if (isOpen(stage)) await this.answer(earlier);
      else await this.journal.remove(earlier);
      const progress = await this.send(request, isWanted);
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
    });

  /** Looks for the end of a page that is open in front of the customer, and leaves the page alone. */
  async watchPage(record: Transaction) {
    const traces = await readTraces(record.intent);
    const isQuiet = judge(record, { page: 'open', traces }) === 'page';
    return isQuiet ? undefined : this.resume(record.key, record);
  }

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
    isWanted: boolean,
  ): Promise<Progress<Answer>> {
    const { intent } = request;
    const key = keyOf(intent);
    const told = this.journal.findTold(key);
    if (!this.isLoggedIn() || isOffline()) return { stage: 'failed' };
    // The block of a stolen card waits for no other call, and does no harm twice.
    const now = isBlocking(intent) ? { orders: [] } : await readTraces(intent);
    const isThere = isStanding(intent, now, told);
    if (!isWanted && (isThere || isTooMuch(intent, now))) {
      // The screen that offered it was behind.
      (request.refresh ?? refreshAll)();
      if (!isThere) return { stage: 'changed' };
      return { stage: 'standing', record: now.owed === 0 ? undefined : told };
    }
    const isInDoubt = Boolean(this.journal.find(key));
    const isAsShown = request.isAsShown
      ? await request.isAsShown(isInDoubt).catch(() => undefined)
      : true;
    if (isAsShown === false) return { stage: 'changed' };
    if (!isAsShown || !this.isLoggedIn()) return { stage: 'failed' };

    const before = { ...now, owed: leftOf(now, told) };
    const record: Transaction = { key, intent, since: Date.now(), before };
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
      done: () => this.conclude(record, { answer: 'taken' }),
      failed: () => this.conclude(record, { answer: 'turned down' }),
    }[reply.stage];
    return { ...reply, ...this.tell(key, await stage()), isNew: true };
  }

  /** Asks all who may know, until it is certain. */
  private async inquire(record: Transaction, said?: GatewayResult): Promise<Verdict> {
    if (record.outcome) return record.outcome;
    if (!this.isLoggedIn()) return 'unknown';
    const evidence: Evidence = {};
    let { result } = record;
    if (record.page) {
      const { id, url } = record.page;
      for (const ask of [() => said ?? result, () => askPage(url)]) {
        const page = await ask();
        if (!page) continue;
        evidence.page = page;
        if (page === 'open') result = undefined;
        if (typeof page === 'string' || !isPaid(page)) break;
        result = page;
        await this.journal.change(record, { result });
        evidence.settlement = await this.settle(id, page);
        if (evidence.settlement === SETTLE_PAYMENT_STATUS.SETTLED) break;
        if (evidence.settlement === SETTLE_PAYMENT_STATUS.ERROR) result = undefined;
      }
      await this.journal.change(record, { result });
    }
    if (evidence.settlement !== SETTLE_PAYMENT_STATUS.SETTLED && this.isLoggedIn())
      evidence.traces = await readTraces(record.intent);
    return this.conclude({ ...record, result }, evidence);
  }

  private async settle(paymentId: string, { dttm, ...fields }: GatewayResult) {
    if (!this.isLoggedIn()) return undefined;
    return settlePayment({ ...fields, pgwDttm: dttm, paymentId }).catch(() => undefined);
  }

  private async conclude(record: Transaction, evidence: Evidence) {
    const verdict = judge(record, evidence);
    if (isOpen(verdict)) return verdict;
    const outcome = verdict === 'done' ? 'done' : 'failed';
    const { isLeft } = this.journal.latest(record) ?? record;
    // A page that was left unpaid needs no word.
    if (outcome === 'failed' && isLeft && record.page && !record.result)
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
