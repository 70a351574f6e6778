import { useEffect, useMemo, useState } from 'react';

import { useLocale } from '@/core/language/useLocale';
import type { SubscriberProduct } from '@/graphql/model/productStatus/extendedProduct';
import { useProductsExtendedQuery } from '@/graphql/products/productsExtended';
import { readProductExtended } from './useProductsExtended';

/** What flies past in less time is not asked for. */
const STAY = 150;
/** So many at the beginning of a list are in view, or next to it, before anything has moved. */
const FIRST = 2;

/** Asks for what the outline of a product lacks, as long as its card is drawn at that place. */
export function useProductInView(product: SubscriberProduct | undefined, index: number) {
  useLocale();
  const [hasStayed, setStayed] = useState(index < FIRST);
  useEffect(() => {
    const timer = setTimeout(() => setStayed(true), STAY);
    return () => clearTimeout(timer);
  }, []);

  const products = useMemo(() => (product ? [product] : []), [product]);
  const [query] = useProductsExtendedQuery(products, hasStayed);
  const productExtended = query && readProductExtended(query);
  return {
    productExtended,
    isLoading: Boolean(query?.isPending),
    isError: Boolean(query?.isError) && !productExtended,
    retry: () => void query?.refetch(),
  };
}
