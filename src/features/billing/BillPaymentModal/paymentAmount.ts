import { MINIMAL_BILLING_AMOUNT } from '@/core/config/domainConstants';

export enum BILL_PAYMENT_TYPES {
  FULL_PAYMENT = 'FULL_PAYMENT',
  PARTIAL_PAYMENT = 'PARTIAL_PAYMENT',
}

export const MIN_AMOUNT = MINIMAL_BILLING_AMOUNT;
/** Of a bill whose remaining amount is not known. */
export const MAX_AMOUNT = 100_000;

/** A point or comma before three digits parts thousands, before one or two it begins the hellers. */
function readAmount(text: string) {
  const [, crowns, hellers = '0'] =
    /^(\d+|[1-9]\d{0,2}(?:[.,]\d{3})+)(?:[.,](\d{0,2}))?$/.exec(text) ?? [];
  return crowns ? Number(`${crowns.replace(/\D/g, '')}.${hellers}`) : undefined;
}

export type JudgedAmount =
  | { amount: number; fault?: undefined }
  | { amount?: undefined; fault: 'empty' | 'invalid' | 'low' | 'high' };

/** The amount that was typed, if that much of the bill can be paid. */
export function judgeAmount(typed: string, max: number): JudgedAmount {
  const text = typed.replace(/\s/g, '');
  if (!text) return { fault: 'empty' };
  const amount = readAmount(text);
  if (amount === undefined) return { fault: 'invalid' };
  if (amount < MIN_AMOUNT) return { fault: 'low' };
  return amount > max ? { fault: 'high' } : { amount };
}
