/*
 * Describes the placeholder drawn while the onboarding loads: one block for the greeting and one
 * for the timeline, each with a left and a right side. Widths are shares of the window's width.
 */
import { Dimensions } from 'react-native';

import {
  setLoadingConfigObject as shape,
  type ShimmerLoadingConfig,
} from '@/packages/foundation/components/Shimmer/loadingConfig';

/**
 * Read once when the module loads, so a later rotation or resize does not change the shapes.
 */
const { width } = Dimensions.get('window');

const subTitle = { height: 20, marginBottom: 8, marginLeft: 20 };
const dot = shape('circle', 1, 0.05 * width, { height: 18, marginLeft: 14, marginRight: 15 });
/**
 * Eleven entries alternate beginning with a dot, which gives six dots joined by five connectors.
 */
const connector = shape('line', 1, 1, { height: 38, marginLeft: 22 });

/** The shape of the greeting, and of a timeline of six steps. */
export const OnBoardingLoadingConfig: ShimmerLoadingConfig = [
  {
    left: [
      shape('line', 1, 0.4 * width, {
        height: 20,
        marginTop: 50,
        marginBottom: 15,
        marginLeft: 20,
      }),
      shape('line', 2, 0.6 * width, subTitle),
      shape('line', 1, 0.3 * width, subTitle),
      shape('line', 1, 0.5 * width, { height: 35, marginTop: 15, marginLeft: 20 }),
    ],
    right: shape('circle', 1, 0.3 * width, { marginLeft: 22, marginRight: 10 }),
  },
  {
    left: Array.from({ length: 11 }, (_, index) => (index % 2 === 0 ? dot : connector)),
    right: shape('line', 6, 0.6 * width, { height: 16, marginRight: 80, marginVertical: 20 }),
    style: { marginTop: 70 },
  },
];
