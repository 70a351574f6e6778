/*
 * Builds the list of placeholder shapes that LoadingCards draws while a plan is loading. The rows
 * follow the order of the card from top to bottom, and each flag adds or drops a group of them.
 * The theme is read in the component and only the line colour is passed down, which keeps
 * loadingConfig free of hooks.
 */
import type { ViewStyle } from 'react-native';

import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar, circle } from '@/packages/foundation/components/Shimmer/shapes';
import { useTheme } from '@/packages/foundation/themes';
import { LoadingCards } from '../shared/LoadingCards';
import { iconRow, separator } from '../shared/shimmerShapes';

export interface PlanLoadingProps {
  /**
   * This and withUsers count as true when left out, whereas the other two flags count as false.
   */
  withPercentageView?: boolean;
  withUsers?: boolean;
  hideProgressBars?: boolean;
  withInformationIcon?: boolean;
}

/**
 * The same row objects are placed several times in one config, so they must not be changed after
 * they are made.
 */
const usageRow = iconRow(33, { marginTop: 20 }, { borderRadius: 6.2 });
const buttonRow = {
  main: bar('100%', 40, { borderRadius: 6 }),
  containerStyle: { marginTop: 16, marginLeft: 50 },
};
const plainUsage = {
  main: [
    bar('100%', 12.5, { marginTop: 12 }),
    bar('100%', 12.5, { marginTop: 16.6 }),
    bar('100%', 28, { marginTop: 27, marginBottom: 5 }),
  ],
};
/**
 * Only the right bar takes the given height; the left one stays 16 high. So pair(24, …) sets a 94
 * by 16 bar against a 94 by 24 one.
 */
const pair = (height: number, containerStyle: ViewStyle) => ({
  left: bar(94, 16),
  right: bar(94, height),
  containerStyle,
});

function loadingConfig(
  {
    withPercentageView = true,
    withUsers = true,
    hideProgressBars,
    withInformationIcon,
  }: PlanLoadingProps,
  lineColor: string,
): ShimmerLoadingConfig {
  const line = (above?: number) => separator(lineColor, above);
  // The users row brings its own line above it, so leaving out the users leaves no doubled line
  // behind.
  const users = [
    line(22),
    {
      left: circle(29, { marginRight: 17 }),
      main: bar(120, 16),
      containerStyle: { marginTop: 18.5 },
    },
  ];
  const usage = withPercentageView
    ? [usageRow, buttonRow, usageRow, usageRow, buttonRow]
    : [plainUsage, line(18.5), plainUsage, line(18.5), plainUsage];
  const contractRow = pair(16, { marginTop: 14.5, marginBottom: 15.5 });
  // With the default flags this gives 18 entries. Hiding the progress bars takes away the five
  // usage entries and the line that closes them, which leaves 12.
  return [
    { left: bar(80, 16) },
    {
      left: bar(162, 24),
      main: withInformationIcon ? circle(29, { marginLeft: 16 }) : null,
      containerStyle: { marginTop: 24 },
    },
    ...(withUsers ? users : []),
    line(18.5),
    ...(hideProgressBars ? [] : [...usage, line(24)]),
    pair(24, { marginTop: 16, marginBottom: 39 }),
    ...[line(), contractRow, line(), contractRow, line()],
    { main: bar(94, 16, { alignSelf: 'center', marginTop: 15 }) },
  ];
}

/** Stands for a plan card with the same flags while it loads. */
export const PlanLoading = (props: PlanLoadingProps) => (
  <LoadingCards config={loadingConfig(props, useTheme().colors.borderColorSix)} />
);
