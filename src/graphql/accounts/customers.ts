/*
 * Reads customers by id, one or several, for logged-in users. Both hooks share readCustomer, so
 * they give the same shape and fail alike.
 */
import { getCustomerManagementCustomer } from '@/api/customerManagement/customerManagement';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { staleQueryParams } from '../client/queryClient';
import { useServerQuery } from '../client/useServerQuery';

async function readCustomer(id: string) {
  const { data } = await getCustomerManagementCustomer(id);
  // Throwing turns an answer without an object into a failed query, so data is never a customer
  // without content.
  if (typeof data !== 'object' || data === null) throw new Error('The answer holds no customer.');
  // The id asked for comes last and replaces any id in the answer.
  return { ...data, id };
}

export function useGetCustomerManagementCustomer(id = '') {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  // With no id, or without a login, the query stays disabled.
  return useServerQuery({
    queryKey: ['getCustomer', id],
    queryFn: () => readCustomer(id),
    enabled: Boolean(id) && isLoggedIn,
    ...staleQueryParams,
  });
}

/** Several customers at once, in the order of their ids; one that cannot be read fails them all. */
export function useGetCustomers(ids: string[] = []) {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  return useServerQuery({
    queryKey: ['getCustomers', ids],
    // Promise.all keeps the order of ids whichever answer comes first. The key holds the list as
    // it is, so the same ids in another order make another query.
    queryFn: () => Promise.all(ids.map(readCustomer)),
    enabled: ids.length > 0 && isLoggedIn,
    ...staleQueryParams,
  });
}
