/*
 * Turns dates into the texts and numbers by which bills are dated. Month names come from
 * dateTransformer, while days and years are read from readDay.
 */
import { dateCurrencyFromatter } from '@/packages/foundation/services/dateCurrencyFromatter';
import { readDay, type DateInput } from '@/packages/foundation/services/dateLibrary';

/**
 * Taken off their object once, when the module loads, so dateTransformer is called without it as
 * this.
 */
const { dateTransformer, dateFormats } = dateCurrencyFromatter;

export const getMonth = (date: DateInput) => dateTransformer(date, dateFormats.monthName);

/** "1" for January. */
export const getMonthNumber = (date: DateInput) =>
  dateTransformer(date, dateFormats.monthShortNumber);

export const getShortMonth = (date: DateInput) => dateTransformer(date, dateFormats.monthShortName);

const dayAndMonth = (date: DateInput) => `${readDay(date).date()} ${getShortMonth(date)}`;

/** "5 Mar - 4 Apr". */
export const getTimePeriod = (start: DateInput, end: DateInput) =>
  `${dayAndMonth(start)} - ${dayAndMonth(end)}`;

/**
 * Returns what year() gives, with no formatting.
 */
export const getYear = (date: DateInput) => readDay(date).year();

/** A day that the earlier month lacks becomes its last one. */
export const subtractMonthsFromDate = (date: DateInput, months = 1) =>
  readDay(date).subtract(months, 'month');
