import type { CartRecap } from '@/graphql/cart/cartRecap';

export interface Progress {
  /** The offering that has been picked. */
  pickedId: string;
  hasCart: boolean;
  /** Missing until the cart has been read. */
  recap?: Pick<CartRecap, 'offeringId' | 'isDeliverySet'>;
}

/** The wanted step, or the first one before it that is unfinished. The last is the recap. */
export function reachableStep(
  wanted: number,
  last: number,
  { pickedId, hasCart, recap }: Progress,
) {
  if (wanted < 1 || wanted > last || !pickedId) return 0;
  if (recap && recap.offeringId !== pickedId) return 0;
  const isReady = hasCart && (recap?.isDeliverySet ?? true);
  return wanted === last && !isReady ? last - 1 : wanted;
}
