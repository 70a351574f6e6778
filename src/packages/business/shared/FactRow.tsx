import { StyleSheet, View } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { useTheme } from '@/packages/foundation/themes';
import { sharedStyles } from '../styles';

interface FactRowProps {
  /** Both are catalogue keys or ready texts. */
  label: string;
  value?: string | number;
  isLabelBold?: boolean;
  isValueBold?: boolean;
}

/** One line of a summary. */
export function FactRow({ label, value, isLabelBold, isValueBold }: FactRowProps) {
  const { spread, shrink, text, boldText } = sharedStyles(useTheme());
  return (
    <View style={[spread, styles.row]}>
      <KRText i18nKey={label} style={[isLabelBold ? boldText : text, shrink]} />
      <KRText i18nKey={value} style={isValueBold ? boldText : text} />
    </View>
  );
}

/** The line between the parts of a summary. */
export const FactDivider = () => (
  <View style={[styles.divider, { backgroundColor: useTheme().colors.KRDivider.tertiary }]} />
);

const styles = StyleSheet.create({
  row: { marginVertical: 5 },
  divider: { height: 1, marginVertical: 13 },
});
