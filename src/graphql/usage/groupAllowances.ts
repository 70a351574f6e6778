import { Roles } from '@/core/session/userModel';
import { inTurn } from '../client/inTurn';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerQuery } from '../client/useServerQuery';
import type {
  GetGroupAllowancesQuery,
  GetGroupAllowancesQueryVariables,
} from '../generated/operations';
import { SUBSCRIBER_USAGE_CONSUMPTION_QUERY_KEY } from './usageKeys';

const NUMBERS_IN_A_CALL = 100;

const GET_GROUP_ALLOWANCES_QUERY = gql<GetGroupAllowancesQuery, GetGroupAllowancesQueryVariables>`
  query GetGroupAllowances($query: TMF677UsageConsumptionQueryInput!) {
    lines: getUsageConsumptions(query: $query) {
      usageConsumption {
        bucketRefOrValue {
          usageType
          bucketCounter {
            counterType
            value {
              amount
              units
            }
          }
          remainingValue {
            amount
            units
          }
        }
      }
    }
  }
`;

async function fetchAllowances(serviceNumbers: readonly string[], signal: AbortSignal) {
  const calls = [];
  for (let from = 0; from < serviceNumbers.length; from += NUMBERS_IN_A_CALL) {
    const relatedParty = serviceNumbers
      .slice(from, from + NUMBERS_IN_A_CALL)
      .map((id) => ({ id, role: Roles.SUBSCRIBER }));
    calls.push(
      inTurn(() => postQuery(GET_GROUP_ALLOWANCES_QUERY, { query: { relatedParty } }), signal),
    );
  }
  return (await Promise.all(calls))
    .flatMap(({ lines }) => lines ?? [])
    .flatMap(({ usageConsumption }) => usageConsumption?.[0] ?? []);
}

/**
 * The usage records of many numbers, to be added up: all of them or a failure, since a part would give
 * a wrong sum. They stand under the key of all usage, and are invalidated with it.
 */
export const useGroupAllowances = (serviceNumbers: readonly string[]) =>
  useServerQuery({
    queryKey: [SUBSCRIBER_USAGE_CONSUMPTION_QUERY_KEY, serviceNumbers],
    queryFn: ({ signal }) => fetchAllowances(serviceNumbers, signal),
  });
