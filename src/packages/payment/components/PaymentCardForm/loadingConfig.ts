import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Metrics } from '@/packages/foundation/themes';
import { block, circle, line } from '../../shapes';

const row = { marginVertical: 14 };
const field = { main: block('100%', 40), containerStyle: row };
const half = block(Math.min(0.4 * Metrics.screenWidth - 16, 240), 40);
const textLine = line('83%', 10, { marginVertical: 4 });

export const loadingConfig: ShimmerLoadingConfig = [
  field,
  field,
  { left: half, right: half, containerStyle: row },
  field,
  { left: circle(33, { marginRight: 12 }), main: [textLine, textLine], containerStyle: row },
];
