import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { line, square } from '../shared/shapes';

export const paymentBreakDownLoadingConfig: ShimmerLoadingConfig = [
  {
    left: square(32, 32, {
      borderRadius: 6,
      marginRight: 19,
      marginLeft: 3,
      marginTop: 10,
      marginBottom: 19,
    }),
    main: [
      square(195, 12, { marginTop: 10, marginBottom: 8 }),
      square(86, 12, { marginBottom: 16 }),
    ],
  },
  { main: line() },
  {
    left: square(175, 16, { marginVertical: 19, marginLeft: 1 }),
    right: square(49, 16, { marginVertical: 19 }),
  },
  { main: line() },
  { main: square(80, 16, { alignSelf: 'center', marginTop: 18, marginBottom: 2 }) },
];
