import { selectHasProducts, selectIsBusinessCaOrBa } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useBillingAccounts } from '@/graphql/billing/billingAccounts';
import { hasDigiSub } from '@/graphql/model/billingAccount';
import { hasContractBasedService, hasGsmServices } from '@/graphql/model/businessProducts';
import { useProductList } from '@/graphql/products/productList';
import { ACCOUNT_SETTINGS_DATA, AccountItems, type RowId } from './accountRows';

/** The rows that concern the current account. What is not known of it hides its row. */
export function useAccountRows() {
  const products = useProductList().data?.products ?? [];
  const billingAccounts = useBillingAccounts().data?.billingAccounts;
  const hasProducts = useAppSelector(selectHasProducts);
  const hasContract = hasContractBasedService(products);

  const isShown: Partial<Record<RowId, boolean>> = {
    [AccountItems.PERSONAL_INFO]: hasContract,
    [AccountItems.USER_SERVICES]: useAppSelector(selectIsBusinessCaOrBa),
    [AccountItems.CONTRACTS]: hasContract,
    [AccountItems.PAYMENT_METHOD]: hasDigiSub(billingAccounts) && Boolean(hasProducts),
    [AccountItems.SIM_ESIM_SETTINGS]: hasGsmServices(products),
  };
  return ACCOUNT_SETTINGS_DATA.filter(({ id }) => isShown[id] ?? true);
}
