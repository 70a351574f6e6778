/*
 * Shared layout for the bodies of the onboarding steps, so that margins, main button and spinners
 * match from step to step.
 */
import { StyleSheet } from 'react-native';

import { Metrics } from '@/core/theme';

export const stepStyles = StyleSheet.create({
  body: {
    paddingLeft: Metrics.smallMargin,
    paddingRight: Metrics.baseMargin,
    paddingBottom: Metrics.section,
  },
  intro: { marginTop: Metrics.mainContentPadding },
  action: { marginTop: Metrics.baseMargin },
  smallSpinner: { width: 70, height: 70 },
  spinner: { marginVertical: 50 },
});
