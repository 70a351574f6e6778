/*
 * Describes the grey shimmer rows that stand in for a payment sheet while its data loads. The
 * window width is read once, when the module loads, and the bar and circle sizes derived from it
 * stay fixed from then on. Bodies are plain constants, while footers are functions of the theme,
 * because the card outline takes its colour from there. A screen joins one body to one footer by
 * concatenating their rows.
 */
import { Dimensions } from 'react-native';

import type {
  ShimmerLoadingConfig,
  ShimmerRow,
} from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar, circle } from '@/packages/foundation/components/Shimmer/shapes';
import type { Theme } from '@/packages/foundation/themes';

export { shimmerPlaceholderConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';

/** A sheet grows no wider than 600. */
const width = Math.min(Dimensions.get('window').width, 600);
/**
 * A window 375 wide gives circles of 42, so that seven of them and their margins fit side by side.
 */
const day = (width - 81) / 7;
const titleWidth = (width - 50) / 2 + 9;
/**
 * The 48 taken off is the sum of the tabs' margins, 16 + 8 + 8 + 16, so two tabs fill the width
 * exactly: 163.5 each at 375.
 */
const tabWidth = (width - 48) / 2;

const button: ShimmerRow = { main: bar(width - 32, 27, { marginHorizontal: 16, marginTop: 39 }) };

/**
 * The left margin centres the bar of 50: at a width of 375 it is 162.5.
 */
export const bodyWheelLoadingConfig: ShimmerLoadingConfig = [
  { main: bar(titleWidth, 12, { marginVertical: 32, marginLeft: 16 }) },
  { main: bar(50, 245, { marginLeft: (width - 50) / 2 }) },
];

export const footerLoadingConfig = ({ colors }: Theme): ShimmerLoadingConfig => [
  {
    left: bar(titleWidth, 12),
    right: bar(52, 12, { marginRight: 39 }),
    containerStyle: { marginLeft: 16, marginTop: 22 },
  },
  {
    left: bar(48, 32, { marginRight: 19 }),
    main: [bar('97%', 12, { marginBottom: 9 }), bar('31%', 12)],
    right: bar(52, 12, { marginTop: 20.5 }),
    containerStyle: {
      margin: 16,
      marginTop: 23,
      borderWidth: 2,
      borderColor: colors.shimmerBorder,
      borderRadius: 6,
      paddingVertical: 17,
      paddingLeft: 16,
      paddingRight: 21,
    },
  },
  { main: bar('92%', 1, { marginHorizontal: 16 }) },
  button,
];

/**
 * Takes the last row only, so the button has to stay at the end of `footerLoadingConfig`.
 */
export const footerButtonLoadingConfig = (theme: Theme) => footerLoadingConfig(theme).slice(-1);

export const setupAutoBillBodyLoadingConfig: ShimmerLoadingConfig = [
  { main: bar(((width - 50) * 2) / 3, 12, { marginTop: 28, marginBottom: 22, marginLeft: 16 }) },
  {
    left: [
      'row',
      circle(day, { marginLeft: 16, marginRight: 3.5 }),
      { ...circle(day, { marginHorizontal: 3.5 }), count: 5 },
      circle(day, { marginLeft: 3.5, marginRight: 16 }),
    ],
  },
  { main: bar(width - 36, 9, { marginHorizontal: 16, marginTop: 20 }) },
  { main: bar(width - 84, 9, { marginHorizontal: 16, marginTop: 10, marginBottom: 20 }) },
];

/**
 * Ends in two button rows, since the shared footer already brings one.
 */
export const setupAutoBillFooterLoadingConfig = (theme: Theme) => [
  ...footerLoadingConfig(theme),
  button,
];

const titleRow = { marginLeft: 16, marginTop: 16, marginBottom: 30 };

export const customTabBodyloadingConfig: ShimmerLoadingConfig = [
  { left: bar(titleWidth, 12), containerStyle: titleRow },
  {
    left: bar(tabWidth, 46, { marginLeft: 16, marginRight: 8 }),
    right: bar(tabWidth, 46, { marginLeft: 8, marginRight: 16 }),
  },
  { main: bar(106, 140, { marginLeft: (width - 106) / 2, marginTop: 24 }) },
];

export const bankAccountLoadingConfig: ShimmerLoadingConfig = [
  { left: bar(0.75 * width, 30, { marginTop: 52 }), containerStyle: titleRow },
  {
    left: circle(1.1 * day, { marginStart: 16, marginEnd: 10 }),
    main: { ...bar(0.4 * width, 20, { marginVertical: 2, marginHorizontal: 15 }), count: 2 },
  },
];
