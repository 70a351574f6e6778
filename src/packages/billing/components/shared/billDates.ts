import type { DateInput } from '@/packages/foundation/services/dateLibrary';
import { getMonth, getTimePeriod, getYear } from '../../core/dateFormatters';

export interface BillDates {
  startDate?: string;
  endDate?: string;
  issueDate?: string;
  /** Without an issue date, the start of the period dates the bill in place of its end. */
  isStartDateBillDate?: boolean;
}

export interface CardDateFormatters {
  getTimePeriod: (start: DateInput, end: DateInput) => string;
  getYear: (date: DateInput) => string | number;
  getMonth: (date: DateInput) => string;
}

export const getBillDate = ({ startDate, endDate, issueDate, isStartDateBillDate }: BillDates) =>
  issueDate || (isStartDateBillDate ? startDate : endDate);

export const functionOr = <Formatter>(given: Formatter | undefined, usual: Formatter) =>
  typeof given === 'function' ? given : usual;

let last: { given: unknown[]; formatters: CardDateFormatters } | undefined;

/** The caller's formatters, filled up with the package's; the same record for the same three. */
export function getDateFormatters(
  period?: CardDateFormatters['getTimePeriod'],
  year?: CardDateFormatters['getYear'],
  month?: CardDateFormatters['getMonth'],
) {
  const given = [period, year, month];
  if (!last?.given.every((formatter, index) => formatter === given[index])) {
    const formatters = {
      getTimePeriod: functionOr(period, getTimePeriod),
      getYear: functionOr(year, getYear),
      getMonth: functionOr(month, getMonth),
    };
    last = { given, formatters };
  }
  return last.formatters;
}

/** The three texts by which a card dates its bill. */
export function dateBill(bill: BillDates & Partial<CardDateFormatters>) {
  const format = getDateFormatters(bill.getTimePeriod, bill.getYear, bill.getMonth);
  const date = getBillDate(bill);
  return {
    year: format.getYear(date),
    month: format.getMonth(date),
    timePeriod: format.getTimePeriod(bill.startDate, bill.endDate),
  };
}
