import type { AppTheme } from './themes';

/** Percent up to which an allowance is low, unless the configuration says otherwise. */
export const PROGRESSBAR_THRESHOLD = 10;

export const isBelowThreshold = (value: number, threshold?: number | null) =>
  value <= (threshold == null || Number.isNaN(threshold) ? PROGRESSBAR_THRESHOLD : threshold);

export const unlimitedAmountColorGetter = (_: number, { colors }: AppTheme) =>
  colors.progressBar.unlimited;
