/*
 * Shows the chart with a few bills, with many, while loading and after a failure.
 */
import type { Sample } from '@/packages/foundation/sample';
import { dayjs } from '@/packages/foundation/services/dateLibrary';
import { Chart } from './Chart';

const bills = (values: number[]) =>
  values.map((value, id) => ({
    id,
    value,
    currency: 'Kč',
    startDate: dayjs('2023-10-05').add(id, 'month').format(),
    endDate: dayjs('2023-11-04').add(id, 'month').format(),
  }));

/**
 * Includes a zero and a negative bill, and has fewer than twelve months, so empty ones are added.
 */
const few = bills([820, 640, 0, -120, 990, 710]);
/**
 * Thirty exceeds the default limit of 24. The remainder gives varied but repeatable values from
 * 500 to 1099.
 */
const many = bills(Array.from({ length: 30 }, (_, month) => 500 + ((month * 137) % 600)));

export const FewBills: Sample = ({ report }) => (
  <Chart data={few} isLastBarExpanded onBarPress={report('onBarPress')} />
);

export const ManyBills: Sample = ({ report }) => (
  <Chart data={many} onBarPress={report('onBarPress')} />
);

export const Loading: Sample = () => <Chart isLoading />;

export const Failed: Sample = ({ report }) => (
  <Chart isError onTryAgainPress={report('onTryAgainPress')} />
);
