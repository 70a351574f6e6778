/*
 * Turns bills into what the overview draws: chart points, cards and bar colours. The card and the
 * bar colour both rest on judgeBill, so they cannot disagree about the state of a bill.
 */
import { getMonth } from '@/core/language/dates';
import { Colors } from '@/core/theme';
import type { AppThemeColors } from '@/core/theme/themes';
import { judgeBill } from '@/graphql/model/billState/billingCardState';
import { getBarBorder, type GetBarStyle } from '@/packages/billing/components/Chart/Bars';
import { getYear } from '@/packages/billing/core/dateFormatters';
import { ContentImportance } from '@/packages/framework/contentImportance';
import type { Bill } from './records';

/**
 * Missing fields become empty text, 0 or undefined, so the chart gets no null. The value is the
 * whole amount due, whatever has been paid of it.
 */
export const graphDataAdapter = ({ id, billingPeriod, amountDue }: Bill) => ({
  id: id ?? '',
  startDate: billingPeriod?.startDateTime ?? '',
  endDate: billingPeriod?.endDateTime ?? '',
  issueDate: billingPeriod?.startDateTime ?? undefined,
  value: amountDue?.value ?? 0,
  currency: amountDue?.unit ?? '',
});

/** The card of an issued bill. */
export function billingCardDataAdapter(bill: Bill) {
  // The amount is the judged one: a partially paid bill for 1 198 with 400 left shows 400.
  const { card, amount } = judgeBill(bill);
  const start = bill.billingPeriod?.startDateTime;
  return {
    id: bill.id,
    billingAccountId: bill.billingAccount?.id,
    leftHeaderText: start ? String(getYear(start)) : '',
    rightHeaderText: card.stateText,
    importance: card.stateImportance,
    mainLeftText: start ? getMonth(start) : '',
    mainRightTextImportance: card.amountImportance,
    amount,
    footer: { showRouter: true, showPhone: true, showTv: true },
  };
}

/** Red for a bill that is still to be paid. */
export function createBarColorGetter(
  colors: AppThemeColors,
  bills: ReadonlyMap<string, Bill>,
): GetBarStyle {
  const fills: Partial<Record<ContentImportance, string>> = {
    [ContentImportance.Ok]: colors.alert.positive,
    [ContentImportance.Neutral]: Colors.transparent,
  };
  // The id is made a string to match the keys of the map. A bar without a bill, or with an
  // importance not listed above, takes the critical colour.
  return (bar) => {
    const bill = bills.get(String(bar.data.id));
    const fill = bill && fills[judgeBill(bill).card.stateImportance];
    return { fillColor: fill ?? colors.alert.critical, style: getBarBorder(colors, bar) };
  };
}
