/*
 * Offers a business user one set of products from two queries, one for the account and one for the
 * user's own line. Both hooks run on every render, as React requires, and `isAccount` decides
 * whose data and error are handed on.
 */
import {
  selectUserBillingAccountIdDigi,
  selectUserOwningAccountId,
} from '@/core/session/assetSelectors';
import { selectServiceNumberDigi } from '@/core/session/line';
import {
  selectCurrentEntityType,
  selectIsBusinessCaOrBa,
  selectIsBusinessConsumer,
} from '@/core/session/currentAccountSelectors';
import { UserRoles } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { invalidateCaBaBusinessUserProducts, useCaBaBusinessUserProducts } from './caBaProducts';
import { invalidateProducts, useProducts } from './products';

/** The products that a business user may see: those of the account, or their own line. */
export function useBusinessUserProducts() {
  const isBusiness = useAppSelector(selectIsBusinessConsumer);
  const isAccount = useAppSelector(selectIsBusinessCaOrBa);
  const serviceNumber = useAppSelector(selectServiceNumberDigi) ?? '';

  const ofAccount = useCaBaBusinessUserProducts(
    isBusiness,
    useAppSelector(selectUserBillingAccountIdDigi),
    useAppSelector(selectUserOwningAccountId),
    useAppSelector(selectCurrentEntityType),
  );
  // Asked only for a business user who is not on an account; with `isBusiness` and `isAccount`
  // both true it is disabled.
  const ofSubscriber = useProducts({
    role: UserRoles.SUBSCRIBER,
    id: serviceNumber,
    disabled: !isBusiness || isAccount,
  });
  const chosen = isAccount ? ofAccount : ofSubscriber;

  return {
    businessProductDetails: chosen.data?.products ?? undefined,
    businessProductsLoadingError: chosen.isError,
    isLoading: ofAccount.isFetching || ofSubscriber.isFetching,
    // Follows the same choice as `chosen`, so that the list being shown is the one invalidated.
    invalidateBusinessUserProducts: () =>
      isAccount ? invalidateCaBaBusinessUserProducts() : invalidateProducts(serviceNumber),
  };
}
