/*
 * Fixed styles for the text field's outer margin and the help line below it, shared across
 * renders.
 */
import { StyleSheet } from 'react-native';

import { Fonts, Metrics } from '@/packages/foundation/themes';

export const inputStyles = StyleSheet.create({
  containerStyle: { marginVertical: Metrics.smallMargin },
  helperTextContainerStyle: { marginTop: 4, marginLeft: 12 },
  helperTextStyle: { fontSize: Fonts.size.medium, lineHeight: 18, marginRight: 12 },
});
