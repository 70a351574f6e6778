import { invalidateEntries } from '../client/invalidateEntries';
import { GET_BILLING_ACCOUNT_QUERY_QUERY_KEY } from './billingAccount';
import { GET_BILLING_ACCOUNTS_QUERY_QUERY_KEY } from './billingAccounts';
import { GET_BILLS_QUERY_KEY } from './bills';
import { GET_CUSTOMER_BILLS_QUERY_KEY } from './customerBills';

/** Has all read anew that says what is owed, until when, and whether it may be put off. */
export const invalidateAllBills = () =>
  invalidateEntries([
    [GET_BILLS_QUERY_KEY],
    [GET_CUSTOMER_BILLS_QUERY_KEY],
    [GET_BILLING_ACCOUNT_QUERY_QUERY_KEY],
    [GET_BILLING_ACCOUNTS_QUERY_QUERY_KEY],
    [`${GET_BILLING_ACCOUNTS_QUERY_QUERY_KEY}_specific`],
  ]);
