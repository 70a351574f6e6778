import { invalidateGetBillingAccount } from './billingAccount';
import { invalidateAllBillingAccounts } from './billingAccounts';
import { invalidateBills } from './bills';
import { invalidateGetCustomerBills } from './customerBills';

/** Has all read anew that says what is owed, until when, and whether it may be put off. */
export const invalidateAllBills = () =>
  Promise.all([
    invalidateBills(),
    invalidateGetCustomerBills(),
    invalidateGetBillingAccount(),
    invalidateAllBillingAccounts(),
  ]);
