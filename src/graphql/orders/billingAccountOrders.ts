import { invalidateEntries } from '../client/invalidateEntries';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { staleQueryParams } from '../client/queryClient';
import { useServerQueries } from '../client/useServerQueries';
import { type QueryChanges, useServerQuery } from '../client/useServerQuery';
import type {
  GetBillingAccountOrdersQuery,
  GetBillingAccountOrdersQueryVariables,
} from '../generated/operations';

export const GET_BILLING_ACCOUNT_ORDERS_QUERY_KEY = 'GET_BILLING_ACCOUNT_ORDERS_QUERY_KEY';

const GET_BILLING_ACCOUNT_ORDERS_QUERY = gql<
  GetBillingAccountOrdersQuery,
  GetBillingAccountOrdersQueryVariables
>`
  query getBillingAccountOrders($billingAccountId: String!, $status: [String!]) {
    productOrder: getBillingAccountOrders(billingAccountId: $billingAccountId, status: $status) {
      id
      state
      substate
      atType
      category {
        name
      }
      requestedStartDate
      productOrderItem {
        product {
          relatedParty {
            __typename
            ... on RelatedParty {
              id
              role
              atType
            }
          }
        }
        productOrderItem {
          action
          productOffering {
            productOfferingPrice {
              lastUpdate
              price {
                taxIncludedAmount {
                  value
                }
              }
              priceType
            }
            name
            prodSpecCharValueUse {
              id
              productSpecCharacteristicValue {
                atType
                value
              }
            }
            atType
          }
        }
      }
    }
  }
`;

const ordersQuery = (billingAccountId: string, status?: string[]) => ({
  queryKey: [GET_BILLING_ACCOUNT_ORDERS_QUERY_KEY, billingAccountId, { status }],
  queryFn: () => postQuery(GET_BILLING_ACCOUNT_ORDERS_QUERY, { billingAccountId, status }),
  ...staleQueryParams,
  enabled: Boolean(billingAccountId),
});

/** The orders of a billing account that are in one of the given states. */
export const useBillingAccountOrders = (
  billingAccountId = '',
  status?: string[],
  changes?: QueryChanges<GetBillingAccountOrdersQuery>,
) => useServerQuery({ ...ordersQuery(billingAccountId, status), ...changes });

export const useOrdersOfEach = (billingAccountIds: string[], status?: string[]) =>
  useServerQueries(billingAccountIds.map((id) => ordersQuery(id, status)));

export const invalidateBillingAccountOrders = (
  billingAccountId: string | undefined,
  stale?: boolean,
) => invalidateEntries([GET_BILLING_ACCOUNT_ORDERS_QUERY_KEY, billingAccountId], stale);

export const invalidateAllBillingAccountOrders = () =>
  invalidateEntries([GET_BILLING_ACCOUNT_ORDERS_QUERY_KEY]);
