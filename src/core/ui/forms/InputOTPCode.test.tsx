/*
 * Types into the boxes by their test IDs, with the clipboard mocked, and compares what they show
 * and what onChange is told. Each test starts with show, which also waits for the clipboard read
 * that mounting sets off.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { readClipboard } from '@/platform/clipboard';
import { InputOTPCode } from './InputOTPCode';

jest.mock('@/platform/clipboard', () => ({ readClipboard: jest.fn() }));

const copy = (text: string) => jest.mocked(readClipboard).mockResolvedValue(text);
const box = (number: number) =>
  screen.getByTestId(number === 1 ? 'OTPInputID' : `OTPInputID-${number - 1}`);
/**
 * Focus comes first because the component learns from it which box is being filled.
 */
const type = (number: number, text: string) => {
  fireEvent(box(number), 'focus');
  fireEvent.changeText(box(number), text);
};
const shown = (length = 4) =>
  Array.from({ length }, (_, index) => box(index + 1).props.value).join('|');

const onChange = jest.fn();
const show = async (length?: number) => {
  render(<InputOTPCode length={length} onChange={onChange} />);
  // Lets the promise of the clipboard read settle, so that a late fill can't disturb the steps
  // that follow.
  await act(async () => {});
};

beforeEach(() => {
  onChange.mockClear();
  copy('');
});

it('reports the code with its last digit', async () => {
  await show();
  ['1', '2', '3'].forEach((digit, index) => type(index + 1, digit));
  expect(onChange).not.toHaveBeenCalled();
  type(4, '4');
  expect(onChange.mock.calls).toEqual([['1-2-3-4']]);
});

it('leaves empty boxes out of the code', async () => {
  await show();
  type(1, '1');
  type(2, '2');
  // After the 2 the active box is 3; focusing box 4 corrects that, so the 9 counts as the last
  // digit and a report is made.
  type(4, '9');
  expect(onChange).toHaveBeenLastCalledWith('1-2-9');
});

it.each([
  ['a pasted code fills all boxes', '12-34', '1|2|3|4', '1-2-3-4'],
  ['a letter empties the box', 'a', '|||', ''],
])('%s', async (_, text, boxes, code) => {
  await show();
  type(1, '7');
  // keepDigits lets the hyphen of '12-34' through, but turns 'a' into an empty text.
  type(1, text);
  expect(shown()).toBe(boxes);
  expect(onChange).toHaveBeenLastCalledWith(code);
});

it('takes part of a code for a mistake and starts again', async () => {
  await show();
  type(1, '12');
  expect(shown()).toBe('|||');
  expect(onChange).not.toHaveBeenCalled();
});

it('finds a copied code when it appears and when the user comes back with one', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  copy('12345');
  await show(6);
  // Five digits don't make a code of six, so the boxes stay as they were.
  expect(shown(6)).toBe('|||||');

  copy('12-34-56');
  const comeBack = listen.mock.calls.at(-1)?.[1] as (state: AppStateStatus) => void;
  await act(async () => comeBack('active'));
  expect(shown(6)).toBe('1|2|3|4|5|6');
  expect(onChange).toHaveBeenCalledWith('1-2-3-4-5-6');
});
