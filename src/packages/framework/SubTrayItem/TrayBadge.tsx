/*
 * Draws a short text in a small pill that widens with the number of characters. By default it is
 * positioned absolutely at the top of its parent; the tray tile overrides that to give it a place
 * in the layout.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Colors, Fonts } from '@/packages/foundation/themes';
import { testIds } from '../testIds';

interface TrayBadgeProps {
  /** A count, or a sign. */
  text: string;
  /**
   * Applied last, so it can replace the position and even the computed width.
   */
  containerStyle?: StyleProp<ViewStyle>;
  allowFontScaling?: boolean;
}

/** A red pill that floats above what it belongs to. */
export const TrayBadge = ({ text, containerStyle, allowFontScaling }: TrayBadgeProps) => (
  <View
    style={[styles.pill, text.length > 1 && { width: 8 * (text.length + 1) }, containerStyle]}
    testID={testIds.trayBadgeView}
  >
    <KRText
      i18nKey={text}
      allowFontScaling={allowFontScaling}
      testID={testIds.trayBadgeText}
      style={styles.text}
    />
  </View>
);

/**
 * The radius is half the height, which keeps the ends round at greater widths.
 */
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: -5,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.krRed,
  },
  text: {
    ...Fonts.type.bold,
    fontSize: 12.5,
    lineHeight: 13,
    letterSpacing: 0,
    textAlign: 'center',
    color: Colors.white,
  },
});
