import { useMemo } from 'react';

import { selectIsCustomerOrBilling } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useBillingAccounts, useBillingAccountsIds } from '@/graphql/billing/billingAccounts';
import { useGetCustomerBills } from '@/graphql/billing/customerBills';

/** The latest bill may be for nothing, and then the one before it counts. */
const BILLS_OF_EACH = 2;

/** The billing accounts that the overview is about, and their latest bills. An employee has none. */
export function useBills(billingAccountId?: string) {
  const accounts = useBillingAccounts();
  const activeIds = useBillingAccountsIds();
  const ids = useMemo(
    () => (billingAccountId ? [billingAccountId] : activeIds),
    [billingAccountId, activeIds],
  );
  const billsQuery = useGetCustomerBills(ids, BILLS_OF_EACH);
  return {
    hasAccounts: useAppSelector(selectIsCustomerOrBilling),
    accounts,
    ids,
    billsQuery,
    bills: billsQuery.data?.customerBills ?? undefined,
  };
}
