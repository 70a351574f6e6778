/*
 * Draws a title and a switch on one line, with an optional text and further content beneath. The
 * caller holds the selected state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { BaseToggle } from '@/features/onboarding';

interface TogglerRowProps {
  /** Catalogue keys or finished texts. */
  title?: string;
  text?: string;
  /** Stands under the text. */
  children?: ReactNode;
  selected?: boolean;
  disabled?: boolean;
  onClick?: () => void;
  testID?: string;
}

/**
 * Without a title the text becomes the label of the switch. The double negation turns an empty
 * text into false, so that no bare string ends up directly in a View.
 */
export const TogglerRow = ({
  title,
  text,
  children,
  selected,
  disabled,
  onClick,
  testID = 'toggler',
}: TogglerRowProps) => (
  <View style={styles.row}>
    <View style={styles.line}>
      <KRGText i18nKey={title} biggerText bold style={styles.title} />
      <BaseToggle
        value={selected}
        disabled={disabled}
        onChange={onClick}
        label={title ?? text}
        testID={testID}
      />
    </View>
    {!!text && <KRGText i18nKey={text} medium />}
    {children}
  </View>
);

/**
 * A minWidth of 0 lets a long title shrink and wrap instead of pushing the switch out of the line.
 */
const styles = StyleSheet.create({
  row: { gap: Metrics.baseMargin },
  line: { flexDirection: 'row', alignItems: 'center', gap: Metrics.baseMargin },
  title: { flex: 1, minWidth: 0 },
});
