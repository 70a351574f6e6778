/*
 * A themed section with its own padding and no vertical margins; the caller's style comes last and
 * wins.
 */
import { StyleSheet, type ViewProps } from 'react-native';

import { ThemedSection } from '@/core/ui/CardSections/ThemedSection';

export const SettingsCard = ({ style, ...rest }: ViewProps) => (
  <ThemedSection {...rest} style={[styles.card, style]} />
);

const styles = StyleSheet.create({
  card: { marginTop: 0, marginBottom: 0, paddingVertical: 20, paddingHorizontal: 20 },
});
