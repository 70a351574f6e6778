import type { TMF666BillingAccount, TMF678CustomerBill } from '@/graphql/generated/schema';

export type Bill = TMF678CustomerBill;
export type Payer = Pick<TMF666BillingAccount, 'id' | 'name' | 'billStructure'>;
