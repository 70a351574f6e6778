/*
 * Describes the placeholder blocks that the shimmer draws in place of a loading banner.
 */
import { setLoadingConfigObject, type ShimmerLoadingConfig } from '../Shimmer/loadingConfig';

/**
 * A bar standing in for a line of text: `line(282.6, 16)` is 282.6 wide and 15 high, with 16 of
 * space above it.
 */
const line = (width: number, marginTop: number) =>
  setLoadingConfigObject('square', 1, undefined, { width, height: 15, marginTop });

/** The shape of a banner: its title, two lines and a button. */
export const KRBannerLoadingConfig: ShimmerLoadingConfig = [
  {
    left: setLoadingConfigObject('circle', 1, 18, { marginRight: 8, alignSelf: 'flex-end' }),
    main: setLoadingConfigObject('square', 1, undefined, { width: 161, height: 18 }),
  },
  { left: ['column', line(282.6, 16), line(251.83, 8)] },
  {
    main: setLoadingConfigObject('square', 1, undefined, {
      width: '100%',
      height: 30,
      marginTop: 26,
      borderRadius: 6,
    }),
  },
];
