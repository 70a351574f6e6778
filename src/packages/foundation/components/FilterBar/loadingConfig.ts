/*
 * Describes a loading placeholder as one row of three pill-shaped blocks, spaced like the chips
 * they stand in for.
 */
import { setLoadingConfigObject, type ShimmerLoadingConfig } from '../Shimmer/loadingConfig';

const pill = { width: 71, height: 33.3, borderRadius: 16.6, marginRight: 12 };

/** The shape of three chips. */
export const filterLoadingConfig: ShimmerLoadingConfig = [
  {
    left: ['row', setLoadingConfigObject('circle', 3, undefined, pill)],
    containerStyle: { marginLeft: 17.4, marginBottom: 24.7 },
  },
];
