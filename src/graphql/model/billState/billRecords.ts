import type { Maybe, Money, TimePeriod } from '../../generated/schema';

/** What these functions read of a bill, whichever query it comes from. */
export interface BillRecord {
  id: Maybe<string>;
  state: Maybe<string>;
  billDate: Maybe<string>;
  billingAccount: Maybe<{ id: Maybe<string> }>;
  billingPeriod: Maybe<TimePeriod>;
  paymentMethod: Maybe<{ name: Maybe<string> }>;
  amountDue: Maybe<Money>;
  remainingAmount: Maybe<Money>;
}

export type Bills<Bill extends BillRecord = BillRecord> = readonly Bill[] | null;

/** States that bills are compared with; the last three are beyond those that the schema names. */
export enum TBillingState {
  SENT = 'sent',
  NEW = 'new',
  ON_HOLD = 'onHold',
  PARTIALLY_PAID = 'partiallyPaid',
  SETTLED = 'settled',
  IN_PREPARE = 'inPrepare',
  OVER_PAID = 'overPaid',
  PROCESSING = 'processing',
}

export enum PaymentMethodNameEnum {
  /** The postal direct debit. */
  SIPO = 'SIPO',
}

/** Stands for the date of a bill that has none. */
export const DEFAULT_DATE = '1900-01-01T00:00:00+00:00';
