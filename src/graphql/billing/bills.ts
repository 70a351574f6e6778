import { invalidateEntries } from '../client/invalidateEntries';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerQuery } from '../client/useServerQuery';
import type { GetBillsQuery, GetBillsQueryVariables } from '../generated/operations';
import { BILL_FIELDS } from './billFields';
import { withStates } from './withStates';

export const GET_BILLS_QUERY_KEY = 'customerBills';

const GET_BILLS_QUERY = gql<GetBillsQuery, GetBillsQueryVariables>`
  query getCustomerBill($billingAccountIds: [String!]) {
    customerBill: getCustomerBill(billingAccountIds: $billingAccountIds) {
      ${BILL_FIELDS}
      customerBillCharacteristic {
        name
        value
      }
    }
  }
`;
export { GET_BILLS_QUERY as GET_CUSTOMER_BILLS_QUERY };

/** All bills of the billing accounts, with the symbols that paying them needs. */
export const useGetBills = (billingAccountIds: string[], enabled = true) =>
  useServerQuery({
    queryKey: [GET_BILLS_QUERY_KEY, billingAccountIds],
    async queryFn() {
      const { customerBill } = await postQuery(GET_BILLS_QUERY, { billingAccountIds });
      return { customerBill: withStates(customerBill) };
    },
    enabled,
  });

/** As they are now, past the cache. */
export const fetchBills = async (billingAccountId: string) =>
  (await postQuery(GET_BILLS_QUERY, { billingAccountIds: [billingAccountId] })).customerBill;

export const invalidateBills = () => invalidateEntries([GET_BILLS_QUERY_KEY]);
