import { useMemo } from 'react';

import { invalidateEntries } from '../client/invalidateEntries';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { staleQueryParams } from '../client/queryClient';
import { type QueryChanges, useServerQuery } from '../client/useServerQuery';
import type {
  GetSubscriberOrdersQuery,
  GetSubscriberOrdersQueryVariables,
} from '../generated/operations';
import { selectSimSwapSubscriberOrders } from '../model/subscriberOrders';

const SUBSCRIBER_ORDERS_QUERY_KEY = 'subscriberOrders';

const GET_SUBSCRIBER_ORDERS_QUERY = gql<
  GetSubscriberOrdersQuery,
  GetSubscriberOrdersQueryVariables
>`
  query GetSubscriberOrders($serviceNumber: String!, $status: [String!]) {
    subscriberOrders: getSubscriberOrders(serviceNumber: $serviceNumber, status: $status) {
      state
      orderDate
      category {
        name
      }
      productOrderItem {
        productOrderItem {
          product {
            productCharacteristic {
              name
              value
            }
          }
        }
      }
      requestedStartDate
    }
  }
`;

export const useSubscriberOrdersQuery = (
  serviceNumber = '',
  status?: string[],
  changes?: QueryChanges<GetSubscriberOrdersQuery>,
) =>
  useServerQuery({
    queryKey: [SUBSCRIBER_ORDERS_QUERY_KEY, serviceNumber, { status }],
    queryFn: () => postQuery(GET_SUBSCRIBER_ORDERS_QUERY, { serviceNumber, status }),
    enabled: Boolean(serviceNumber),
    ...staleQueryParams,
    ...changes,
  });

/** The orders of a number, and among them those of a new SIM card, newest first. */
export function useSubscriberOrders(...request: Parameters<typeof useSubscriberOrdersQuery>) {
  const query = useSubscriberOrdersQuery(...request);
  const orders = query.data?.subscriberOrders;
  return {
    ...query,
    simSwapSubscriberOrders: useMemo(() => selectSimSwapSubscriberOrders(orders ?? []), [orders]),
  };
}

export const invalidateSubscriberOrders = (serviceNumber: string | undefined, stale?: boolean) =>
  invalidateEntries([SUBSCRIBER_ORDERS_QUERY_KEY, serviceNumber], stale);
