/*
 * Copies four facts about the current account from query results into the store: its name, its
 * segment, whether it has a digital subscription and whether it has products. Each has its own
 * effect, which writes only once the value is known, so that loading or a failed request does not
 * overwrite what is remembered.
 */
import { useEffect } from 'react';

import { selectCustomerSegment } from '@/api/customerManagement/customer';
import { selectCurrentAccount, selectIsCustomer } from '@/core/session/currentAccountSelectors';
import { selectCustomerIds } from '@/core/session/identityAssetSelectors';
import { isCustomerSegment } from '@/core/session/predicates';
import { CustomerSegment } from '@/core/session/userModel';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  setCustomerSegment,
  setHasDigiSub,
  setHasProducts,
  setName,
} from '@/core/store/slices/currentAccount';
import { useSwitchingAccountDataKRID } from '@/features/accounts';
import { useProductSelectorConfig } from '@/features/dashboard/productSelector/useProductSelectorConfig';
import { useGetCustomers } from '@/graphql/accounts/customers';
import { useBillingAccounts } from '@/graphql/billing/billingAccounts';
import { hasDigiSub } from '@/graphql/model/billingAccount';

/** The segment of the current account; nothing while it is not known. */
function useCurrentSegment() {
  const { id } = useAppSelector(selectCurrentAccount) ?? {};
  const isCustomer = useAppSelector(selectIsCustomer);
  const { data: customers } = useGetCustomers(useAppSelector(selectCustomerIds));
  // Only customers have a segment, so an account must not keep that of the customer before it.
  if (id && !isCustomer) return CustomerSegment.CONSUMER;

  // While the customers are loading, or if none has this id, the result is undefined and the
  // stored segment stays as it is.
  const customer = customers?.find((candidate) => candidate.id === id);
  const segment = selectCustomerSegment(customer);
  // A customer that was found always gets a segment, and one the app does not recognise becomes
  // CONSUMER.
  return customer && (isCustomerSegment(segment) ? segment : CustomerSegment.CONSUMER);
}

/** Keeps what the app remembers of the current account in step with the operator. */
export function useCurrentAccountObserver() {
  const dispatch = useAppDispatch();
  const current = useAppSelector(selectCurrentAccount);
  const accounts = useSwitchingAccountDataKRID();

  const name = accounts.find(({ id }) => id === current?.id)?.name;
  // A name that the account already has is kept, and only a missing one is filled in.
  const needsName = Boolean(current && !current.name);
  useEffect(() => {
    if (needsName && name) dispatch(setName(name));
  }, [dispatch, needsName, name]);

  const segment = useCurrentSegment();
  useEffect(() => {
    if (segment) dispatch(setCustomerSegment(segment));
  }, [dispatch, segment]);

  const { data } = useBillingAccounts();
  // Stays undefined until the data is there, which the effect tells apart from false. A loaded
  // answer without billing accounts counts as an empty list.
  const isDigital = data && hasDigiSub(data.billingAccounts ?? []);
  useEffect(() => {
    if (isDigital !== undefined) dispatch(setHasDigiSub(isDigital));
  }, [dispatch, isDigital]);

  const { productCount, isLoading, isError } = useProductSelectorConfig();
  const hasProducts = productCount > 0;
  // One product settles the matter even while others are loading or have failed, but none is
  // believed only after a complete answer. A count of 0 with isLoading true is thus unknown, and 0
  // with both flags false means no products.
  const isKnown = hasProducts || !(isLoading || isError);
  // The id is a dependency so that a newly picked account gets its value written even if it equals
  // that of the account before.
  useEffect(() => {
    if (isKnown) dispatch(setHasProducts(hasProducts));
  }, [dispatch, isKnown, hasProducts, current?.id]);
}
