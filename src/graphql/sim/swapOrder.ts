import { gql } from '../client/operation';
import { BILLING_ACCOUNT } from '../orders/orderParts';

/** What the orders of a new card have in common, whether it is a card or an eSIM. */
export const SWAP_ORDER = gql`
  atType: "ProductOrderExtended_Create"
  channel: [{ atType: "RelatedChannel", id: $channelId }]
  relatedParty: [
    {
      id: $caNumber
      role: "owningAccount"
      atType: "RelatedParty"
      atReferredType: "BillingAccount"
    }
    ${BILLING_ACCOUNT}
  ]
`;

export const SIM_ORDER_CHANNEL = 'DaRidodUri';

interface SwapPresets {
  simSwapProductOfferingId?: string | number;
  channelId?: string | number;
}

/** What the order of a new card leaves open where its caller has no wish. */
export type SwapOrder<Variables extends Required<SwapPresets>> = Omit<
  Variables,
  keyof SwapPresets
> &
  SwapPresets;

export const withSwapDefaults = <Order extends SwapPresets>(order: Order) => ({
  ...order,
  simSwapProductOfferingId: order.simSwapProductOfferingId ?? 'SIM',
  channelId: order.channelId ?? SIM_ORDER_CHANNEL,
});
