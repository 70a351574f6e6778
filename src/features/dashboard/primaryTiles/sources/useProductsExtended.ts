import { useArrayMemo } from '@/core/hooks/useArrayMemo';
import { useLocale } from '@/core/language/useLocale';
import {
  mapProductExtended,
  type SubscriberProduct,
} from '@/graphql/model/productStatus/extendedProduct';
import { getProductExtendedStatus } from '@/graphql/model/productStatus/productExtendedStatus';
import { useProductsBilledByUse } from '@/graphql/products/productsBilledByUse';
import { useProductsExtendedQuery } from '@/graphql/products/productsExtended';
import { outlineProducts } from './productOutline';
import { useSourceState } from './useSourceState';

/** Up to so many products are asked for together; of more, each only as it comes into view. */
const ASKED_AT_ONCE = 12;

const NONE: never[] = [];

type Query = ReturnType<typeof useProductsExtendedQuery>[number];

const hasFailed = ({ data, failureCount, errorUpdateCount }: Query) =>
  !data && failureCount + errorUpdateCount > 0;

export function readProductExtended({ data }: Query) {
  if (!data) return undefined;
  const product = mapProductExtended({
    ...data,
    subscriberProduct: data.products?.[0],
    subscriberUsage: data.usages,
  });
  return { ...product, status: getProductExtendedStatus(product) };
}

export type ProductWithStatus = NonNullable<ReturnType<typeof readProductExtended>>;

/**
 * The given products, or all prepaid and postpaid ones, each with its status. Those that are too many
 * to ask for, and those without an answer, come as `outlines`.
 */
export function useProductsExtended(givenProducts?: readonly SubscriberProduct[]) {
  // What is built from these products holds finished texts.
  useLocale();
  const account = useProductsBilledByUse();
  const list = useSourceState(account);
  const products = givenProducts ?? account.products;
  const areMany = products.length > ASKED_AT_ONCE;
  const queries = useProductsExtendedQuery(areMany ? NONE : products);

  const unanswered = useArrayMemo(
    queries.flatMap((query, index) => (!query.data && products[index]) || []),
  );
  return {
    isLoading: list.isLoading || queries.some((query) => query.isLoading && !hasFailed(query)),
    isError: list.isError || (Boolean(givenProducts) && queries.some(hasFailed)),
    productsExtended: queries.flatMap((query) => readProductExtended(query) ?? []),
    outlines: outlineProducts(areMany ? products : unanswered, account.billingAccounts),
  };
}
