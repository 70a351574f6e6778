import {
  selectCurrentAccount,
  selectIsCustomerOrBilling,
} from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { getRelatedParty } from '../billing/relatedParty';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient } from '../client/queryClient';
import { useServerQuery } from '../client/useServerQuery';
import type { GetProductListQuery, GetProductListQueryVariables } from '../generated/operations';

const PRODUCT_LIST_QUERY_KEY = 'productList';

const GET_PRODUCT_LIST_QUERY = gql<GetProductListQuery, GetProductListQueryVariables>`
  query GetProductList(
    $query: TMF637ProductExtendedQueryInput!
    $options: TMF637ProductQueryOptionsInput
  ) {
    products: getProducts(query: $query, options: $options) {
      name
      status
      productOffering {
        id
      }
      productPrice {
        price {
          taxIncludedAmount {
            value
          }
        }
      }
      productCharacteristic {
        name
        value
      }
      relatedParty {
        id
        role
      }
    }
  }
`;

/**
 * The products of the current account or billing account without what they consist of. The home waits
 * for this list, and with the sub-products that of a large company is four times as long.
 */
export function useProductList(enabled = true) {
  const { id, entityType } = useAppSelector(selectCurrentAccount) ?? {};
  const isAccount = useAppSelector(selectIsCustomerOrBilling);
  return useServerQuery({
    queryKey: [PRODUCT_LIST_QUERY_KEY, id],
    queryFn: () =>
      postQuery(GET_PRODUCT_LIST_QUERY, {
        query: { relatedParty: getRelatedParty(entityType, id) },
        options: { productSpecification: { atReferredType: 'LargeSubscriberProductWithPrice' } },
      }),
    enabled: enabled && isAccount,
  });
}

export const invalidateProductList = () =>
  queryClient.invalidateQueries({ queryKey: [PRODUCT_LIST_QUERY_KEY] });
