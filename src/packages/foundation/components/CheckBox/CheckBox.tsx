/*
 * Draws a controlled check box: it shows `value` and, on a press, asks its owner for the opposite.
 * The tick does not change until the owner passes the new value back.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Metrics, useTheme } from '@/packages/foundation/themes';
import { Touchable } from '../Touchable/Touchable';

interface CheckBoxProps {
  value: boolean;
  onValueChange?: (value: boolean) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /**
   * Serves as the test id when `testID` is not given.
   */
  testKey?: string;
  accessibilityLabel?: string;
}

/** A box that its owner ticks. */
export function CheckBox({
  value,
  onValueChange,
  style,
  testID,
  testKey,
  accessibilityLabel,
}: CheckBoxProps) {
  const { checkBox } = useTheme().colors;
  return (
    <Touchable
      role="checkbox"
      aria-checked={value}
      aria-label={accessibilityLabel}
      testID={testID ?? testKey}
      slop={(44 - size) / 2}
      onPress={() => onValueChange?.(!value)}
      style={[
        styles.box,
        { borderColor: checkBox.border },
        value && { borderColor: checkBox.background, backgroundColor: checkBox.background },
        style,
      ]}
    >
      {value && <View style={[styles.tick, { borderColor: checkBox.mark }]} />}
    </Touchable>
  );
}

/**
 * With this size the slop is (44 - 24) / 2 = 10, and 24 with 10 on either side makes 44. The
 * component reads it at render and so can stand above it, but `styles` needs it while the module
 * loads.
 */
const size = 24;

const styles = StyleSheet.create({
  box: {
    width: size,
    height: size,
    borderWidth: 2,
    borderRadius: Metrics.buttonRadius,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Two sides of a turned frame make the tick.
  tick: {
    width: 7,
    height: 13,
    marginBottom: 3,
    borderRightWidth: 2,
    borderBottomWidth: 2,
    transform: [{ rotate: '45deg' }],
  },
});
