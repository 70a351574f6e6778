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
  channelId: order.channelId ?? 'DaRidodUri',
});
