import { useQueries } from '@tanstack/react-query';

import { Roles } from '@/core/session/userModel';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient } from '../client/queryClient';
import { useServerQuery, withIdleState } from '../client/useServerQuery';
import type {
  GetSubscriberUsageConsumptionQuery,
  GetSubscriberUsageConsumptionQueryVariables,
} from '../generated/operations';
import type { TMF677UsageConsumptionAnswer } from '../generated/schema';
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

export interface UsageConsumptionAnswer {
  subscriberUsageConsumption?: readonly TMF677UsageConsumptionAnswer[] | null;
}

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

export const useSubscribersUsageConsumption = (serviceNumbers: string[] = []) =>
  useQueries({ queries: serviceNumbers.map(usageQuery) }).map(withIdleState);

export const invalidateSubscriberUsageConsumption = (serviceNumber: string) =>
  queryClient.invalidateQueries({
    queryKey: [SUBSCRIBER_USAGE_CONSUMPTION_QUERY_KEY, serviceNumber],
  });

export const invalidateSubscribersUsageConsumptions = () =>
  queryClient.invalidateQueries({ queryKey: [SUBSCRIBER_USAGE_CONSUMPTION_QUERY_KEY] });
