import type { StyleProp, TextStyle } from 'react-native';

import type { DateInput } from '@/packages/foundation/services/dateLibrary';
import * as usual from '../../core/dateFormatters';
import { functionOr, getBillDate, type BillDates } from '../shared/billDates';

/** A bill as the chart takes it. Further fields are kept and handed back. */
export interface ChartEntry {
  id?: string | number;
  /** Missing for a month without a bill. */
  value?: number;
  currency?: string;
  startDate?: string;
  endDate?: string;
  issueDate?: string;
  isCurrencyFirst?: boolean;
  /** Takes the place of the amount in the bubble. */
  customBillValueText?: string;
  timePeriodStyle?: StyleProp<TextStyle>;
}

export interface Bar extends ChartEntry {
  timePeriod: string;
  month: string;
  shortMonth: string;
  /** "1" for January. */
  monthNumber: string;
  year: string | number;
}

type Formatter<Result = string> = (date: DateInput, bill: BillDates) => Result;

export interface FormattingConfig {
  isStartDateBillDate?: boolean;
  getTimePeriod: (start: DateInput, end: DateInput, bill: BillDates) => string;
  getYear: Formatter<string | number>;
  getMonth: Formatter;
  getShortMonth: Formatter;
  getMonthNumber: Formatter;
}

/** The caller's formatters, filled up with the package's. */
export const getFormattingConfig = (
  isStartDateBillDate?: boolean,
  getTimePeriod?: FormattingConfig['getTimePeriod'],
  getYear?: FormattingConfig['getYear'],
  getMonth?: Formatter,
  getShortMonth?: Formatter,
  getMonthNumber?: Formatter,
): FormattingConfig => ({
  isStartDateBillDate,
  getTimePeriod: functionOr(getTimePeriod, usual.getTimePeriod),
  getYear: functionOr(getYear, usual.getYear),
  getMonth: functionOr(getMonth, usual.getMonth),
  getShortMonth: functionOr(getShortMonth, usual.getShortMonth),
  getMonthNumber: functionOr(getMonthNumber, usual.getMonthNumber),
});

const earlier = (date: DateInput, months: number) =>
  usual.subtractMonthsFromDate(date, months).format('YYYY-MM-DD');

function monthBefore({ startDate, issueDate }: ChartEntry, months: number): ChartEntry {
  return {
    startDate: earlier(startDate, months),
    endDate: earlier(startDate, months - 1),
    issueDate: issueDate && earlier(issueDate, months),
  };
}

function toBar(entry: ChartEntry, config: FormattingConfig): Bar {
  const { startDate, endDate, issueDate } = entry;
  const bill = { startDate, endDate, issueDate, isStartDateBillDate: config.isStartDateBillDate };
  const date = getBillDate(bill);
  return {
    ...entry,
    timePeriod: config.getTimePeriod(startDate, endDate, bill),
    month: config.getMonth(date, bill),
    shortMonth: config.getShortMonth(date, bill),
    monthNumber: config.getMonthNumber(date, bill),
    year: config.getYear(date, bill),
  };
}

/** The newest bills, after as many empty months as it takes; a bound of 0 is none. */
export function getDataFormatted(
  data: readonly ChartEntry[] = [],
  minNumberOfBars = 0,
  maxNumberOfBars = 0,
  config = getFormattingConfig(),
) {
  const [oldest] = data;
  if (!oldest) return [];
  const bills = maxNumberOfBars > 0 ? data.slice(-maxNumberOfBars) : data;
  const missing = bills.length < data.length ? 0 : minNumberOfBars - data.length;
  const empty = Array.from({ length: missing }, (_, index) => monthBefore(oldest, missing - index));
  return [...empty, ...bills].map((entry) => toBar(entry, config));
}

/** Whether the bar is the January that a year begins with. */
export const beginsYear = (bars: Bar[], index: number) =>
  Number(bars[index]?.monthNumber) === 1 && bars[index]?.year !== bars[index - 1]?.year;

/** An overpaid bill has this height whatever its amount. */
const NEGATIVE_PERCENT = 28;

/** How high each bar is filled, in percent of the highest. */
export function getBarPercents(bars: ChartEntry[]) {
  const values = bars.map(({ value = 0 }) => value);
  const largest = Math.max(0, ...values);
  return values.map((value) => (value < 0 ? NEGATIVE_PERCENT : largest && (value / largest) * 100));
}
