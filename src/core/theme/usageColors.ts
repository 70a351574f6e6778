import type { AppTheme } from './themes';

/** Percent up to which an allowance is low, unless the configuration says otherwise. */
export const PROGRESSBAR_THRESHOLD = 10;

export const isBelowThreshold = (value: number, threshold?: number | null) =>
  value <= (threshold == null || Number.isNaN(threshold) ? PROGRESSBAR_THRESHOLD : threshold);

export const unlimitedAmountColorGetter = (_: number, { colors }: AppTheme) =>
  colors.progressBar.unlimited;

/** Chooses the colour of a bar from the percent that it shows. */
export type ColorGetter = (value: number, theme: AppTheme, threshold?: number | null) => string;

export const defaultPercentToColor: ColorGetter = (value, { colors }, threshold) =>
  isBelowThreshold(value, threshold) ? colors.progressBar.low : colors.progressBar.normal;

/** Nothing while the text may keep its colour. */
export const defaultTextPercentToColor = (...[value, theme, threshold]: Parameters<ColorGetter>) =>
  isBelowThreshold(value, threshold) ? theme.colors.progressBar.low : undefined;

export const noSubscriptionColorGetter: ColorGetter = (_, { colors }) =>
  colors.progressBar.noSubscription;

export const QMA12ColorGetter: ColorGetter = (_, { colors }) => colors.progressBar.low;

export const indicatorColorGetter: ColorGetter = (value, { colors }) =>
  colors.businessOverviewProgressBar[value === 100 ? 'unlimited' : 'normal'];
