import { LoggerManager } from '@/packages/foundation/services/loggerManager';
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
  /** It is told, and kept until then only because the operator does not show it yet. */
  standsUntil?: number;
}

const SERVICE = 'unfinishedPayment';
const LIFETIME = 24 * 60 * 60_000;

/** Where storage fails, the records last as long as the app runs. */
const report = (error: unknown) => void LoggerManager.warn(SERVICE, 'Storage failed', error);

/** The transactions of one login, at most one for each thing, kept in secure storage. */
export class Journal {
  readonly loaded: Promise<void>;
  private records: Transaction[] = [];
  private readonly storageKey: string;

  constructor(
    owner: string,
    private readonly onChange: () => void,
  ) {
    // The keychain takes only few signs in a key.
    this.storageKey = `transactions-${owner.replace(/[^\w.-]/g, '_')}`;
    this.loaded = this.load().catch(report);
  }

  all = () =>
    this.records.filter(({ since, standsUntil }) => Date.now() < (standsUntil ?? since + LIFETIME));

  find = (key: string) => this.all().find(({ intent }) => keyOf(intent) === key);

  add = (record: Transaction) => this.save([...this.without(keyOf(record.intent)), record]);

  async change(key: string, changes: Partial<Transaction>) {
    const record = this.find(key);
    if (record) await this.add({ ...record, ...changes });
  }

  remove = (key: string) => this.save(this.without(key));

  private without = (key: string) => this.all().filter(({ intent }) => keyOf(intent) !== key);

  private async load() {
    const text = await secureStorage.getItem(this.storageKey, SERVICE);
    const kept = JSON.parse(text ?? '[]') as Transaction[];
    this.records = kept.filter((record) => record?.intent);
    // What has run out of time leaves the phone.
    if (kept.length > 0) await this.save(this.all());
  }

  private save(records: Transaction[]) {
    this.records = records;
    this.onChange();
    const written =
      records.length > 0
        ? secureStorage.setItem(this.storageKey, JSON.stringify(records), SERVICE)
        : secureStorage.removeItem(this.storageKey, SERVICE);
    return written.catch(report);
  }
}
