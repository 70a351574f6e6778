import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient } from '../client/queryClient';
import { useServerQuery } from '../client/useServerQuery';
import type {
  GetCustomerBillsQuery,
  GetCustomerBillsQueryVariables,
} from '../generated/operations';
import { BILL_FIELDS } from './billFields';
import { withStates } from './withStates';

export const GET_CUSTOMER_BILLS_QUERY_KEY = 'getCustomerBills';

export const GET_CUSTOMER_BILLS_QUERY = gql<GetCustomerBillsQuery, GetCustomerBillsQueryVariables>`
  query getCustomerBills(
    $query: TMF678CustomerBillQueryInput!
    $option: TMF678CustomerBillQueryOptionsInput
  ) {
    customerBills: getCustomerBills(query: $query, option: $option) {
      ${BILL_FIELDS}
    }
  }
`;

/** The newest bills of each billing account, as many of each as the limit says. */
export function useGetCustomerBills(billingAccountIds: string[], limit?: number) {
  const query = { relatedParty: billingAccountIds.map((id) => ({ id, role: 'billingAccount' })) };
  const option = { limit };
  return useServerQuery({
    queryKey: [GET_CUSTOMER_BILLS_QUERY_KEY, query, option],
    async queryFn() {
      const { customerBills } = await postQuery(GET_CUSTOMER_BILLS_QUERY, { query, option });
      return { customerBills: withStates(customerBills) };
    },
    enabled: billingAccountIds.length > 0,
  });
}

export const invalidateGetCustomerBills = () =>
  queryClient.invalidateQueries({ queryKey: [GET_CUSTOMER_BILLS_QUERY_KEY] });
