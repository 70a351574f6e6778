/*
 * Checks that in a browser the space bar presses controls with the roles switch and tab, and
 * leaves a disabled one alone.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { Touchable, type TouchableProps } from './Touchable';

it.each<[string, TouchableProps, number]>([
  ['presses a switch', { role: 'switch' }, 1],
  ['presses a tab that has its role under the other name', { accessibilityRole: 'tab' }, 1],
  ['leaves a disabled one alone', { role: 'switch', disabled: true }, 0],
])('in a browser the space bar %s', (_, props, times) => {
  jest.replaceProperty(Platform, 'OS', 'web');
  const onPress = jest.fn();
  render(<Touchable {...props} testID="control" onPress={onPress} />);
  // The handler calls `preventDefault` before it presses, so the made-up event has to bring one.
  fireEvent(screen.getByTestId('control'), 'keyDown', { key: ' ', preventDefault: jest.fn() });
  expect(onPress).toHaveBeenCalledTimes(times);
});
