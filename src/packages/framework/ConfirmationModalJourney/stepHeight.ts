import { Metrics } from '@/packages/foundation/themes';

/** The sheet keeps its height while the steps after the confirmation change. */
export const stepHeight = { minHeight: 0.58 * Metrics.screenHeight };
