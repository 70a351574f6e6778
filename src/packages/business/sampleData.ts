/*
 * Supplies made-up plans, users, usage, charts and applications for samples of the business views.
 * Larger records are built from smaller ones: users take their usage from `usageData`, and plans
 * and usage periods reuse both. Contract dates are counted from today, while usage periods and
 * charts are fixed in January 2024. Objects are shared between records, so a change made to one
 * would show in the others.
 */
import { dayjs } from '@/packages/foundation/services/dateLibrary';
import { addExtraPlanData, sell } from '@/packages/myPlan/sampleData';
import type { Application } from './licences/applications';
import type { PlanEntry, PlanUser } from './plans/planRecords';
import type { AddUsageProps } from './plans/usageViews';
import type { ChartUsageEntry, UsageDataItem, UsagePeriod, UsageUser } from './usage/usageRecords';

export { answer, useFailedLoad, useSampleImages } from '@/packages/myPlan/sampleData';

/**
 * The percentage is the part that remains: 2.5 of 10 is 25, and 120 of 300 is 40. The unlimited
 * entry has no amounts.
 */
export const usageData: UsageDataItem[] = [
  {
    usageType: 'Data',
    icon: 'data',
    remainingAmount: 2.5,
    remainingUnits: 'GB',
    totalAmount: 10,
    totalUnits: 'GB',
    valuePercentage: 25,
  },
  {
    usageType: 'Calls',
    icon: 'calls',
    remainingAmount: 120,
    remainingUnits: 'min',
    totalAmount: 300,
    totalUnits: 'min',
    valuePercentage: 40,
  },
  { usageType: 'SMS', icon: 'sms', isUnlimited: true },
];

const names = [
  'Alena Dvořáková',
  'Petr Svoboda',
  'Kristýna Procházková',
  'Jan Veselý',
  'Eva Horká',
];

/**
 * The same count and start give equal users on each call. A `from` equal to the first count
 * continues the list without repeating an id.
 */
export const makeUsers = (count: number, from = 0): PlanUser[] =>
  Array.from({ length: count }, (_, offset) => {
    const index = from + offset;
    // Counts how often the names have been used up. Index 7 gives round 1, so the third name
    // returns with a 2 after it, and the id is still unique.
    const round = Math.floor(index / names.length);
    return {
      id: `u${index}`,
      name: `${names[index % names.length]}${round ? ` ${round + 1}` : ''}`,
      phoneNumber: `+420 ${601_000_100 + index}`,
      usageData: usageData[index % 3],
    };
  });

/**
 * Counted from the moment the module loads; a negative number gives a past day, as with -30 below.
 */
const inDays = (days: number) => dayjs().add(days, 'day').format('DD/MM/YYYY');

/**
 * `satisfies` checks the plan against `PlanEntry` but keeps its own narrower type, so its fields
 * are known to be there.
 */
export const plan = {
  id: 'p1',
  name: 'Business Red 10',
  status: 'active',
  price: 249.5,
  currency: 'Kč',
  users: makeUsers(3),
  usageData,
  contractData: [
    { key: 'Renewal', value: inDays(12), type: 'renewal-date' },
    { key: 'Contract ends', value: inDays(400), type: 'contract-ends' },
    { key: 'Upgrade from', value: inDays(-30), type: 'eligible-upgrade-from' },
  ],
} satisfies PlanEntry;

/**
 * The second plan overrides what makes it ended and keeps the price and usage of the first.
 */
export const plans: PlanEntry[] = [
  plan,
  {
    ...plan,
    id: 'p2',
    name: 'Business Start',
    status: 'terminated',
    users: makeUsers(1),
    contractData: [],
  },
];

/**
 * The only period without an end date. It lies within the week below, and that week within the
 * month.
 */
const day = { period: 'Day', startDate: '03/01/2024' };
const week = { period: 'Week', startDate: '01/01/2024', endDate: '07/01/2024' };
const month = { period: 'Month', startDate: '01/01/2024', endDate: '31/01/2024' };

export const usagePeriods: UsagePeriod[] = [day, week, month].map((period) => ({
  ...period,
  usageData,
}));

/**
 * Reuses the ids and names of `makeUsers`, so these users match those of the plans.
 */
export const makeUsageUsers = (count: number): UsageUser[] =>
  makeUsers(count).map(({ id, name }) => ({ id, name, usagePeriods }));

/**
 * Makes `count` bars that start `hours` apart from 1 January 2024, UTC. `Date.UTC` carries hours
 * over into days, so bar 2 of the monthly chart, at 336 hours, starts on 15 January. The heights
 * run 1, 8, 4 and so on, staying between 1 and 11.
 */
const chart = (
  period: UsagePeriod,
  usageInterval: string,
  count: number,
  hours: number,
): ChartUsageEntry => ({
  overview: {
    ...period,
    type: 'Data',
    icon: 'data',
    usage: { value: 7.5, valueType: 'GB' },
    remaining: { value: 2.5, valueType: 'GB' },
    total: { value: 10, valueType: 'GB' },
    valuePercentage: 25,
  },
  usage: {
    period: { usageInterval },
    usage: Array.from({ length: count }, (_, index) => ({
      startDate: new Date(Date.UTC(2024, 0, 1, index * hours)).toISOString(),
      endDate: new Date(Date.UTC(2024, 0, 1, (index + 1) * hours - 12)).toISOString(),
      usage: { value: ((index * 7) % 11) + 1 },
    })),
  },
});

/**
 * Count times hours spans the period: 24 hours, 7 days of 24, and 4 weeks of 168, which is 28
 * days.
 */
export const charts = [
  chart(day, 'Hour', 24, 1),
  chart(week, 'Day', 7, 24),
  chart(month, 'Week', 4, 168),
];

/**
 * The name doubles as the id, so it must be unique in a list. Each status becomes one licence.
 */
const application = (
  name: string,
  category: string | undefined,
  statuses: string[],
): Application => ({
  id: name,
  name,
  icon: 'app',
  category: category ? [{ id: category, name: category }] : [],
  licences: statuses.map((status) => ({ status })),
  price: { value: '120.00', currency: 'Kč', unitOfMeasure: '/user' },
});

/**
 * Covers mixed letter case in the statuses, and an application with neither category nor licences.
 */
export const applications = [
  application('Team Mail', 'Collaboration', ['active', 'Active', 'created']),
  application('Safe Desk', 'Security', ['Active']),
  application('Notebook', undefined, []),
];

/**
 * Lowers "Data" to "data" before passing it to `toggle`; without a `toggle` the press does
 * nothing.
 */
const openExtras: AddUsageProps['onAddUsagePress'] = ({ usageType = '' }, toggle) =>
  toggle?.(usageType.toLowerCase());

/** What a host gives a plan so that usage can be added to it. */
export const sellingExtras = (refuses?: boolean) => ({
  addExtraPlanData,
  onAddUsagePress: openExtras,
  onAddUsageConfirmationPress: sell(refuses),
});
