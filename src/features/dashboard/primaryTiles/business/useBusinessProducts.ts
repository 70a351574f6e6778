import {
  selectUserBillingAccountIdDigi,
  selectUserOwningAccountId,
} from '@/core/session/assetSelectors';
import {
  selectCurrentEntityType,
  selectIsBusinessCaOrBa,
} from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useCaBaBusinessUserProducts } from '@/graphql/products/caBaProducts';
import { useSourceState } from '../sources/useSourceState';

const NONE: never[] = [];

/** The products of a business account with their prices; none for any other account. */
export function useBusinessProducts(enabled: boolean) {
  const isWanted = useAppSelector(selectIsBusinessCaOrBa) && enabled;
  const query = useCaBaBusinessUserProducts(
    isWanted,
    useAppSelector(selectUserBillingAccountIdDigi),
    useAppSelector(selectUserOwningAccountId),
    useAppSelector(selectCurrentEntityType),
  );
  return {
    ...useSourceState(...(isWanted ? [query] : [])),
    products: (isWanted && query.data?.products) || NONE,
  };
}
