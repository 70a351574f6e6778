import { useMemo } from 'react';

import { simpleFormat } from '@/core/format/money';
import { getMonth, getShorterMonth, getTimePeriod } from '@/core/language/dates';
import { useTheme } from '@/core/theme';
import { Chart } from '@/packages/billing/components/Chart/Chart';
import { createBarColorGetter, graphDataAdapter } from '../model/overviewAdapters';
import type { Bill } from '../model/records';

interface BillingGraphProps {
  /** Newest first. */
  bills: readonly Bill[];
  isLoading?: boolean;
  onBarPress: (billId: string) => void;
}

const toEntry = (bill: Bill) => ({
  ...graphDataAdapter(bill),
  customBillValueText: simpleFormat(bill.amountDue ?? {}),
});

export function BillingGraph({ bills, isLoading, onBarPress }: BillingGraphProps) {
  const { colors } = useTheme();
  const data = useMemo(() => bills.map(toEntry).reverse(), [bills]);
  const label = { color: colors.headerTitleColor };
  return (
    <Chart
      data={data}
      isLoading={isLoading}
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
