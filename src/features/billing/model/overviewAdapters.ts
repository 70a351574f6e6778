import { getMonth } from '@/core/language/dates';
import { Colors } from '@/core/theme';
import type { AppThemeColors } from '@/core/theme/themes';
import { getBillingStateProps } from '@/graphql/model/billState/billingCardState';
import { TBillingState } from '@/graphql/model/billState/billRecords';
import { getBarBorder, type GetBarStyle } from '@/packages/billing/components/Chart/Bars';
import { getYear } from '@/packages/billing/core/dateFormatters';
import type { Bill } from './records';

export const graphDataAdapter = ({ id, billingPeriod, amountDue }: Bill) => ({
  id: id ?? '',
  startDate: billingPeriod?.startDateTime ?? '',
  endDate: billingPeriod?.endDateTime ?? '',
  issueDate: billingPeriod?.startDateTime ?? undefined,
  value: amountDue?.value ?? 0,
  currency: amountDue?.unit ?? '',
});

/** The card of an issued bill, which is judged by what was billed and not by what remains. */
export function billingCardDataAdapter(bill: Bill) {
  const { card, amount } = getBillingStateProps(bill.state, bill.amountDue);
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

/** Green for a settled bill, red for any other that has been issued. */
export function createBarColorGetter(
  colors: AppThemeColors,
  bills: ReadonlyMap<string, Bill>,
): GetBarStyle {
  const fills: Partial<Record<string, string>> = {
    [TBillingState.SETTLED]: colors.alert.positive,
    [TBillingState.NEW]: Colors.transparent,
  };
  return (bar) => ({
    fillColor: fills[bills.get(String(bar.data.id))?.state ?? ''] ?? colors.alert.critical,
    style: getBarBorder(colors, bar),
  });
}
