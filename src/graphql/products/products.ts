import { useMemo } from 'react';

import { UserRoles } from '@/core/session/userModel';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient, staleQueryParams } from '../client/queryClient';
import { useServerQueries } from '../client/useServerQueries';
import { useServerQuery } from '../client/useServerQuery';
import type { GetProductsQuery, GetProductsQueryVariables } from '../generated/operations';
import {
  getCurrentTariff,
  getSubscriptionName,
  isHeld,
  isSubscriber,
  selectTariffProduct,
} from '../model/product';

export const GET_PRODUCTS_QUERY_KEY = 'products';

export const GET_PRODUCTS_QUERY = gql<GetProductsQuery, GetProductsQueryVariables>`
  query GetProducts(
    $query: TMF637ProductExtendedQueryInput!
    $options: TMF637ProductQueryOptionsInput
  ) {
    products: getProducts(query: $query, options: $options) {
      id
      name
      startDate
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
      productAction {
        status
        actionReason
      }
      productCharacteristic {
        id
        name
        value
        valueType
      }
      relatedParty {
        id
        role
      }
      product {
        id
        name
        status
        description
        productPrice {
          priceType
          price {
            taxIncludedAmount {
              value
            }
          }
        }
        productCharacteristic {
          id
          name
          value
        }
        productOffering {
          id
          name
        }
      }
    }
  }
`;

/** A subscription with the products that it consists of. */
export type Product = NonNullable<GetProductsQuery['products']>[number];

interface ProductsRequest {
  role?: UserRoles;
  id?: string;
  options?: GetProductsQueryVariables['options'];
  disabled?: boolean;
}

const relatedPartyRoles: Partial<Record<UserRoles, string>> = {
  [UserRoles.OWNER]: 'owningAccount',
  [UserRoles.ADMIN]: 'billingAccount',
  [UserRoles.SUBSCRIBER]: 'subscriber',
};

function getProductsParty(role?: UserRoles, id?: string) {
  const party = role && relatedPartyRoles[role];
  return party ? { role: party, id } : {};
}

const productsQuery = ({ role, id, options, disabled }: ProductsRequest) => ({
  queryKey: [GET_PRODUCTS_QUERY_KEY, id],
  queryFn: () =>
    postQuery(GET_PRODUCTS_QUERY, {
      query: { relatedParty: getProductsParty(role, id) },
      options,
    }),
  ...staleQueryParams,
  enabled: !disabled && Boolean(role && id),
});

/** Callers with the same id share one answer, whatever their role and options. */
export const useProductsQuery = (request: ProductsRequest) =>
  useServerQuery(productsQuery(request));

const withoutTerminated = (answer: GetProductsQuery): GetProductsQuery => ({
  ...answer,
  products:
    answer.products?.map((subscription) => ({
      ...subscription,
      product: subscription.product?.filter(isHeld) ?? [],
    })) ?? null,
});

/** The products, with what most screens want to know of the first one. */
export function useProducts(request: ProductsRequest, keepTerminated = false) {
  const query = useProductsQuery(request);
  const derived = useMemo(() => {
    const data = query.data && !keepTerminated ? withoutTerminated(query.data) : query.data;
    const first = data?.products?.[0];
    return (
      first && {
        data,
        isSubscriber: isSubscriber(first),
        subscriptionName: getSubscriptionName(first),
        activeTariff: getCurrentTariff(first),
        tariffProduct: selectTariffProduct(first),
      }
    );
  }, [query.data, keepTerminated]);
  return { ...query, ...derived };
}

/** The products of several parties, without what has ended: one answer for each request. */
export function useProductsOfEach(requests: ProductsRequest[]) {
  const { data, ...state } = useServerQueries(requests.map(productsQuery));
  return {
    ...state,
    data: useMemo(() => data.map((one) => one && withoutTerminated(one)), [data]),
  };
}

export const invalidateProducts = (id?: string, stale?: boolean) =>
  queryClient.invalidateQueries({ queryKey: [GET_PRODUCTS_QUERY_KEY, id], stale });
