/*
 * Describes the placeholders that Shimmer draws while parts of a plan load, as lists of rows with
 * shapes at the left, in the middle or at the right. Two stand in for the link and the button of
 * an open section, and two for an upcoming plan that is not there yet.
 */
import {
  setLoadingConfigObject as shape,
  type ShimmerLoadingConfig,
} from '@/packages/foundation/components/Shimmer/loadingConfig';

/**
 * The bar and the circle share a top margin of 14, like the text and the icon that they replace
 * share a line.
 */
export const WhyThisPlanTextLoadingConfig: ShimmerLoadingConfig = [
  {
    main: shape('square', 1, undefined, { width: '95%', height: 23, marginTop: 14 }),
    right: shape('circle', 1, 24, { marginTop: 14 }),
  },
];

export const ChooseThisPlanButtonLoadingConfig: ShimmerLoadingConfig = [
  {
    main: shape('square', 1, undefined, {
      width: '100%',
      height: 44,
      marginTop: 30,
      borderRadius: 5,
    }),
  },
];

/** Stands for the title above an accordion that is loading. */
export const PlanTitlesLoadingConfig: ShimmerLoadingConfig = [
  { main: shape('line', 1, '100%', { height: 16, marginTop: 10, marginBottom: 15 }) },
];

/** Stands for a closed section with its activation line. */
export const PlanAccordionloadingConfig: ShimmerLoadingConfig = [
  {
    right: shape('circle', 1, 150, {
      height: 15,
      marginTop: 16,
      marginBottom: 10,
      marginRight: 16,
    }),
  },
  {
    left: shape('square', 1, undefined, {
      width: 230,
      height: 32,
      marginTop: 10,
      marginBottom: 15,
      marginLeft: 16,
    }),
    right: shape('circle', 1, 32, { marginRight: 16, marginBottom: 10 }),
  },
];
