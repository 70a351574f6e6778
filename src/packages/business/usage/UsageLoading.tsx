/*
 * Draws shimmer shapes in place of usage cards: optional heading and chips blocks first, then
 * three equal cards. The flags pick the shapes, and one function turns them into the list of rows
 * that the cards share. Shapes that need no theme colour are built once for the module, while the
 * card rows are built in render because their separator takes its colour from the theme.
 */
import { View } from 'react-native';

import { bar } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { useTheme } from '@/packages/foundation/themes';
import { LoadingCards } from '../shared/LoadingCards';
import { chipsRow, iconRow, separator } from '../shared/shimmerShapes';

interface UsageLoadingProps {
  /** Without it the cards hold a graph. */
  withPercentageView?: boolean;
  withHeaders?: boolean;
  withTabs?: boolean;
  /** A usage line under the graph. */
  withGraphViewFooter?: boolean;
}

const headerLoadingConfig = [
  { left: bar(174, 24), right: bar(80, 16), containerStyle: { marginTop: 24 } },
  { left: bar(80, 16), containerStyle: { marginTop: 10, marginBottom: 34 } },
];
const tabsLoadingConfig = [chipsRow(4, { marginBottom: 30 })];
/**
 * Shared by both card variants: three of these fill the percentage view, and one stands under the
 * graph when its footer is asked for.
 */
const usageLine = iconRow(36, { marginTop: 18, marginBottom: 10 }, { borderRadius: 6.2 });

function loadingConfig(
  withPercentageView: boolean,
  withGraphViewFooter: boolean,
  lineColor: string,
) {
  const line = separator(lineColor, 18);
  // A block 144 high for the chart. The footer flag counts here alone, so it changes nothing when
  // the percentage view is on.
  const graph = [
    { main: bar('100%', 144, { marginTop: 18 }) },
    ...(withGraphViewFooter ? [line, usageLine] : []),
  ];
  // Both variants open with a title bar, a date bar and a line. The graph variant adds a second
  // bar at the right of the date.
  return [
    { left: bar(80, 16) },
    {
      left: bar(162, 24),
      right: withPercentageView ? null : bar(80, 16),
      containerStyle: { marginTop: 16 },
    },
    line,
    ...(withPercentageView ? [usageLine, usageLine, usageLine] : graph),
  ];
}

/** Stands for usage cards while they load. It brings no side margins. */
export function UsageLoading({
  withPercentageView = true,
  withHeaders = false,
  withTabs = false,
  withGraphViewFooter = false,
}: UsageLoadingProps) {
  const { borderColorSix } = useTheme().colors;
  return (
    <View>
      {withHeaders && <Shimmer config={headerLoadingConfig} />}
      {withTabs && <Shimmer config={tabsLoadingConfig} />}
      <LoadingCards
        count={3}
        config={loadingConfig(withPercentageView, withGraphViewFooter, borderColorSix)}
      />
    </View>
  );
}
