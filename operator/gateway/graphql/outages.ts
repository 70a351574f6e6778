/*
 * Reports the outages kept with the logged-in customer as service problems that are in progress,
 * narrowed by state, by service number and by limit.
 */
import type {
  QuerygetServiceProblemsArgs,
  TMF656ServiceProblem,
} from '../../../src/graphql/generated/schema';
import type { Outage } from '../../state/customer';
import { timeFromNow } from '../../state/dates';
import type { Context } from './context';

/**
 * The id comes from the position after filtering, so one outage can have different ids in
 * different answers.
 */
const describe = ({ services, impact }: Outage, index: number): TMF656ServiceProblem => ({
  id: `outage-${index + 1}`,
  status: 'inProgress',
  creationDate: timeFromNow(-0.1),
  priority: impact ? 1 : 2,
  originatingSystem: 'OutageCollector',
  reason: impact ? 'maintenance' : 'line fault',
  impact,
  validFor: { startDateTime: timeFromNow(-0.1), endDateTime: timeFromNow(0.2) },
  characteristic: services.map((value) => ({
    id: 'affectedServices',
    name: 'affectedServices',
    value,
  })),
});

export const outageQueries = {
  /** Visitors are not told of outages, which belong to customers here. */
  getServiceProblems: (
    _: unknown,
    { query, options }: QuerygetServiceProblemsArgs,
    { caller }: Context,
  ) => {
    // Outages are reported only as in progress, so a query for other states alone finds nothing.
    if (query.status && !query.status.includes('inProgress')) return [];
    const numbers = query.relatedParty?.map(({ id }) => id);
    // An outage without service numbers matches whatever numbers are asked for, and a query
    // without parties gets all outages.
    return (caller?.customer.outages ?? [])
      .filter(
        ({ serviceNumbers }) =>
          !numbers || !serviceNumbers || serviceNumbers.some((number) => numbers.includes(number)),
      )
      .slice(0, options?.limit ?? undefined)
      .map(describe);
  },
};
