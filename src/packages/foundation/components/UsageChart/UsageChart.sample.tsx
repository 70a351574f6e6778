/*
 * Shows the chart with five made-up periods of one or two shares each, growing at first.
 */
import type { Sample } from '@/packages/foundation/sample';
import { UsageChart } from './UsageChart';

const weeks = [[40, 10], [72, 20], [0], [55], [18, 30]].map((values, week) => ({
  startDate: `${1 + 6 * week}. 3.`,
  endDate: `${6 + 6 * week}. 3.`,
  values,
}));

export const Weeks: Sample = () => <UsageChart data={weeks} isAnimated />;
