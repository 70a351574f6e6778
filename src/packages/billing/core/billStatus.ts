import { Translator } from '@/packages/foundation/services/translator';

/** The states that a bill can be in. */
export const Bill_Status = Object.freeze({
  SENT: 'sent',
  SETTLED: 'settled',
  PARTIALLY_PAID: 'partiallyPaid',
  NEW: 'new',
  ON_HOLD: 'onHold',
  VALIDATED: 'validated',
  OVERDUE: 'overdue',
});

export type BillStatus = (typeof Bill_Status)[keyof typeof Bill_Status];

/** The catalogue keys of the states that have a tag. */
export const billStatusKeys: Partial<Record<string, string>> = {
  [Bill_Status.SENT]: 'billing_card_tag_processing_payment',
  [Bill_Status.NEW]: 'billing_card_tag_unpaid',
  [Bill_Status.PARTIALLY_PAID]: 'billing_card_tag_partially_paid',
  [Bill_Status.SETTLED]: 'billing_card_tag_paid',
  [Bill_Status.OVERDUE]: 'billing_card_tag_overdue',
};

/** Whether the bill waits for its due date. */
export const isDue = (status?: string) =>
  status === Bill_Status.ON_HOLD || status === Bill_Status.VALIDATED;

/** The name of a state in the current language; "Due" is the same in all. */
export function getBillStatusName(status = '') {
  if (isDue(status)) return 'Due';
  const key = billStatusKeys[status];
  return key && Translator.translate(key);
}
