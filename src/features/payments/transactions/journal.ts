import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { exclusively } from '@/platform/exclusively';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { secureStorage } from '@/platform/secureStorage';
import type { GatewayResult } from '../gateway/gatewayResult';
import { keyOf, type Intent } from './intent';
import type { Traces } from './traces';

/** A payment that the operator has made ready, and the page on which it is paid. */
export interface PaymentPageRef {
  id: string;
  url: string;
}

/** A payment or an order, from before it is sent until the customer has been told how it ended. */
export interface Transaction {
  /** Of its intent, until another one takes its place. */
  key: string;
  intent: Intent;
  since: number;
  /** What the operator showed before it was sent. All that is new since may have come of it. */
  before: Traces;
  page?: PaymentPageRef;
  /** There once the page has said that the card is charged. */
  result?: GatewayResult;
  outcome?: 'done' | 'failed';
  /** What follows its success has been done. */
  isFollowed?: boolean;
  /** The customer has walked away from it. One that a restart has cut off is shown again. */
  isLeft?: boolean;
  /** The customer has been asked about it, and a new one need not wait for it. */
  isAnswered?: boolean;
  /** It is over, and kept only because the operator or another tab may still offer the same. */
  isTold?: boolean;
}

const SERVICE = 'unfinishedPayment';
const LIFETIME = 24 * 60 * 60_000;

const report = (error: unknown) => void LoggerManager.warn(SERVICE, 'Storage failed', error);

const isAlive = ({ since }: Transaction) => Date.now() < since + LIFETIME;

const isSame = (one: Transaction) => (other: Transaction) =>
  one.since === other.since && keyOf(one.intent) === keyOf(other.intent);

/**
 * The bank may still decide on a page that was left for another one. So it is followed by itself;
 * what else the operator shows from now on is the other's.
 */
const setAside = (record: Transaction, { id }: PaymentPageRef): Transaction => ({
  ...record,
  key: id,
  before: { payments: record.before.payments },
  isLeft: true,
});

function parse<Content>(text: string | null) {
  try {
    return JSON.parse(text ?? '') as Content;
  } catch {
    return undefined;
  }
}

/**
 * The transactions of one login: for each thing the present one and the last one told, and the pages
 * that were left for another. They are kept in plain storage, which the tabs of a browser share and
 * outlast; only what a page has signed goes to secure storage.
 */
export class Journal {
  private records: Transaction[] = [];
  private results?: Record<number, GatewayResult>;
  /** Where storage fails, the records last as long as the app runs, or until it works again. */
  private isStored = true;
  private text = '[]';
  private readonly storageKey: string;

  constructor(
    owner: string,
    private readonly onChange: () => void,
  ) {
    // The keychain takes only few signs in a key.
    this.storageKey = `transactions-${owner.replace(/[^\w.-]/g, '_')}`;
    void this.catchUp();
  }

  all = () => this.records.filter(isAlive);

  find = (key: string, isTold = false) =>
    this.all().find((one) => one.key === key && Boolean(one.isTold) === isTold);

  /** As it is by now, also if another tab has told it or put another one in its place. */
  latest = (record: Transaction) => this.all().find(isSame(record));

  /** Takes the place of an earlier one of the same thing that is not told, or is told like it. */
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

  /** Takes over what has been written since, also by other tabs, and lets go of what is too old. */
  catchUp = () => this.update((records) => records);

  private update(change: (records: Transaction[]) => Transaction[]) {
    this.show(change(this.all()));
    return exclusively(this.storageKey, async () => {
      const kept = await this.read();
      const records = change(kept.filter(isAlive));
      this.show(records);
      if (!this.isStored || this.text !== JSON.stringify(kept)) await this.write(records);
    });
  }

  private show(records: Transaction[]) {
    const text = JSON.stringify(records);
    if (text === this.text) return;
    this.text = text;
    this.records = records;
    this.onChange();
  }

  private async read() {
    if (!this.isStored) return this.records;
    try {
      const kept = parse<Transaction[]>(await keyValueStorage.getItem(this.storageKey)) ?? [];
      if (kept.length > 0) this.results ??= await this.readResults();
      return kept
        .filter((record) => record?.key)
        .map((record) => ({ ...record, result: this.results?.[record.since] }));
    } catch (error) {
      report(error);
      // What could not be read may still be there, and is lost only to something newer.
      this.isStored = this.records.length === 0;
      return this.records;
    }
  }

  /** Without its result a payment is asked after on its page. */
  private async readResults(): Promise<Record<number, GatewayResult>> {
    const text = await secureStorage.getItem(this.storageKey, SERVICE).catch(report);
    return parse(text ?? null) ?? {};
  }

  private async write(records: Transaction[]) {
    const { storageKey } = this;
    const plain = records.map((record) => ({ ...record, result: undefined }));
    const signed = records.flatMap(({ since, result }) => (result ? [[since, result]] : []));
    this.results = Object.fromEntries(signed);
    try {
      await Promise.all([
        plain.length > 0
          ? keyValueStorage.setItem(storageKey, JSON.stringify(plain))
          : keyValueStorage.removeItem(storageKey),
        signed.length > 0
          ? secureStorage.setItem(storageKey, JSON.stringify(this.results), SERVICE)
          : secureStorage.removeItem(storageKey, SERVICE),
      ]);
      this.isStored = true;
    } catch (error) {
      report(error);
      this.isStored = false;
    }
  }
}
