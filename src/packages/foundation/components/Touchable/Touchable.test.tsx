import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { Touchable } from './Touchable';

it.each([
  ['presses a switch', false, 1],
  ['leaves a disabled one alone', true, 0],
])('in a browser the space bar %s', (_, disabled, times) => {
  jest.replaceProperty(Platform, 'OS', 'web');
  const onPress = jest.fn();
  render(<Touchable role="switch" disabled={disabled} onPress={onPress} />);
  fireEvent(screen.getByRole('switch'), 'keyDown', { key: ' ', preventDefault: jest.fn() });
  expect(onPress).toHaveBeenCalledTimes(times);
});
