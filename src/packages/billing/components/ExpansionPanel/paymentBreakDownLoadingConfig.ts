/*
 * Describes, from top to bottom, the placeholder of a payment breakdown: an icon with two lines of
 * text, a thin rule, a label with its amount, a second rule and a short bar in the middle.
 */
import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar } from '@/packages/foundation/components/Shimmer/shapes';

export const paymentBreakDownLoadingConfig: ShimmerLoadingConfig = [
  {
    left: bar(32, 32, {
      borderRadius: 6,
      marginRight: 19,
      marginLeft: 3,
      marginTop: 10,
      marginBottom: 19,
    }),
    main: [bar(195, 12, { marginTop: 10, marginBottom: 8 }), bar(86, 12, { marginBottom: 16 })],
  },
  { main: bar('100%', 1) },
  {
    left: bar(175, 16, { marginVertical: 19, marginLeft: 1 }),
    right: bar(49, 16, { marginVertical: 19 }),
  },
  { main: bar('100%', 1) },
  { main: bar(80, 16, { alignSelf: 'center', marginTop: 18, marginBottom: 2 }) },
];
