/*
 * Lays out a modal body whose middle part grows and centres its content, with fixed square sizes
 * for the tick and the spinner.
 */
import { StyleSheet } from 'react-native';

import { Metrics } from '@/core/theme';

export const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 32, fontSize: 24, lineHeight: 30, textAlign: 'center' },
  text: { marginTop: Metrics.baseMargin, fontSize: 18, lineHeight: 24, textAlign: 'center' },
  nextButton: { marginTop: Metrics.baseMargin },
  tick: { width: 110, height: 110 },
  spinner: { width: 170, height: 170 },
});
