/*
 * Totals what bills ask for and what was paid in excess. Both sums share one helper, which counts
 * a missing amount as 0.
 */
import { DEFAULT_MONEY_UNIT } from '@/core/config/domainConstants';
import { sumMoney } from '@/core/format/crowns';
import type { Money } from '../../generated/schema';
import { type Bills, TBillingState } from './billRecords';
import { getLatestBills } from './findBills';

type Amounts = readonly (Money | null | undefined)[];

const sum = (amounts: Amounts) => sumMoney(amounts.map((amount) => amount?.value ?? 0));

export function getUnpaidAmount(bills?: Bills): Money | undefined {
  const amounts = bills?.map(({ amountDue }) => amountDue) ?? [];
  const last = amounts.at(-1);
  // No bills, or a single one without an amount, give undefined rather than a zero sum.
  if (amounts.length < 2) return last ?? undefined;
  return { value: sum(amounts), unit: last ? last.unit : DEFAULT_MONEY_UNIT.toUpperCase() };
}

/** What the customer has paid beyond the latest settled bills. */
export function getOverpaidAmount(bills: Bills | undefined, billingAccountIds: readonly string[]) {
  const settled = getLatestBills(bills, billingAccountIds, TBillingState.SETTLED) ?? [];
  // Credit is negative: remaining amounts of -300 and 100 sum to -200, so 200 is returned, while a
  // net debt gives 0.
  return Math.max(0, -sum(settled.map(({ remainingAmount }) => remainingAmount)));
}
