/*
 * Shows a loader of one row: a circle of 40 on the left and two lines, 80% wide, next to it.
 */
import type { Sample } from '@/packages/foundation/sample';
import { setLoadingConfigObject } from './loadingConfig';
import { circle } from './shapes';
import { Shimmer } from './Shimmer';

const row = {
  left: circle(40, { marginRight: 12 }),
  main: setLoadingConfigObject('line', 2, '80%', { height: 12, marginVertical: 4 }),
};

export const Row: Sample = () => <Shimmer config={[row]} />;
