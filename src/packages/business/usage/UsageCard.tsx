/*
 * Lays out one usage card from top to bottom: a title row with room for something at its right, an
 * underlined date row, the children, then the footer. The card keeps no state, so callers shape it
 * through plain props, two render functions and the children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { sharedStyles } from '../styles';

export interface UsageCardProps {
  title?: string;
  date?: string;
  /** Stands at the end of the date's row. */
  subtitle?: string;
  /**
   * Called without arguments on each render of the card; what it returns shares the title's row,
   * at the far side of the title.
   */
  renderHeaderRightSection?: () => ReactNode;
  renderFooter?: () => ReactNode;
  /**
   * Applied last, so it can override the card's own bottom padding of 0 and margin of 17.4.
   */
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The frame of the usage of one period. */
export function UsageCard({
  title,
  date,
  subtitle,
  renderHeaderRightSection,
  renderFooter,
  containerStyle,
  children,
}: UsageCardProps) {
  const shared = sharedStyles(useTheme());
  return (
    <View style={[shared.card, styles.card, containerStyle]}>
      <View style={shared.spread}>
        <KRText i18nKey={title} style={[shared.boldText, shared.shrink]} />
        {renderHeaderRightSection?.()}
      </View>
      <View style={[shared.spread, shared.underlined, styles.dateRow]}>
        <KRText type="primary" i18nKey={date} style={styles.date} />
        {!!subtitle && <KRText type="primary" i18nKey={subtitle} style={styles.subtitle} />}
      </View>
      {children}
      {renderFooter?.()}
    </View>
  );
}

/**
 * These come after the shared styles in their arrays and win where both set a property.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: 0, marginBottom: 17.4 },
  dateRow: { paddingTop: 8, paddingBottom: 16, marginBottom: 16 },
  date: { flexShrink: 1, fontFamily: Fonts.type.KorimoLt, fontSize: 24, lineHeight: 32 },
  subtitle: { ...Fonts.type.bold, fontSize: 25, lineHeight: 32 },
});
