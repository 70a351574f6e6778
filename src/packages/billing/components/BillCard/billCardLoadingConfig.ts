import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { icons, line, square } from '../shared/shapes';

const icon = { marginTop: 15, borderRadius: 6 };

export const billCardLoadingConfig: ShimmerLoadingConfig = [
  { left: square(83, 16, { marginTop: 10 }), right: square(83, 24, { marginTop: 10 }) },
  { left: square(141, 24, { marginTop: 15 }), right: square(83, 24, { marginTop: 15 }) },
  { right: square(91, 16, { marginTop: 15 }) },
  { main: line({ marginTop: 25 }) },
  {
    left: ['row', icons(4, { ...icon, marginRight: 10 })],
    right: icons(1, { ...icon, alignSelf: 'flex-end' }),
  },
];
