import type { StyleProp, ViewStyle } from 'react-native';

import { Icon, type IconProps } from '../Icon/Icon';
import { Touchable } from '../Touchable/Touchable';

interface PressableIconProps extends Pick<IconProps, 'name' | 'type' | 'style'> {
  size: number;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

/** An icon inside a field; a button for touch and screen readers only when it does something. */
export const PressableIcon = ({
  onPress,
  containerStyle,
  testID,
  accessibilityLabel,
  ...icon
}: PressableIconProps) => (
  <Touchable
    onPress={onPress}
    disabled={!onPress}
    accessible={!!onPress}
    accessibilityRole={onPress && 'button'}
    accessibilityLabel={accessibilityLabel}
    testID={testID}
    slop={(44 - icon.size) / 2}
    style={containerStyle}
  >
    <Icon {...icon} />
  </Touchable>
);
