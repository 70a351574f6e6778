/*
 * Draws a themed subtitle from a catalogue key, and renders nothing when the key is missing or
 * empty. The caller's style stands last in the list, so it can override the theme's colour.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { useTheme } from '@/packages/foundation/themes';
import { FrameworkTestKeys } from '../testKeys';

export interface SubtitleProps {
  /** Catalogue key. */
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
}

export function Subtitle({ subtitle, subtitleStyle }: SubtitleProps) {
  const color = useTheme().colors.subtitle;
  return (
    !!subtitle && (
      <KRText
        i18nKey={subtitle}
        style={[styles.subtitle, { color }, subtitleStyle]}
        testID={FrameworkTestKeys.myPlanCardSubtitle}
      />
    )
  );
}

const styles = StyleSheet.create({
  subtitle: { fontSize: 18.7, lineHeight: 24, marginBottom: 12 },
});
