import { useQueries } from '@tanstack/react-query';

import { Roles } from '@/core/session/userModel';
import { inTurn } from '../client/inTurn';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient } from '../client/queryClient';
import { renewEntries } from '../client/renewEntries';
import { useServerQuery, withIdleState } from '../client/useServerQuery';
import type {
  GetSubscriberUsageConsumptionQuery,
  GetSubscriberUsageConsumptionQueryVariables,
} from '../generated/operations';
import { SUBSCRIBER_USAGE_CONSUMPTION_QUERY_KEY } from './usageKeys';

export const GET_SUBSCRIBER_USAGE_CONSUMPTION_QUERY = gql<
  GetSubscriberUsageConsumptionQuery,
  GetSubscriberUsageConsumptionQueryVariables
>`
  query GetSubscriberUsageConsumption($query: TMF677UsageConsumptionQueryInput!) {
    subscriberUsageConsumption: getUsageConsumptions(query: $query) {
      usageConsumption {
        creationDate
        bucketRefOrValue {
          id
          isShared
          name
          usageType
          bucketCounter {
            id
            counterType
            level
            user {
              id
              role
            }
            value {
              amount
              units
            }
          }
          product {
            id
            name
          }
          remainingValue {
            amount
            units
          }
          validFor {
            startDateTime
            endDateTime
          }
        }
      }
    }
  }
`;

export type UsageConsumptionAnswer = GetSubscriberUsageConsumptionQuery;

export const subscriberUsageVariables = (serviceNumber: string) => ({
  query: { relatedParty: [{ id: serviceNumber, role: Roles.SUBSCRIBER }] },
});

/** One entry for each number, whichever accessor asks. */
const usageQuery = (serviceNumber: string) => ({
  queryKey: [SUBSCRIBER_USAGE_CONSUMPTION_QUERY_KEY, serviceNumber],
  queryFn: async () => ({
    ...(await postQuery(
      GET_SUBSCRIBER_USAGE_CONSUMPTION_QUERY,
      subscriberUsageVariables(serviceNumber),
    )),
    serviceNumber,
  }),
});

export const useSubscriberUsageConsumption = (serviceNumber = '', disabled = false) =>
  useServerQuery({
    ...usageQuery(serviceNumber),
    enabled: !disabled && Boolean(serviceNumber),
  });

/** For a row of a long list: it waits its turn, and is not asked for once the row has left the view. */
export function useListedUsageConsumption(serviceNumber: string) {
  const { queryKey, queryFn } = usageQuery(serviceNumber);
  return useServerQuery({
    queryKey,
    queryFn: ({ signal }) => inTurn(queryFn, signal),
    enabled: Boolean(serviceNumber),
  });
}

export const useSubscribersUsageConsumption = (serviceNumbers: string[] = []) =>
  useQueries({ queries: serviceNumbers.map(usageQuery) }).map(withIdleState);

export const invalidateSubscriberUsageConsumption = (serviceNumber: string) =>
  queryClient.invalidateQueries({
    queryKey: [SUBSCRIBER_USAGE_CONSUMPTION_QUERY_KEY],
    // The entry of the number itself, and those of the groups that it is counted in.
    predicate: ({ queryKey }) => queryKey.flat().includes(serviceNumber),
  });

export const invalidateSubscribersUsageConsumptions = () =>
  queryClient.invalidateQueries({ queryKey: [SUBSCRIBER_USAGE_CONSUMPTION_QUERY_KEY] });

/** Reads all usage that is on screen anew, and tells whether all of it has come. */
export function refreshUsageConsumptions() {
  const queryKey = [SUBSCRIBER_USAGE_CONSUMPTION_QUERY_KEY];
  void queryClient.invalidateQueries({ queryKey, type: 'inactive' });
  return renewEntries({ queryKey });
}
