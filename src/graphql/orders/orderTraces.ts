import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import type { OrderTracesQuery, OrderTracesQueryVariables } from '../generated/operations';

const ORDER_TRACES_QUERY = gql<OrderTracesQuery, OrderTracesQueryVariables>`
  query getBillingAccountOrders($billingAccountId: String!) {
    productOrder: getBillingAccountOrders(billingAccountId: $billingAccountId) {
      id
      state
      requestedStartDate
      category {
        name
      }
      productOrderItem {
        product {
          relatedParty {
            ... on RelatedParty {
              id
              role
            }
          }
        }
        productOrderItem {
          action
          productOffering {
            id
          }
        }
      }
    }
  }
`;

/** Enough of all orders of a billing account to tell them apart, as they are now: never cached. */
export const fetchOrderTraces = async (billingAccountId: string) =>
  (await postQuery(ORDER_TRACES_QUERY, { billingAccountId })).productOrder ?? [];
