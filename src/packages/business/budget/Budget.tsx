/*
 * Draws the budget tab: placeholders while it loads, otherwise a title with the error, if there is
 * one, below it. An error that comes together with `isLoading` stays hidden until loading ends.
 * The placeholders are plain descriptions of bars and circles, handed to `Shimmer` directly or
 * through `LoadingCards`.
 */
import { StyleSheet, View } from 'react-native';

import { bar, circle } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { useTheme } from '@/packages/foundation/themes';
import { LoadingCards } from '../shared/LoadingCards';
import { iconRow, separator } from '../shared/shimmerShapes';
import { TabError, type LoadState } from '../shared/TabError';
import { TabTitle } from '../shared/TabTitle';

export interface BudgetProps extends LoadState {
  /** Not drawn. */
  budget?: readonly unknown[];
}

/**
 * One object serves the page headers and both headings inside the second card, so a change to its
 * bar shows in all of them.
 */
const heading = { main: bar(154, 13, { marginBottom: 26 }) };
export const headerLoadingConfig = [
  { ...heading, containerStyle: { marginTop: 24 } },
  { main: [bar('100%', 13), bar(110, 13, { marginTop: 7, marginBottom: 21 })] },
];
const icon = circle(33, { marginRight: 18 });

export const firstCardLoadingConfig = [iconRow(33)];
/**
 * A function, unlike its neighbours, because the separators need a theme colour that is known only
 * while rendering.
 */
export const secondCardLoadingConfig = (lineColor: string) => [
  { left: icon, main: [bar(120, 12), bar(115, 12, { marginTop: 7 })] },
  separator(lineColor, 18, 29.2),
  heading,
  heading,
  separator(lineColor, 6, 12),
  { left: icon, main: bar('100%', 12) },
];

export const lastLineLoadingConfig = [
  { main: bar(86, 13, { alignSelf: 'center', marginVertical: 19 }) },
];

/** Stands for the budget while it loads. */
export const BudgetLoading = () => (
  <>
    <Shimmer config={headerLoadingConfig} />
    <LoadingCards count={2} config={firstCardLoadingConfig} />
    <Shimmer config={headerLoadingConfig} />
    <LoadingCards count={2} config={secondCardLoadingConfig(useTheme().colors.borderColorEight)} />
    <Shimmer config={lastLineLoadingConfig} />
  </>
);

/** The budget tab, which has a title and no content yet. */
export const Budget = ({ isLoading, error, onTryAgainPress }: BudgetProps) => (
  <View style={styles.column}>
    {isLoading ? <BudgetLoading /> : <TabTitle title="soho_budget_screen_title" />}
    {!isLoading && error && <TabError error={error} onPress={onTryAgainPress} />}
  </View>
);

const styles = StyleSheet.create({ column: { paddingHorizontal: 16 } });
