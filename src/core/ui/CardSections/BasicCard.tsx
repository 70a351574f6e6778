/*
 * Builds a card from two layers: ThemedSection as the outer panel, and inside it a View that holds
 * the padding and the children. The panel's own horizontal padding is set to zero, so the side
 * inset comes from the inner box alone.
 */
import type { ReactNode } from 'react';
import {
  Platform,
  StyleSheet,
  View,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { Metrics } from '@/core/theme';
import { Colors } from '@/packages/foundation/themes';
import { ThemedSection } from './ThemedSection';

interface BasicCardProps {
  children?: ReactNode;
  /** Of the outer panel. */
  cardProps?: ViewProps;
  style?: StyleProp<ViewStyle>;
  /** Of the inner box. */
  containerProps?: ViewProps;
  /**
   * Use this rather than a style inside containerProps, which the style set after the spread would
   * replace.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** Adds a stronger shadow. */
  shadow?: boolean;
}

/** A card with room around its content. */
export const BasicCard = ({
  children,
  cardProps,
  style,
  containerProps,
  containerStyle,
  shadow = false,
}: BasicCardProps) => (
  <ThemedSection {...cardProps} style={[styles.card, shadow && strongShadow, style]}>
    <View {...containerProps} style={[styles.content, containerStyle]}>
      {children}
    </View>
  </ThemedSection>
);

/**
 * On Android elevation draws the shadow, so boxShadow is switched off to keep the panel's soft
 * shadow from showing too. Elsewhere this boxShadow takes the place of the soft one.
 */
const strongShadow = Platform.select<ViewStyle>({
  android: { boxShadow: 'none', elevation: 6 },
  default: { boxShadow: `2px 2px 4px ${Colors.linegrey}` },
});

const styles = StyleSheet.create({
  card: { paddingHorizontal: 0 },
  content: { paddingVertical: Metrics.doubleBaseMargin, paddingHorizontal: Metrics.section },
});
