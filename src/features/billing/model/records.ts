import type { Entry } from '@/graphql/client/entry';
import type {
  GetBillingAccountsQuery,
  GetBillsQuery,
  GetBillSummaryQuery,
  GetCustomerBillsQuery,
  GetUsageQuery,
} from '@/graphql/generated/operations';

export type Bill = Entry<GetCustomerBillsQuery['customerBills']>;
/** With the symbols that paying it needs. */
export type PayableBill = Entry<GetBillsQuery['customerBill']>;
export type BillLine = Entry<NonNullable<GetBillSummaryQuery['getBillSummary']>['billSummaryItem']>;
export type Usage = Entry<GetUsageQuery['usages']>;
export type Payer = Entry<GetBillingAccountsQuery['billingAccounts']> & { id: string };
