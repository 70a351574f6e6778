import {
  selectCurrentAccount,
  selectIsCustomerOrBilling,
} from '@/core/session/currentAccountSelectors';
import { EntityTypes } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { getRelatedParty } from '../billing/relatedParty';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient } from '../client/queryClient';
import { useServerQuery } from '../client/useServerQuery';
import type { GetCaBaProductsQuery, GetCaBaProductsQueryVariables } from '../generated/operations';
import { invalidateProductList } from './productList';

export const BUSINESS_CA_BA_USER_PRODUCTS = 'caBaProducts';

export const GET_CA_BA_PRODUCTS_QUERY = gql<GetCaBaProductsQuery, GetCaBaProductsQueryVariables>`
  query GetProduct(
    $query: TMF637ProductExtendedQueryInput!
    $options: TMF637ProductQueryOptionsInput
  ) {
    products: getProducts(query: $query, options: $options) {
      id
      name
      status
      productPrice {
        price {
          taxIncludedAmount {
            value
          }
        }
      }
      product {
        id
        name
        status
        productPrice {
          price {
            taxIncludedAmount {
              value
            }
          }
        }
        productCharacteristic {
          id
          name
          valueType
          value
        }
        productOffering {
          id
          name
        }
        relatedParty {
          id
          role
        }
      }
      productCharacteristic {
        id
        name
        valueType
        value
      }
      productOffering {
        id
        name
      }
      productRelationship {
        relationshipType
      }
      relatedParty {
        id
        name
        role
      }
    }
  }
`;

/** All products of a business account or billing account, with their prices. */
export function useCaBaBusinessUserProducts(
  enabled: boolean,
  billingAccountId = '',
  owningAccountId = '',
  entityType: string = EntityTypes.BILLING_ACCOUNT,
) {
  const ids: Partial<Record<string, string>> = {
    [EntityTypes.OWNING_ACCOUNT]: owningAccountId,
    [EntityTypes.BILLING_ACCOUNT]: billingAccountId,
  };
  const relatedParty = getRelatedParty(entityType, ids[entityType]);
  return useServerQuery({
    queryKey: [BUSINESS_CA_BA_USER_PRODUCTS, relatedParty.id],
    queryFn: () =>
      postQuery(GET_CA_BA_PRODUCTS_QUERY, {
        query: { relatedParty },
        options: { productSpecification: { atReferredType: 'LargeSubscriberProductWithPrice' } },
      }),
    enabled: enabled && relatedParty.id !== undefined,
  });
}

export const invalidateCaBaBusinessUserProducts = () =>
  Promise.all([
    queryClient.invalidateQueries({ queryKey: [BUSINESS_CA_BA_USER_PRODUCTS] }),
    invalidateProductList(),
  ]);

const CA_OR_BA_PRODUCTS = 'useCaOrBaProducts';

export const invalidateCaOrBaProducts = () =>
  Promise.all([
    queryClient.invalidateQueries({ queryKey: [CA_OR_BA_PRODUCTS] }),
    invalidateProductList(),
  ]);

/** The products of the current account or billing account. */
export function useCaOrBaProducts(enabled = true) {
  const { id, entityType } = useAppSelector(selectCurrentAccount) ?? {};
  const isCustomerOrBilling = useAppSelector(selectIsCustomerOrBilling);
  const relatedParty = getRelatedParty(entityType, id);
  return useServerQuery({
    queryKey: [CA_OR_BA_PRODUCTS, relatedParty.id],
    queryFn: () =>
      postQuery(GET_CA_BA_PRODUCTS_QUERY, {
        query: { relatedParty },
        options: { productSpecification: { atReferredType: 'LargeSubscriberProduct' } },
      }),
    enabled: enabled && isCustomerOrBilling,
  });
}
