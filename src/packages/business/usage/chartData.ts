/*
 * Turns a series of usage points into bars with heights in percent of the largest amount and with
 * labels that suit the interval. Hours are read in UTC.
 */
import { formatWithPattern } from '@/packages/foundation/services/dateLibrary';
import { USAGE_DURATION_TYPES, USAGE_INTERVAL_TYPES } from '../constants';
import type { ChartPoint, ChartSeries } from './usageRecords';

const labelledHours = [0, 6, 12, 18, 23];

/** What stands under one bar. */
export function getChartTimeLabels({
  usageInterval,
  startDate,
  endDate,
}: ChartPoint & { usageInterval?: string }) {
  // A missing start becomes an invalid date just like an unreadable one, and both leave the bar
  // without labels.
  const start = new Date(startDate ?? NaN);
  if (Number.isNaN(start.getTime())) return {};
  switch (usageInterval) {
    case USAGE_INTERVAL_TYPES.HOUR:
      return labelledHours.includes(start.getUTCHours())
        ? { startDate: start.toISOString().slice(11, 16) }
        : {};
    case USAGE_INTERVAL_TYPES.DAY:
      return { startDate: formatWithPattern(startDate, 'ddd') };
    case USAGE_INTERVAL_TYPES.WEEK:
      return {
        startDate: formatWithPattern(startDate, 'D MMM'),
        endDate: endDate && formatWithPattern(endDate, 'D MMM'),
      };
    default:
      return {};
  }
}

/**
 * Amounts may be strings: '1' counts as 1, while a missing or non-numeric one counts as 0.
 */
const amountOf = ({ usage }: ChartPoint) => Number(usage?.value) || 0;

/** A bar for each point; the tallest fills the chart. */
export function getChartData({ period, usage = [] }: ChartSeries = {}) {
  // The leading 0 covers an empty list. When all amounts are 0, `largest &&` gives 0 and avoids 0
  // / 0. Amounts of 1 and 4 become 25 and 100.
  const largest = Math.max(0, ...usage.map(amountOf));
  return usage.map((point) => ({
    ...getChartTimeLabels({ ...period, ...point }),
    values: [largest && (amountOf(point) * 100) / largest],
  }));
}

export const getChartContainerStyle = (duration?: string) =>
  duration === USAGE_DURATION_TYPES.DAY ? { marginHorizontal: 3 } : undefined;
