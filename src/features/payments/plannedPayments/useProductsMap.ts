/*
 * Loads a billing account's products and indexes them by service number, each with its icon, so
 * that a payment row can find its product directly.
 */
import { useMemo } from 'react';

import { UserRoles } from '@/core/session/userModel';
import { getProductIcon } from '@/graphql/model/productIcons';
import { getSubscriberNumber } from '@/graphql/model/relatedParties';
import { useProducts } from '@/graphql/products/products';

const options = { productSpecification: { atReferredType: 'LargeSubscriberProductWithPrice' } };

/** The products of a billing account by their service numbers. */
export function useProductsMap(id: string) {
  const { data, isLoading } = useProducts({ role: UserRoles.ADMIN, id, options });
  // Rebuilt only when the data changes. Before the data is there the map is empty, not undefined.
  const productsMap = useMemo(
    () =>
      new Map(
        data?.products?.flatMap((product) => {
          const serviceNumber = getSubscriberNumber(product.relatedParty);
          const entry = { product, icon: getProductIcon(product), serviceNumber };
          // A product without a number is left out. If two share a number, the later one replaces
          // the earlier.
          return serviceNumber ? [[serviceNumber, entry] as const] : [];
        }),
      ),
    [data],
  );
  return { productsMap, isLoading };
}
