/*
 * Names the billing item after the kind of account: a subscription, a prepaid credit or a bill,
 * each with its label key.
 */
import { hasDigiSub, type BillingAccountRecord } from '@/graphql/model/billingAccount';
import { BillingAccountType } from '@/graphql/model/productTypes';

export enum BillingTypes {
  DIGISUB = 'digisub',
  PREPAID = 'prepaid',
  POSTPAID = 'postpaid',
}

export const billingLabels: Record<BillingTypes, string> = {
  [BillingTypes.DIGISUB]: 'bottom_bar_subscription',
  [BillingTypes.PREPAID]: 'bottom_bar_credit',
  [BillingTypes.POSTPAID]: 'bottom_bar_billing',
};

export function getBillingType(account?: BillingAccountRecord | null) {
  // A missing account counts as postpaid, so the label is billing until one is loaded.
  if (account?.accountType !== BillingAccountType.PRE) return BillingTypes.POSTPAID;
  return hasDigiSub(account) ? BillingTypes.DIGISUB : BillingTypes.PREPAID;
}
