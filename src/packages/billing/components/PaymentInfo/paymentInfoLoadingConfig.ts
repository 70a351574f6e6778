import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { line, square } from '../shared/shapes';

const pair = (marginBottom: number) => ({
  left: square(130, 16, { marginRight: 24, marginBottom }),
  right: square(130, 16, { marginRight: 44, marginBottom }),
});

const button = (marginBottom: number) => ({
  main: square('100%', 35, { borderRadius: 6, marginBottom }),
});

export const paymentInfoLoadingConfig: ShimmerLoadingConfig = [
  pair(10),
  pair(0),
  { main: line({ marginVertical: 30 }) },
  pair(10),
  pair(35),
  button(16.7),
  button(7),
];
