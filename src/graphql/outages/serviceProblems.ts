import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerQuery } from '../client/useServerQuery';
import type { GetServicesProblem, GetServicesProblemVariables } from '../generated/operations';

export const SERVICE_PROBLEMS = 'serviceProblems';

export const GET_SERVICES_PROBLEM = gql<GetServicesProblem, GetServicesProblemVariables>`
  query getServiceProblems(
    $query: ServiceProblemsQueryInput!
    $options: TMF656ServiceProblemsQueryOptionsInput
  ) {
    outages: getServiceProblems(query: $query, options: $options) {
      id
      status
      creationDate
      priority
      originatingSystem
      reason
      impact
      validFor {
        startDateTime
        endDateTime
      }
      characteristic {
        id
        value
        name
      }
    }
  }
`;

export const currentOutages = { category: ['OutageCollector'], status: ['inProgress'] };

const CHECK_INTERVAL = 60_000;

/** The outages in progress, whomever they hit; asked for again while the operator's systems are down. */
export const useServiceProblems = () =>
  useServerQuery({
    queryKey: [SERVICE_PROBLEMS],
    queryFn: () =>
      postQuery(GET_SERVICES_PROBLEM, { query: currentOutages, options: { limit: 10 } }),
    pollEvery: (answer) => !!answer?.outages?.some(({ impact }) => impact) && CHECK_INTERVAL,
  });
