/*
 * Describes the placeholder rows that stand in for the card form while its data loads.
 */
import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar, circle } from '@/packages/foundation/components/Shimmer/shapes';
import { Metrics } from '@/packages/foundation/themes';

const row = { marginVertical: 14 };
const field = { main: bar('100%', 40), containerStyle: row };
/**
 * Gives 140 on a screen 390 wide, and stops at 240 from a width of 640 on.
 */
const half = bar(Math.min(0.4 * Metrics.screenWidth - 16, 240), 40);
const textLine = bar('83%', 10, { marginVertical: 4 });

export const loadingConfig: ShimmerLoadingConfig = [
  field,
  field,
  { left: half, right: half, containerStyle: row },
  field,
  { left: circle(33, { marginRight: 12 }), main: [textLine, textLine], containerStyle: row },
];
