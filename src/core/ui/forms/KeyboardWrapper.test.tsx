import { act, render, screen } from '@testing-library/react-native';
import { Keyboard, type KeyboardEvent } from 'react-native';

import { KeyboardWrapper } from './KeyboardWrapper';

it('makes room for the keyboard while it shows', () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(Keyboard, 'addListener');
  render(<KeyboardWrapper />);
  const send = (name: string, height: number) => {
    const event = { endCoordinates: { height } } as KeyboardEvent;
    act(() => listen.mock.calls.find(([heard]) => heard === name)?.[1](event));
    act(() => jest.runAllTimers());
  };

  send('keyboardDidShow', 300);
  expect(screen.getByTestId('keyboardWrapperShown')).toHaveStyle({ marginBottom: 300 });
  send('keyboardDidHide', 0);
  expect(screen.getByTestId('keyboardWrapperHidden')).toHaveStyle({ marginBottom: 0 });
});
