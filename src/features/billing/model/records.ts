import { DEFAULT_MONEY_UNIT } from '@/core/config/domainConstants';
import { simpleFormat } from '@/core/format/money';
import type { TMF666BillingAccount, TMF678CustomerBill } from '@/graphql/generated/schema';

export type Bill = TMF678CustomerBill;
export type Payer = Pick<TMF666BillingAccount, 'id' | 'name' | 'billStructure'>;

/** The period of a billing account that has not been billed yet. */
export const getCycle = (payer?: Payer) => payer?.billStructure?.cycleSpecification?.validFor;

/** With its hellers: what is owed is named exactly, unlike a price. */
export const formatCrowns = (value?: number | null, fractionDigits?: number) =>
  simpleFormat({ value, unit: DEFAULT_MONEY_UNIT }, fractionDigits);

/** To the hundredth, free of what binary fractions add. */
export const sum = (values: readonly number[]) =>
  Number(values.reduce((total, value) => total + value, 0).toFixed(2));
