/*
 * Draws a ring, with a dot in it while selected. It keeps no state: a press only calls onPress,
 * and the look changes when the owner passes a new selected.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '@/packages/foundation/themes';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';

/**
 * With role 'none' the button is no stop for a screen reader and reports no checked state, so the
 * element around it has to carry both.
 */
export interface RadioButtonProps extends Pick<TouchableProps, 'role' | 'tabIndex'> {
  selected?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /**
   * Used as the test id only when testID is absent.
   */
  testKey?: string;
  accessibilityLabel?: string;
}

/** One of several choices, of which its owner selects one. */
export function RadioButton({
  selected = false,
  onPress,
  style,
  testID,
  testKey,
  accessibilityLabel,
  role = 'radio',
  tabIndex,
}: RadioButtonProps) {
  const { radioButton, radioButtonBorderColor } = useTheme().colors;
  return (
    <Touchable
      role={role}
      // Android would still stop at it inside a row.
      accessible={role !== 'none'}
      tabIndex={tabIndex}
      aria-checked={role === 'none' ? undefined : selected}
      aria-label={accessibilityLabel}
      testID={testID ?? testKey}
      slop={(44 - size) / 2}
      onPress={onPress}
      style={[styles.ring, { borderColor: selected ? radioButton : radioButtonBorderColor }, style]}
    >
      {selected && <View style={[styles.dot, { backgroundColor: radioButton }]} />}
    </Touchable>
  );
}

/**
 * The ring's radius and the touch slop follow from it: (44 - 24) / 2 = 10.
 */
const size = 24;

const styles = StyleSheet.create({
  ring: {
    width: size,
    height: size,
    borderRadius: size / 2,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
