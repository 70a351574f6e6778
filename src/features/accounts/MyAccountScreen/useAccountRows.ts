/*
 * Works out which account rows to show from two queries, the products and the billing accounts,
 * and from what the store knows of the login. While an answer is missing, a guess from the login
 * decides whether the row holds a place; once the queries have ended, a row still without an
 * answer is left out.
 */
import { useSettled } from '@/core/hooks/useSettled';
import { selectHasProducts } from '@/core/session/accountServices';
import { selectHasDigiSub, selectIsBusinessCaOrBa } from '@/core/session/currentAccountSelectors';
import { selectAssetsOf, selectMobileLine } from '@/core/session/line';
import { isPostPaid } from '@/core/session/predicates';
import { useAppSelector } from '@/core/store/hooks';
import { useBillingAccounts } from '@/graphql/billing/billingAccounts';
import { hasDigiSub } from '@/graphql/model/billingAccount';
import { hasContractBasedService, hasGsmServices } from '@/graphql/model/businessProducts';
import { useProductList } from '@/graphql/products/productList';
import { ACCOUNT_SETTINGS_DATA, AccountItems, type RowId } from './accountRows';

/**
 * A key with the value undefined means "not known yet"; a missing key means that the row does not
 * depend on the account.
 */
type Shown = Partial<Record<RowId, boolean>>;

/** The rows that concern the current account. What cannot be known of it hides its row. */
export function useAccountRows() {
  const productQuery = useProductList();
  const accountQuery = useBillingAccounts();
  // Turns null into undefined, the one value that isUnknown looks for.
  const products = productQuery.data?.products ?? undefined;
  const billingAccounts = accountQuery.data?.billingAccounts ?? undefined;
  const hasProducts = useAppSelector(selectHasProducts);
  const isBusiness = useAppSelector(selectIsBusinessCaOrBa);
  // The user of a single line has no list of products.
  const usesMobile = useAppSelector((state) => Boolean(selectMobileLine(state)));

  const hasContract = products && hasContractBasedService(products);
  // The order of the operands matters: without data the result stays undefined and does not become
  // false. A mobile line settles the SIM row without the products.
  const known: Shown = {
    [AccountItems.PERSONAL_INFO]: hasContract,
    [AccountItems.USER_SERVICES]: isBusiness,
    [AccountItems.CONTRACTS]: hasContract,
    [AccountItems.PAYMENT_METHOD]: billingAccounts && hasDigiSub(billingAccounts) && hasProducts,
    [AccountItems.SIM_ESIM_SETTINGS]: usesMobile || (products && hasGsmServices(products)),
  };

  // Until then the login tells what to expect, though that of a large company names no products. A
  // digital subscription looks like a contract in it.
  const isPostpaid = useAppSelector(
    (state) => isBusiness || selectAssetsOf(state).some((asset) => isPostPaid(asset.paymentType)),
  );
  const isDigital = useAppSelector(selectHasDigiSub);
  // Consulted only for unknown rows during loading. A postpaid login without a digital
  // subscription gets places for the personal data and the contracts, but none for the payment
  // method.
  const expected: Shown = {
    [AccountItems.PERSONAL_INFO]: isPostpaid && !isDigital,
    [AccountItems.CONTRACTS]: isPostpaid && !isDigital,
    [AccountItems.PAYMENT_METHOD]: isDigital,
    [AccountItems.SIM_ESIM_SETTINGS]: isBusiness,
  };

  const isLoading = productQuery.isLoading || accountQuery.isLoading;
  const isSettled = useSettled(!isLoading);
  const failed = [productQuery, accountQuery].filter(({ isLoadingError }) => isLoadingError);
  const isUnknown = (id: RowId) => id in known && known[id] === undefined;
  // Known rows are awaited too until all has settled, because a row above them may still come or
  // go.
  return {
    rows: ACCOUNT_SETTINGS_DATA.filter(({ id }) =>
      isUnknown(id) ? isLoading && expected[id] : (known[id] ?? true),
    ).map((row) => ({ ...row, isAwaited: !isSettled || isUnknown(row.id) })),
    hasFailed: failed.length > 0,
    // Fetches again only what failed; the other query keeps its answer.
    retry: () => failed.forEach(({ refetch }) => void refetch()),
  };
}
