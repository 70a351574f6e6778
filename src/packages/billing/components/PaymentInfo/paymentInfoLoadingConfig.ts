/*
 * Describes the bars shown while the payment card loads: two pairs, a thin full-width line, two
 * more pairs and two buttons. The number given to pair or button is the gap below it.
 */
import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar } from '@/packages/foundation/components/Shimmer/shapes';

const pair = (marginBottom: number) => ({
  left: bar(130, 16, { marginRight: 24, marginBottom }),
  right: bar(130, 16, { marginRight: 44, marginBottom }),
});

const button = (marginBottom: number) => ({
  main: bar('100%', 35, { borderRadius: 6, marginBottom }),
});

export const paymentInfoLoadingConfig: ShimmerLoadingConfig = [
  pair(10),
  pair(0),
  { main: bar('100%', 1, { marginVertical: 30 }) },
  pair(10),
  pair(35),
  button(16.7),
  button(7),
];
