import type {
  GetBillingAccountsQuery,
  GetBillsQuery,
  GetBillSummaryQuery,
  GetCustomerBillsQuery,
  GetUsageQuery,
} from '@/graphql/generated/operations';

export type Bill = NonNullable<GetCustomerBillsQuery['customerBills']>[number];
/** With the symbols that paying it needs. */
export type PayableBill = NonNullable<GetBillsQuery['customerBill']>[number];
type Summary = NonNullable<GetBillSummaryQuery['getBillSummary']>;
export type BillLine = NonNullable<Summary['billSummaryItem']>[number];
export type Usage = NonNullable<GetUsageQuery['usages']>[number];
export type Payer = NonNullable<GetBillingAccountsQuery['billingAccounts']>[number];

type SymbolName = 'bankAccountNumber' | 'bankAccountCode' | 'variableSymbol' | 'specificSymbol';

/** One of the numbers that paying a bill needs; empty if it names none. */
export const readSymbol = (bill: PayableBill, wanted: SymbolName) =>
  bill.customerBillCharacteristic?.find(({ name }) => name === wanted)?.value ?? '';
