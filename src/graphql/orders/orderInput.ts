import type { TMF622ProductOrderExtended_CreateInput } from '../generated/schema';

/** What the orders that are put together here, and not in their documents, have in common. */
export const createOrderInput = (
  baNumber: string,
  isReplacement?: boolean,
): TMF622ProductOrderExtended_CreateInput => ({
  atType: 'ProductOrderExtended_Create',
  relatedParty: [
    {
      id: baNumber,
      role: 'billingAccount',
      atType: 'RelatedParty',
      atReferredType: 'BillingAccount',
    },
  ],
  // The card that pays for this order then pays for all that follows.
  ...(isReplacement && { category: [{ name: 'replace-payment-method' }] }),
});
