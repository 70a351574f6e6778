import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { secureStorage } from '@/platform/secureStorage';
import type { GatewayResult } from '../gateway/gatewayResult';
import { keyOf, type Intent } from './intent';

/** A payment that the operator has made ready, and the page on which it is paid. */
export interface PaymentPageRef {
  id: string;
  url: string;
}

/** A payment or an order, from before it is sent until the customer has been told how it ended. */
export interface Transaction {
  intent: Intent;
  /** Also fixes its end, if nothing else ends it. */
  since: number;
  /** The traces of such things that the operator had before this one was sent. */
  seen: string[];
  /** Until then a call may still be on its way, so that finding nothing proves nothing. */
  doubtUntil: number;
  page?: PaymentPageRef;
  /** There once the page has said that the card is charged. */
  result?: GatewayResult;
  outcome?: 'done' | 'failed';
  /** What follows its success has been done. */
  isFollowed?: boolean;
  /** The customer has walked away from it. One that a restart has cut off is shown again. */
  isLeft?: boolean;
  /** It is told, and kept until then only because the operator or another tab may still offer it. */
  standsUntil?: number;
}

const SERVICE = 'unfinishedPayment';
const LIFETIME = 24 * 60 * 60_000;

/** Where storage fails, the records last as long as the app runs. */
const report = (error: unknown) => void LoggerManager.warn(SERVICE, 'Storage failed', error);

const hasKey = (key: string) => (record: Transaction) => keyOf(record.intent) === key;

const isAlive = ({ since, standsUntil }: Transaction) =>
  Date.now() < (standsUntil ?? since + LIFETIME);

const replace = (records: Transaction[], key: string, record?: Transaction) => [
  ...records.filter((other) => isAlive(other) && !hasKey(key)(other)),
  ...(record ? [record] : []),
];

/**
 * The transactions of one login, at most one for each thing. They are kept in plain storage, which
 * the tabs of a browser share and outlast; only what a page has signed goes to secure storage.
 */
export class Journal {
  readonly loaded: Promise<void>;
  private records: Transaction[] = [];
  private lastUse: Promise<void> = Promise.resolve();
  private readonly storageKey: string;

  constructor(
    owner: string,
    private readonly onChange: () => void,
  ) {
    // The keychain takes only few signs in a key.
    this.storageKey = `transactions-${owner.replace(/[^\w.-]/g, '_')}`;
    this.loaded = this.withStorage(() => this.load());
  }

  all = () => this.records.filter(isAlive);

  find = (key: string) => this.all().find(hasKey(key));

  add = (record: Transaction) => this.save(keyOf(record.intent), record);

  async change(key: string, changes: Partial<Transaction>) {
    const record = this.find(key);
    if (record) await this.add({ ...record, ...changes });
  }

  remove = (key: string) => this.save(key);

  /** Takes over what another tab has begun or learnt of this thing. */
  catchUp = (key: string) =>
    this.withStorage(async () => {
      const kept = (await this.read()).filter(isAlive).find(hasKey(key));
      const own = this.find(key);
      if (!kept || (own && own.since > kept.since)) return;
      const doubtUntil = Math.max(own?.doubtUntil ?? 0, kept.doubtUntil);
      const record = own?.since === kept.since ? { ...kept, ...own, doubtUntil } : kept;
      this.show(replace(this.records, key, record));
    });

  private async load() {
    const kept = await this.read();
    if (kept.length === 0) return;
    // Without its result a payment is asked after on its page.
    const text = await secureStorage.getItem(this.storageKey, SERVICE).catch(report);
    const results = JSON.parse(text ?? '{}') as Record<number, GatewayResult>;
    const alive = kept.filter(isAlive);
    this.show(alive.map((record) => ({ ...record, result: results[record.since] })));
    // What has run out of time leaves the phone.
    if (alive.length < kept.length) await this.write(alive);
  }

  private save(key: string, record?: Transaction) {
    this.show(replace(this.records, key, record));
    return this.withStorage(async () => this.write(replace(await this.read(), key, record)));
  }

  private show(records: Transaction[]) {
    this.records = records;
    this.onChange();
  }

  private async read() {
    const text = await keyValueStorage.getItem(this.storageKey);
    try {
      return (JSON.parse(text ?? '[]') as Transaction[]).filter((record) => record?.intent);
    } catch {
      return [];
    }
  }

  private async write(records: Transaction[]) {
    const { storageKey } = this;
    const plain = records.map((record) => ({ ...record, result: undefined }));
    const signed = this.all().flatMap(({ since, result }) => (result ? [[since, result]] : []));
    await Promise.all([
      plain.length > 0
        ? keyValueStorage.setItem(storageKey, JSON.stringify(plain))
        : keyValueStorage.removeItem(storageKey),
      signed.length > 0
        ? secureStorage.setItem(storageKey, JSON.stringify(Object.fromEntries(signed)), SERVICE)
        : secureStorage.removeItem(storageKey, SERVICE),
    ]);
  }

  private withStorage = (use: () => Promise<void>) =>
    (this.lastUse = this.lastUse.then(use).catch(report));
}
