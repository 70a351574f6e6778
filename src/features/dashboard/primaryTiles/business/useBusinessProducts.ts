import { selectIsBusinessCaOrBa } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useProductList } from '@/graphql/products/productList';
import { useSourceState } from '../sources/useSourceState';

const NONE: never[] = [];

/** The products of a business account with their prices; none for any other account. */
export function useBusinessProducts(enabled: boolean) {
  const isWanted = useAppSelector(selectIsBusinessCaOrBa) && enabled;
  const query = useProductList(isWanted);
  return {
    ...useSourceState(...(isWanted ? [query] : [])),
    products: (isWanted && query.data?.products) || NONE,
  };
}
