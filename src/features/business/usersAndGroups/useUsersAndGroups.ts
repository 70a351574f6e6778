/*
 * Joins the business services and the billing accounts into one query result for both tabs.
 */
import { useMemo } from 'react';

import type { Query } from '@/core/ui/QueryView';
import { useBillingAccounts } from '@/graphql/billing/billingAccounts';
import { useBusinessServices } from '../shared/useBusinessServices';
import {
  filterAndSortUsers,
  mapBillingAccountsToGroup,
  type UserGroup,
  type UserItem,
} from './usersAndGroups';

/** What both tabs show: they load, fail and are tried again together. */
export function useUsersAndGroups(): Query<{ users: UserItem[]; groups: UserGroup[] }> {
  const services = useBusinessServices();
  const accounts = useBillingAccounts();
  const sources = [services, accounts];

  // Waits for the services, but accepts accounts that are idle, since those would never deliver
  // data; the groups are then empty. The dependencies are single fields because the sources array
  // is new on each render.
  const data = useMemo(() => {
    if (!services.data || !(accounts.data || accounts.isIdle)) return undefined;
    return {
      users: filterAndSortUsers(services.data),
      groups: mapBillingAccountsToGroup(accounts.data?.billingAccounts ?? [], services.data),
    };
  }, [services.data, accounts.data, accounts.isIdle]);

  return {
    data,
    isError: sources.some(({ isError }) => isError),
    isFetching: sources.some(({ isFetching }) => isFetching),
    // Asks again just for what failed, so a source that succeeded is not loaded twice.
    refetch: () =>
      Promise.all(sources.filter(({ isError }) => isError).map(({ refetch }) => refetch())),
  };
}
