/*
 * Draws the themed card on which the blocks of a step stand, and a footer built from that same
 * card.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useTheme } from '@/core/theme';
import { cardShape } from '@/core/ui/CardSections/cardShape';
import { layout } from './layout';

export function Panel({ style, ...rest }: ViewProps) {
  const backgroundColor = useTheme().colors.cardBackgroundColor;
  // The caller's style comes last and so wins; Footer relies on this to lose the corners and the
  // shadow.
  return <View style={[layout.card, cardShape, { backgroundColor }, style]} {...rest} />;
}

/** Stays in view at the foot of a step. */
export function Footer(props: ViewProps) {
  const borderColor = useTheme().colors.horizontalLineColor;
  return <Panel style={[styles.footer, { borderColor }]} {...props} />;
}

const styles = StyleSheet.create({
  footer: { borderRadius: 0, boxShadow: 'none', borderTopWidth: 1, paddingVertical: 12, gap: 8 },
});
