/*
 * Draws one animated line of translated text. `description` is used twice, as the catalogue key of
 * the text and as the key under which its placeholders are looked up, so both must be filed under
 * the same string. The animation comes last in the style list and wins over the caller's `style`
 * where they overlap.
 */
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { AnimatedStyle, TrayPlaceHolders } from '../types';

interface DescriptionProps {
  description: string;
  trayPlaceHolders?: TrayPlaceHolders;
  animation?: AnimatedStyle;
  style?: StyleProp<ViewStyle>;
  testKey?: string;
}

/** The line under the title of a sub-tray. */
export const Description = ({ description, ...line }: DescriptionProps) => (
  <Animated.View style={[styles.line, line.style, line.animation]}>
    <KRText
      i18nKey={description}
      placeHolders={line.trayPlaceHolders?.[description]}
      style={styles.text}
      testKey={line.testKey}
    />
  </Animated.View>
);

const styles = StyleSheet.create({
  line: { paddingHorizontal: 16, paddingTop: 6 },
  text: { fontSize: 18, lineHeight: 24 },
});
