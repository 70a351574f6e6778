import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { secureStorage } from '@/platform/secureStorage';
import type { GatewayResult } from '../gateway/gatewayResult';
import { isSameWish, keyOf, type Intent } from './intent';
import type { Traces, Unplaced } from './traces';

/** A payment that the operator has made ready, and the page on which it is paid. */
export interface PaymentPageRef {
  id: string;
  url: string;
}

/** A payment or an order, from before it is sent until the customer has been told how it ended. */
export interface Transaction {
  /** That of its intent; once a new one has taken its place, the id of its own payment page. */
  key: string;
  intent: Intent;
  since: number;
  /** What the operator listed just before it was sent. All that is new since may have come of it. */
  before: Traces;
  page?: PaymentPageRef;
  /** The customer is asked whether this has paid it on another device. */
  maybePaidBy?: Unplaced;
  /** Somebody has used its page, and may have paid there. */
  isTouched?: boolean;
  /** There once the page has said that the card is charged. */
  result?: GatewayResult;
  outcome?: 'done' | 'failed';
  /** What follows its success has been done. */
  isFollowed?: boolean;
  /** The customer has walked away from it. One that a restart has cut off is shown again. */
  isLeft?: boolean;
  /** The customer has been asked about it, and a new one need not wait for it. */
  isAnswered?: boolean;
  /** The customer has seen how it ended. It is kept, since the operator's books may not know yet. */
  isTold?: boolean;
}

const SERVICE = 'unfinishedPayment';
const PREFIX = 'transactions-';
const LIFETIME = 24 * 60 * 60_000;

const report = (error: unknown) => void LoggerManager.warn(SERVICE, 'Storage failed', error);

export const isOutdated = ({ since }: Transaction) => Date.now() >= since + LIFETIME;

const isSame = (one: Transaction) => (other: Transaction) =>
  one.since === other.since && keyOf(one.intent) === keyOf(other.intent);

/**
 * For a payment page that was left, when the same thing is begun anew. The bank may still accept the
 * card there, so its payment is still looked for; new orders and a smaller debt belong to the new one.
 */
const setAside = (record: Transaction, { id }: PaymentPageRef): Transaction => ({
  ...record,
  key: id,
  before: { payments: record.before.payments },
  isLeft: true,
});

function parse<Content>(text?: string | null | void) {
  try {
    return JSON.parse(text || '') as Content;
  } catch {
    return undefined;
  }
}

/**
 * The transactions of one login: for each thing the present one and the last one told, and the pages
 * that were left for another. They are kept in plain storage; only what a page has signed goes to
 * secure storage.
 */
export class Journal {
  private records: Transaction[] = [];
  private reading?: Promise<void>;
  private writing = Promise.resolve();
  private readonly storageKey: string;

  constructor(
    owner: string,
    private readonly onChange: () => void,
  ) {
    // The keychain takes only few signs in a key.
    this.storageKey = `${PREFIX}${owner.replace(/[^\w.-]/g, '_')}`;
    void this.open();
  }

  /** Storage is read once; from then on memory is the truth. What could not be read is asked for again. */
  open = () =>
    (this.reading ??= this.read().catch((error) => {
      report(error);
      this.reading = undefined;
    }));

  all = () => this.records;

  /** The one under way, or whose end the customer hasn't seen yet. */
  find = (key: string) => this.records.find((one) => one.key === key && !one.isTold);

  /** The last one like it that the customer knows to be done. */
  findTold = (intent: Intent) =>
    this.records
      .filter((one) => isSameWish(one.intent, intent) && one.isTold && !isOutdated(one))
      .at(-1);

  /** The same record with all changes made to it since. */
  latest = (record: Transaction) => this.records.find(isSame(record));

  /** Of each thing there is one record under way and one told: this takes the place of its like. */
  put = (record: Transaction) =>
    this.update((records) => [
      ...records.flatMap((other) => {
        const isEarlier = other.since !== record.since;
        if (other.key !== record.key) return other;
        if (isEarlier && Boolean(other.isTold) !== Boolean(record.isTold)) return other;
        return isEarlier && other.page && !other.outcome ? setAside(other, other.page) : [];
      }),
      record,
    ]);

  change = (record: Transaction, changes: Partial<Transaction>) =>
    this.update((records) =>
      records.map((other) => (isSame(record)(other) ? { ...other, ...changes } : other)),
    );

  remove = (record: Transaction) =>
    this.update((records) => records.filter((other) => !isSame(record)(other)));

  private update(change: (records: Transaction[]) => Transaction[]) {
    const earlier = JSON.stringify(this.records);
    this.records = change(this.records);
    if (JSON.stringify(this.records) !== earlier) {
      this.onChange();
      this.writing = this.writing.then(() => this.write()).catch(report);
    }
    return this.writing;
  }

  private async read() {
    const kept = parse<Transaction[]>(await keyValueStorage.getItem(this.storageKey)) ?? [];
    if (kept.length === 0) return;
    // Without its result a payment is asked after on its page.
    const text = await secureStorage.getItem(this.storageKey, SERVICE).catch(report);
    const results = parse<Record<number, GatewayResult>>(text) ?? {};
    void this.update((records) => [
      ...kept
        .filter((record) => !isOutdated(record) && !records.some(isSame(record)))
        .map((record) => ({ ...record, result: results[record.since] })),
      ...records,
    ]);
  }

  private async write() {
    const { records, storageKey } = this;
    const plain = records.map((record) => ({ ...record, result: undefined }));
    const signed = records.flatMap(({ since, result }) => (result ? [[since, result]] : []));
    await Promise.all([
      plain.length > 0
        ? keyValueStorage.setItem(storageKey, JSON.stringify(plain))
        : keyValueStorage.removeItem(storageKey),
      signed.length > 0
        ? secureStorage.setItem(storageKey, JSON.stringify(Object.fromEntries(signed)), SERVICE)
        : secureStorage.removeItem(storageKey, SERVICE),
    ]);
  }
}

/** Whoever has logged out may never come back to theirs. Only for the start of the app, before any login. */
export async function forgetOldJournals() {
  const keys = await keyValueStorage.getKeys();
  for (const key of keys.filter((name) => name.startsWith(PREFIX))) {
    const records = parse<Transaction[]>(await keyValueStorage.getItem(key)) ?? [];
    if (!records.every(isOutdated)) continue;
    await keyValueStorage.removeItem(key);
    await secureStorage.removeItem(key, SERVICE);
  }
}
