/*
 * Joins the billing accounts and the products of a business account into one result that is
 * loading while either half loads and has an error if either failed. Missing lists become empty
 * arrays, so one half can be shown beside the error of the other.
 */
import { selectUserOwningAccountId } from '@/core/session/assetSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { Translator } from '@/packages/foundation/services/translator';
import { invalidateGetBillingAccounts, useBillingAccounts } from '../billing/billingAccounts';
import { useBusinessUserProducts } from './businessUserProducts';

/** What the screens of a business account begin with, with one state for both. */
export function useProductsAndBillingAccounts() {
  const owningAccountId = useAppSelector(selectUserOwningAccountId);
  const accounts = useBillingAccounts();
  const products = useBusinessUserProducts();
  const hasFailed = accounts.isError || products.businessProductsLoadingError;

  return {
    isLoading: accounts.isLoading || products.isLoading,
    billingAccounts: accounts.data?.billingAccounts ?? [],
    products: products.businessProductDetails ?? [],
    error: hasFailed ? { message: Translator.translate('error_message_long') } : undefined,
    // Invalidates both halves, whichever of them failed, and resolves once both are done, so a
    // caller can await it.
    tryAgain: async () => {
      await Promise.all([
        products.invalidateBusinessUserProducts(),
        invalidateGetBillingAccounts(owningAccountId),
      ]);
    },
  };
}
