import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import {
  RadioButton,
  type RadioButtonProps,
} from '@/packages/foundation/components/RadioButton/RadioButton';
import {
  Touchable,
  type TouchableProps,
} from '@/packages/foundation/components/Touchable/Touchable';

interface TouchableRadioProps extends Omit<RadioButtonProps, 'role' | 'tabIndex'> {
  touchableProps?: Omit<TouchableProps, 'style'> & { style?: StyleProp<ViewStyle> };
  /** The label. */
  children?: ReactNode;
}

/** A radio button whose whole row can be pressed. */
export const TouchableRadio = ({ touchableProps, children, ...radio }: TouchableRadioProps) => (
  <Touchable
    // The row is the choice that screen readers and the keyboard meet, not the circle in it.
    role="radio"
    aria-checked={radio.selected}
    onPress={radio.onPress}
    {...touchableProps}
    style={[styles.row, touchableProps?.style]}
  >
    <RadioButton {...radio} role="none" tabIndex={-1} />
    {children}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
});
