/*
 * Layout shared by MissingMSISDNModal and SecondFANotMatchingMSISDNModal: centred content, with
 * the pair of buttons stretched across it.
 */
import { StyleSheet } from 'react-native';

import { Metrics } from '@/core/theme';

export const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Metrics.QMA12.verticalMargin },
  buttons: { alignSelf: 'stretch' },
  secondButton: { marginTop: Metrics.baseMargin },
});
