import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Fonts, useTheme } from '@/core/theme';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';

interface OptionRowProps {
  /** Catalogue key or finished text. */
  title?: string;
  onPress?: () => void;
  leftIcon?: PictureSource;
  leftIconSize?: number;
  rightIcon?: PictureSource;
  rightIconSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** What a screen reader says in place of the title. */
  itemAccessibilityLabel?: string;
  /** The beginning of the test ids of the row and its parts. */
  testID?: string;
}

/** One of the further things that can be done on a screen, under a line. */
export function OptionRow({
  title,
  onPress,
  leftIcon,
  leftIconSize = 28,
  rightIcon,
  rightIconSize = 24,
  containerStyle,
  textStyle,
  itemAccessibilityLabel,
  testID = '',
}: OptionRowProps) {
  const { fillColor, headerTitleColor } = useTheme().colors;
  return (
    <Touchable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={itemAccessibilityLabel}
      style={[styles.row, { borderTopColor: fillColor }, containerStyle]}
      testID={`${testID}_option_container`}
    >
      {leftIcon && <Icon name={leftIcon} size={leftIconSize} testID={`${testID}_left_icon`} />}
      <KRText
        i18nKey={title}
        style={[styles.title, { color: headerTitleColor }, textStyle]}
        testID={`${testID}_option`}
      />
      {rightIcon && <Icon name={rightIcon} size={rightIconSize} testID={`${testID}_right_icon`} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 60,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
  },
  title: { flex: 1, fontSize: Fonts.size.biggerText },
});
