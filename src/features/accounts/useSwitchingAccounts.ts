/*
 * Joins the user's assets from the store with names from two queries, one for customers and one
 * for billing accounts, into the list of accounts to choose from. The store decides which accounts
 * are listed and in what order; the queries add only names. A failed or slow query therefore never
 * removes an account.
 */
import { useMemo } from 'react';

import {
  selectAssetsTree,
  selectCustomerIds,
  type AssetNode,
} from '@/core/session/identityAssetSelectors';
import { EntityTypes } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { useGetSpecificBillingAccounts } from '@/graphql/billing/billingAccounts';
import { useGetCustomers } from '@/graphql/accounts/customers';
import { isEntityTypeKRID } from './entityTypes';

export interface SwitchingAccount {
  id: string;
  /** Empty until it is known. */
  name: string;
  entityType: EntityTypes;
}

interface NamedRecord {
  id?: string | null;
  name?: string | null;
}

const isBillingAccount = ({ entityType }: AssetNode) => entityType === EntityTypes.BILLING_ACCOUNT;

/**
 * Skips records without an id or a name, so they cannot put an empty entry into the map. The
 * default covers undefined but not null, which is why the caller turns null into undefined.
 */
const toNames = (records: readonly NamedRecord[] = []) =>
  records.flatMap(({ id, name }): [string, string][] => (id && name ? [[id, name]] : []));

/** The accounts between which the user can choose: those that belong to none of their others. */
export function useSwitchingAccounts() {
  const assets = useAppSelector(selectAssetsTree);
  const customers = useGetCustomers(useAppSelector(selectCustomerIds));
  const billingAccounts = useGetSpecificBillingAccounts(
    assets.filter(isBillingAccount).map(({ id }) => id),
  );

  // The list stays the same object until the assets or an answer change, so callers can depend on
  // it.
  const accounts = useMemo(() => {
    // For an id that is in both answers, the billing account's name wins, as the later entry.
    const names = new Map([
      ...toNames(customers.data),
      ...toNames(billingAccounts.data?.billingAccounts ?? undefined),
    ]);
    // Leaves out nodes without an id or with a type that EntityTypes does not have. An account
    // whose name is missing is kept, with an empty one.
    return assets.flatMap(({ id, entityType }): SwitchingAccount[] =>
      id && isEntityTypeKRID(entityType) ? [{ id, name: names.get(id) ?? '', entityType }] : [],
    );
  }, [assets, customers.data, billingAccounts.data]);

  // True while either query loads, so one account may have its name already while another still
  // waits.
  return { accounts, isLoading: customers.isLoading || billingAccounts.isLoading };
}

export const useSwitchingAccountDataKRID = () => useSwitchingAccounts().accounts;
