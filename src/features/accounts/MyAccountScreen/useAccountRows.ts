import { selectHasProducts } from '@/core/session/accountServices';
import { selectIsBusinessCaOrBa } from '@/core/session/currentAccountSelectors';
import { selectMobileLine } from '@/core/session/line';
import { useAppSelector } from '@/core/store/hooks';
import { useBillingAccounts } from '@/graphql/billing/billingAccounts';
import { hasDigiSub } from '@/graphql/model/billingAccount';
import { hasContractBasedService, hasGsmServices } from '@/graphql/model/businessProducts';
import { useProductList } from '@/graphql/products/productList';
import { ACCOUNT_SETTINGS_DATA, AccountItems, type RowId } from './accountRows';

/** The rows that concern the current account. What is not known of it hides its row. */
export function useAccountRows() {
  const productQuery = useProductList();
  const accountQuery = useBillingAccounts();
  const products = productQuery.data?.products ?? [];
  const billingAccounts = accountQuery.data?.billingAccounts;
  const hasProducts = useAppSelector(selectHasProducts);
  const hasContract = hasContractBasedService(products);
  // The user of a single line has no list of products.
  const usesMobile = useAppSelector((state) => Boolean(selectMobileLine(state)));

  const isShown: Partial<Record<RowId, boolean>> = {
    [AccountItems.PERSONAL_INFO]: hasContract,
    [AccountItems.USER_SERVICES]: useAppSelector(selectIsBusinessCaOrBa),
    [AccountItems.CONTRACTS]: hasContract,
    [AccountItems.PAYMENT_METHOD]: hasDigiSub(billingAccounts) && hasProducts,
    [AccountItems.SIM_ESIM_SETTINGS]: hasGsmServices(products) || usesMobile,
  };
  const unanswered = [productQuery, accountQuery].filter(
    ({ isLoading, isLoadingError }) => isLoading || isLoadingError,
  );
  return {
    rows: ACCOUNT_SETTINGS_DATA.filter(({ id }) => isShown[id] ?? true),
    isComplete: unanswered.length === 0,
    isLoading: unanswered.some(({ isLoading }) => isLoading),
    retry: () => unanswered.forEach(({ refetch }) => void refetch()),
  };
}
