/*
 * Drives the switch through its accessible role and reads the result from its checked state: first
 * holding its own state, then with an owner, then disabled.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { Toggle } from './Toggle';

const press = () => userEvent.press(screen.getByRole('switch'));
const expectOn = (checked: boolean) =>
  expect(screen.getByRole('switch', { checked })).toBeOnTheScreen();

it('holds its own state and tells the one it had before the touch', async () => {
  const onChange = jest.fn();
  render(<Toggle initialValue={false} onChange={onChange} />);
  await press();
  expectOn(true);
  await press();
  expectOn(false);
  // Each call carries the state before the press: off at the first, on at the second.
  expect(onChange.mock.calls).toEqual([[false], [true]]);
});

it('moves only with an owner that holds the state', async () => {
  // `selected={false}` is a given state, not a missing one, so the press moves nothing.
  render(<Toggle initialValue={false} selected={false} />);
  await press();
  expectOn(false);
  screen.rerender(<Toggle initialValue={false} selected />);
  expectOn(true);
});

it('ignores touches while it is disabled', async () => {
  const onChange = jest.fn();
  render(<Toggle initialValue disabled onChange={onChange} />);
  await press();
  expectOn(true);
  expect(onChange).not.toHaveBeenCalled();
});
