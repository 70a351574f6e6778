import { selectIsLoggedIn, selectUserId } from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';
import { queryClient } from '@/graphql/client/queryClient';
import { SettlementRefused, settlePayment } from '@/graphql/payments/settlePayment';
import { isPaid, isUnpaid, PaymentStatus, type GatewayResult } from '../gateway/gatewayResult';
import { readCharge } from './charge';
import { isBlocking, isPayment, isSameIntent, keyOf } from './intent';
import { Journal, type Transaction } from './journal';
import { askPage } from './PageProbe';
import type { Request } from './request';
import { followSuccess } from './sequel';
import { readTraces, readTracesBefore } from './traces';

export type Stage =
  | 'done'
  /** Nothing was ordered or charged; after the page, because of the card or of the customer. */
  | 'failed'
  | 'refused'
  | 'cancelled'
  /** Nothing was sent, since the operator has such an order already. */
  | 'standing'
  /** Nothing was sent, since it is no longer what the customer has been shown. */
  | 'changed'
  | 'page'
  /** The page has failed in front of the customer. */
  | 'unreachable'
  /** The page has taken the card, and the operator has not confirmed it. */
  | 'unsettled'
  | 'unknown';

export interface Progress<Answer = unknown> {
  stage: Stage;
  /** Missing where nothing was sent. */
  record?: Transaction;
  answer?: Answer;
  /** It was sent in this very step. */
  isNew?: boolean;
}

/** For how long an unanswered call, and a payment page that was used, may still take effect. */
const CALL_DOUBT = 2 * 60_000;
const PAGE_DOUBT = 10 * 60_000;
/** For so long the operator may go on asking for a payment that was made up for. */
const UNTIL_BOOKED = 31 * 60_000;
/** For so long a cart that was ordered is known, should another tab still show it. */
const CART_LIFE = 24 * 60 * 60_000;

const isInDoubt = ({ doubtUntil }: Transaction) => Date.now() < doubtUntil;

/** With these statuses a service has broken off, or been given up on, at an unknown point. */
function isFinalError(error: unknown) {
  const status = (error as { response?: { status?: number } } | undefined)?.response?.status;
  return status !== undefined && ![408, 500, 502, 504].includes(status);
}

// After the screens have let go of the cart that is now gone.
const refreshAll = () => setTimeout(() => void queryClient.invalidateQueries());

/**
 * Every payment and order of one login goes through here. A thing is sent only once it is known
 * that the last one of its key came to nothing, and the steps of one key run one after another.
 */
export class Gate {
  readonly journal: Journal;
  private readonly turns = new Map<string, Promise<unknown>>();
  private readonly holds = new Set<{ key: string }>();
  private readonly listeners = new Set<() => void>();
  private unattended: Transaction[] = [];

  constructor(private readonly owner: string) {
    this.journal = new Journal(owner, () => this.announce());
  }

  /** @param overruled an undecided transaction that the customer knowingly gives up */
  begin<Answer>(request: Request<Answer>, overruled?: Transaction) {
    const key = keyOf(request.intent);
    return this.inTurn(key, async (): Promise<Progress<Answer>> => {
      await this.journal.catchUp(key);
      const earlier = this.journal.find(key);
      if (!earlier || isBlocking(request.intent)) return this.send(request);
      if (earlier.standsUntil) return this.beginAfter(earlier, request);
      const found = await this.inquire(key);
      const stage = found === 'page' ? this.judgeOpenPage(earlier, request) : found;
      const isOverruled =
        overruled?.since === earlier.since && stage !== 'done' && stage !== 'page';
      if (isOverruled || ['failed', 'refused', 'cancelled'].includes(stage)) {
        await this.journal.remove(key);
        return this.send(request);
      }
      return this.tell(key, stage);
    });
  }

  /** Finds out how a transaction stands, and sends nothing new. */
  resume = (key: string) =>
    this.inTurn(key, async (): Promise<Progress<never>> => {
      // One that has been told is as good as gone.
      if (this.journal.find(key)?.standsUntil) return { stage: 'failed' };
      return this.tell(key, await this.inquire(key));
    });

  /** The same for one that nobody is looking at. A page that was left unpaid needs no word. */
  lookAfter = (key: string) =>
    this.inTurn(key, async () => {
      if (this.isHeld(key)) return;
      const stage = await this.inquire(key);
      const record = this.journal.find(key);
      if (stage === 'done') await this.follow(key);
      if (stage === 'page' && record?.isLeft && !isInDoubt(record)) await this.journal.remove(key);
    });

  /** The payment page has sent the customer back. */
  takeResult = (key: string, result: GatewayResult) =>
    this.inTurn(key, async () => this.tell(key, await this.readResult(key, result)));

  /** The customer has done something on the payment page, which may be the charge. */
  notePageUse = (key: string) => this.journal.change(key, { doubtUntil: Date.now() + PAGE_DOUBT });

  /** The customer has been told the outcome, or nothing can have come of it. */
  end({ intent, since }: Transaction, refresh?: Request['refresh']) {
    const key = keyOf(intent);
    return this.inTurn(key, async () => {
      const record = this.journal.find(key);
      if (record?.since !== since || record.standsUntil || !this.isLoggedIn()) return;
      await this.follow(key, refresh);
      const standsFor = intent.cartId ? CART_LIFE : intent.kind === 'repayment' && UNTIL_BOOKED;
      if (record.outcome === 'done' && standsFor)
        await this.journal.change(key, { standsUntil: Date.now() + standsFor });
      else await this.journal.remove(key);
    });
  }

  /** A dialog shows this key until it calls what is returned. */
  hold(key: string) {
    const hold = { key };
    const mark = () => {
      // Nobody has walked away from a dialog that the end of the login closes.
      void this.journal.change(key, { isLeft: this.isLoggedIn() && !this.isHeld(key) });
      this.announce();
    };
    this.holds.add(hold);
    mark();
    return () => void (this.holds.delete(hold) && mark());
  }

  /** The transactions that no dialog shows. */
  getUnattended = () => this.unattended;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  /** After a success that has been told and still stands. */
  private async beginAfter<Answer>({ intent }: Transaction, request: Request<Answer>) {
    if (!intent.cartId) return { stage: 'standing' as const };
    if (intent.cartId !== request.intent.cartId) return this.send(request);
    // This tab's purchase ends as well, without what the first one has set going.
    const ordered = { ...intent, isReported: false, isESim: false };
    const key = keyOf(intent);
    await this.journal.change(key, { intent: ordered, standsUntil: undefined, isFollowed: false });
    return this.tell(key, 'done');
  }

  private async send<Answer>(request: Request<Answer>): Promise<Progress<Answer>> {
    const { intent } = request;
    const key = keyOf(intent);
    const traces = this.isLoggedIn() && (await readTracesBefore(intent).catch(() => undefined));
    if (!traces || !this.isLoggedIn()) return { stage: 'failed' };
    if (traces.some(({ isStanding }) => isStanding)) {
      // The screen that offered it was behind.
      request.refresh?.();
      return { stage: 'standing' };
    }
    const isAsShown = request.isAsShown ? await request.isAsShown().catch(() => undefined) : true;
    if (isAsShown === false) return { stage: 'changed' };
    if (!isAsShown || !this.isLoggedIn()) return { stage: 'failed' };

    const since = Date.now();
    const seen = traces.map(({ id }) => id);
    const write = (more: Pick<Transaction, 'doubtUntil' | 'page'>) =>
      this.journal.add({ intent, since, seen, isLeft: !this.isHeld(key), ...more });
    if (!request.isHarmless) await write({ doubtUntil: since + CALL_DOUBT });

    let reply;
    try {
      reply = await request.send();
    } catch (error) {
      if (isFinalError(error)) await this.journal.change(key, { doubtUntil: 0 });
      return { ...this.tell(key, await this.inquire(key)), isNew: true };
    }
    if (reply.stage === 'page') await write({ page: reply.page, doubtUntil: 0 });
    else await this.close(key, reply.stage);
    return { ...reply, ...this.tell(key, reply.stage), isNew: true };
  }

  private async inquire(key: string): Promise<Stage> {
    const record = this.journal.find(key);
    if (!record || record.outcome === 'failed') return 'failed';
    if (!this.isLoggedIn()) return 'unknown';
    if (record.outcome === 'done') return 'done';
    if (record.result) return this.settle(key);

    if (record.page) {
      const said = await askPage(record.page.url);
      if (said === 'open') return 'page';
      if (said) return this.readResult(key, said);
      return (await this.askBooks(key, record)) ?? 'unknown';
    }
    const trace = await this.findTrace(record);
    if (trace?.isTaken) return this.close(key, 'done');
    // An order that waits for a payment whose address was lost can never be paid.
    return trace || (trace === null && !isInDoubt(record)) ? this.close(key, 'failed') : 'unknown';
  }

  /** The same page serves the same intent; for another one it must be certain to stay unpaid. */
  private judgeOpenPage(earlier: Transaction, { intent }: Request): Stage {
    if (isSameIntent(earlier.intent, intent)) return 'page';
    return isInDoubt(earlier) ? 'unknown' : 'failed';
  }

  /** Null if the operator knows nothing of it; nothing if it could not be asked. */
  private async findTrace({ intent, seen }: Transaction) {
    const traces = this.isLoggedIn() ? await readTraces(intent).catch(() => undefined) : undefined;
    const added = traces?.filter(({ id }) => !seen.includes(id));
    return added && (added.find(({ isTaken }) => isTaken) ?? added[0] ?? null);
  }

  /** For when a page or its settlement says nothing: both are over after a while. */
  private async askBooks(key: string, record: Transaction) {
    if ((await this.findTrace(record))?.isTaken) return this.close(key, 'done');
    const charge = this.isLoggedIn() && (await readCharge(record).catch(() => undefined));
    // Without its own result, a completed payment may be another one of the same amount.
    if (charge === 'completed' && record.result && isPayment(record.intent))
      return this.close(key, 'done');
    const isUncharged = charge === 'none' && !record.result && !isInDoubt(record);
    return isUncharged || charge === 'returned' ? this.close(key, 'failed') : undefined;
  }

  private async readResult(key: string, result: GatewayResult) {
    if (isPaid(result)) {
      await this.journal.change(key, { result });
      return this.settle(key);
    }
    if (!isUnpaid(result)) {
      await this.notePageUse(key);
      return 'unknown';
    }
    await this.close(key, 'failed');
    return result.paymentStatus === PaymentStatus.PAYMENT_DENIED ? 'refused' : 'cancelled';
  }

  private async settle(key: string): Promise<Stage> {
    const record = this.journal.find(key);
    if (!record?.result || !this.isLoggedIn()) return 'unknown';
    const { dttm, ...fields } = record.result;
    try {
      await settlePayment({ ...fields, pgwDttm: dttm, paymentId: record.page?.id });
    } catch (error) {
      const undecided = error instanceof SettlementRefused ? 'unknown' : 'unsettled';
      return (await this.askBooks(key, record)) ?? undecided;
    }
    return this.close(key, 'done');
  }

  private async close(key: string, outcome: 'done' | 'failed') {
    await this.journal.change(key, { outcome, result: undefined });
    return outcome;
  }

  /** Once for a success. Under another login, or none, it waits for its owner. */
  private async follow(key: string, refresh: () => unknown = refreshAll) {
    const record = this.journal.find(key);
    if (record?.outcome !== 'done' || record.isFollowed || !this.isLoggedIn()) return;
    followSuccess(record.intent);
    refresh();
    await this.journal.change(key, { isFollowed: true });
  }

  private tell = (key: string, stage: Stage) => ({ stage, record: this.journal.find(key) });

  private inTurn<Result>(key: string, step: () => Promise<Result>) {
    const turn = (this.turns.get(key) ?? this.journal.loaded).then(step, step);
    this.turns.set(key, turn);
    return turn;
  }

  private isLoggedIn = () =>
    selectIsLoggedIn(store.getState()) && (selectUserId(store.getState()) ?? '') === this.owner;

  private isHeld = (key: string) => [...this.holds].some((hold) => hold.key === key);

  private announce() {
    this.unattended = this.journal
      .all()
      .filter(({ intent, standsUntil }) => !standsUntil && !this.isHeld(keyOf(intent)));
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
