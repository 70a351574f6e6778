import {
  Platform,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { testIds } from '@/packages/foundation/testIds';
import { Colors, getThemeColors, useTheme, type Theme } from '@/packages/foundation/themes';
import { KRText, type KRTextProps } from '../KRText/KRText';

/** The kinds of status that a badge tells apart. */
export const BadgeTypes = {
  POSITIVE: 'positive',
  NEUTRAL: 'neutral',
  CRITICAL: 'critical',
  PROCESSING: 'processing',
} as const;

export const BadgeTypesList = Object.values(BadgeTypes);

export type BadgeType = (typeof BadgeTypesList)[number];

interface BadgeProps extends Omit<KRTextProps, 'type' | 'style' | 'theme'> {
  /** The empty type leaves the ground to `style`. */
  type?: BadgeType | '';
  text?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** An app's single `badge` colour tells no kinds apart, so the kit's own serve then. */
function groundOf(type: BadgeType, { name, colors }: Theme) {
  const grounds =
    typeof colors.badge === 'string' ? getThemeColors(name).colors.badge : colors.badge;
  return typeof grounds === 'string' ? grounds : grounds[type];
}

/** A pill whose colour says the kind of status. */
export function Badge({ type = BadgeTypes.NEUTRAL, text, style, textStyle, ...rest }: BadgeProps) {
  const theme = useTheme();
  return (
    <View
      style={[styles.pill, !!type && { backgroundColor: groundOf(type, theme) }, style]}
      testID={testIds.badgeView}
    >
      <KRText
        i18nKey={text}
        style={[styles.text, type === BadgeTypes.NEUTRAL && styles.darkText, textStyle]}
        {...rest}
        testKey={testIds.badgeText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    borderRadius: 20.8,
    paddingHorizontal: 12,
    paddingTop: Platform.OS === 'ios' ? 5 : 3,
    paddingBottom: 3,
  },
  text: { color: Colors.white, fontSize: 14.6, marginBottom: 1 },
  darkText: { color: Colors.dark_grey },
});
