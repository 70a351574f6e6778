/*
 * Offers the days on which a number from another operator can be moved here. A number that already
 * belongs to one of the operator's customers is turned down; otherwise the workdays of a fixed
 * window are listed.
 */
import type {
  QuerygetFreePortingDatesArgs,
  TMF646SearchTimeSlot,
} from '../../../src/graphql/generated/schema';
import { dayFromNow, midnightOf } from '../../state/dates';
import type { Context } from './context';

/**
 * Days from today. The end is exclusive: 24 - 3 gives 21 days, offsets 3 to 23, which are three
 * full weeks and so 15 workdays.
 */
const EARLIEST = 3;
const LATEST = 24;

/**
 * A plain date is parsed as midnight UTC, so the weekday must be read in UTC too. Public holidays
 * count as workdays.
 */
const isWorkday = (day: string) => ![0, 6].includes(new Date(day).getUTCDay());

export const portingQueries = {
  /** No other operator answers here: any code will do, except one of zeros alone. */
  getFreePortingDates: (
    _: unknown,
    { serviceNumber, code }: QuerygetFreePortingDatesArgs,
    { operator }: Context,
  ): TMF646SearchTimeSlot => {
    // Compares the last nine characters, so a country code on either side makes no difference.
    const isOurs = operator.customers.some(({ products }) =>
      products.some((product) => product.serviceNumber.endsWith(serviceNumber.slice(-9))),
    );
    if (isOurs || /^0*$/.test(code)) return { status: 'TERMINATEDWITHERROR' };
    return {
      status: 'DONE',
      availableTimeSlot: Array.from({ length: LATEST - EARLIEST }, (_day, index) =>
        dayFromNow(EARLIEST + index),
      )
        .filter(isWorkday)
        .map((day) => ({ validFor: { endDateTime: midnightOf(day) } })),
    };
  },
};
