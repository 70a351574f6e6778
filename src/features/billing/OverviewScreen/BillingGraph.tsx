/*
 * Turns bills into the bars of a chart and reports a pressed bar as a bill id. Bills that lack
 * either end of their period are left out before the rest become chart entries.
 */
import { useMemo } from 'react';

import { formatMoney } from '@/core/format/crowns';
import { getMonth, getShorterMonth, getTimePeriod } from '@/core/language/dates';
import { useTheme } from '@/core/theme';
import { Chart } from '@/packages/billing/components/Chart/Chart';
import { createBarColorGetter, graphDataAdapter } from '../model/overviewAdapters';
import type { Bill } from '../model/records';

interface BillingGraphProps {
  /** Newest first. */
  bills: readonly Bill[];
  onBarPress: (billId: string) => void;
}

/** A bill without one has no place among the months. */
const hasPeriod = ({ billingPeriod }: Bill) =>
  billingPeriod?.startDateTime && billingPeriod.endDateTime;

/**
 * The text is set after the spread, so it wins over a field of that name from the adapter.
 */
const toEntry = (bill: Bill) => ({
  ...graphDataAdapter(bill),
  customBillValueText: formatMoney(bill.amountDue),
});

export function BillingGraph({ bills, onBarPress }: BillingGraphProps) {
  const { colors } = useTheme();
  // Bills for March, February and January become January, February, March. reverse works in place,
  // but on the array that map has just made, so the prop keeps its order.
  const data = useMemo(() => bills.filter(hasPeriod).map(toEntry).reverse(), [bills]);
  const label = { color: colors.headerTitleColor };
  return (
    <Chart
      data={data}
      getMonth={getMonth}
      getShortMonth={getShorterMonth}
      getTimePeriod={getTimePeriod}
      getBarStyle={createBarColorGetter(
        colors,
        new Map(bills.map((bill) => [String(bill.id), bill])),
      )}
      onBarPress={({ id }) => onBarPress(String(id))}
      yearStyle={label}
      verticalLabelsTextStyle={label}
    />
  );
}
