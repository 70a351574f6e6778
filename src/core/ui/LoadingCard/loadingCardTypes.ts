/*
 * Pairs each kind of loading card with a Card type and the shimmer rows to draw on it. LoadingCard
 * spreads the chosen entry into Card. Four kinds share the Card type `main` and differ only in
 * their rows. The dashboard and discover rows are imported, while those for QMA12 and payments are
 * built here.
 */
import { Dimensions, type ViewStyle } from 'react-native';

import type { CardType } from '@/packages/foundation/components/Card/cardStyle';
import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar } from '@/packages/foundation/components/Shimmer/shapes';
import {
  circle,
  dashboardLoadingConfig,
  discoverCardLoadingConfig,
  rowGap,
} from '@/packages/framework/dashboardLoading/dashboardLoadingConfig';

/**
 * The values are not always Card types: `Secondary` is `src` here, while its card has the type
 * `sec`. Go through `loadingCards` to get the type.
 */
export enum LoadingCardType {
  Main = 'main',
  Secondary = 'src',
  Tertiary = 'addMore',
  Discover = 'discover',
  Discover_fixed_component = 'discover_fixed_component',
  QMA12_Main = 'qma12_main',
  PAYMENT_HEADER = 'payment_header',
  PAYMENT_ITEM = 'payment_item',
}

/**
 * Read once when the module loads, so the bars built from it keep their widths when the window
 * changes later.
 */
const { width } = Dimensions.get('window');

const row: ViewStyle = { marginBottom: rowGap };
/**
 * Margins don't collapse in React Native, so a lower row stands `rowGap` plus 10 below the row
 * before it.
 */
const lowerRow: ViewStyle = { ...row, marginTop: 10 };

const QMA12CardShimmer: ShimmerLoadingConfig = [
  { left: circle, main: bar('100%', 20), style: row },
  { main: bar('100%', 36), style: row },
  { main: bar('100%', 20) },
];

/**
 * In a window 400 wide each bar is 160, which leaves 80 for the gap between them and the space at
 * the sides.
 */
const halves = { left: bar(0.4 * width, 40), right: bar(0.4 * width, 40) };
const PaymentHeaderShimmer: ShimmerLoadingConfig = [
  { ...halves, style: row },
  { ...halves, style: lowerRow },
  { main: bar('100%', 40), style: lowerRow },
];

/**
 * In a window 400 wide the first row has two bars of 80, the second one of 160 and one of 80.
 */
const PaymentItemShimmer: ShimmerLoadingConfig = [
  { left: bar(0.2 * width, 30), right: bar(0.2 * width, 30), style: row },
  { left: bar(0.4 * width, 30), right: bar(0.2 * width, 30), style: row },
];

/**
 * The Record type demands an entry for every kind, so LoadingCard can look one up without a
 * fallback.
 */
export const loadingCards: Record<
  LoadingCardType,
  { type: CardType; loadingConfig: ShimmerLoadingConfig }
> = {
  [LoadingCardType.Main]: {
    type: 'main',
    loadingConfig: dashboardLoadingConfig.mainCardsLoadingConfig,
  },
  [LoadingCardType.Secondary]: {
    type: 'sec',
    loadingConfig: dashboardLoadingConfig.secCardsLoadingConfig,
  },
  [LoadingCardType.Tertiary]: {
    type: 'addMore',
    loadingConfig: dashboardLoadingConfig.adCardsLoadingConfig,
  },
  [LoadingCardType.Discover]: { type: 'discover', loadingConfig: discoverCardLoadingConfig },
  [LoadingCardType.Discover_fixed_component]: {
    type: 'discover_fixed_component',
    loadingConfig: discoverCardLoadingConfig,
  },
  [LoadingCardType.QMA12_Main]: { type: 'main', loadingConfig: QMA12CardShimmer },
  [LoadingCardType.PAYMENT_HEADER]: { type: 'main', loadingConfig: PaymentHeaderShimmer },
  [LoadingCardType.PAYMENT_ITEM]: { type: 'main', loadingConfig: PaymentItemShimmer },
};
