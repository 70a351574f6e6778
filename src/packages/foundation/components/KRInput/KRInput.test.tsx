/*
 * Checks the text field from the outside, through the handle, the props of the native field and
 * what is drawn around it. The tests reach the field by one shared test ID, so `field` works only
 * after `show` or a `render` with that ID.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';

import { AllowFontScalingContext } from '@/packages/foundation/themes';
import { KRInput, type FieldHandle, type KRInputProps } from './KRInput';

const field = () => screen.getByTestId('field');
const show = (props: KRInputProps) => render(<KRInput testID="field" {...props} />);

it('holds its own text, formats it first and lets its owner replace it silently', async () => {
  const ref = createRef<FieldHandle>();
  const onChangeText = jest.fn();
  show({ fieldRef: ref, onChangeText, formatText: (text) => text.replace(/\D/g, '') });
  // The formatter strips non-digits, so typing "1a2" leaves "12", and the owner hears the
  // formatted text rather than the raw one.
  await userEvent.type(field(), '1a2');
  expect(field()).toHaveDisplayValue('12');
  expect(onChangeText).toHaveBeenLastCalledWith('12');

  // Forgets the calls made by typing, so that the last check covers `setValue` alone.
  onChangeText.mockClear();
  act(() => ref.current?.setValue('98'));
  expect(field()).toHaveDisplayValue('98');
  expect(ref.current?.getValue()).toBe('98');
  expect(onChangeText).not.toHaveBeenCalled();
});

// The owner here never passes a new value, so the typed "." does not stay.
it('shows the value of an owner that holds the text', async () => {
  show({ value: '1500' });
  await userEvent.type(field(), '.');
  expect(field()).toHaveDisplayValue('1500');
});

it('lets the caret be placed but nothing be selected while copying is prevented', () => {
  show({ isPreventingCopy: true, value: 'secret' });
  const select = (start: number, end: number) =>
    fireEvent(field(), 'selectionChange', { nativeEvent: { selection: { start, end } } });
  // A range from 1 to 4 collapses to its end; the plain caret at 2 that follows lifts the forced
  // selection again.
  select(1, 4);
  expect(field().props.selection).toEqual({ start: 4, end: 4 });
  select(2, 2);
  expect(field().props.selection).toBeUndefined();
});

it.each<[string, KRInputProps, string[]]>([
  ['nothing unless asked to', { helperText: 'help', customHelperText: <Text>own</Text> }, []],
  ['the helper text', { showHelperText: true, helperText: 'help' }, ['help']],
  [
    "the owner's element in its place",
    { showHelperText: true, helperText: 'help', customHelperText: <Text>own</Text> },
    ['own'],
  ],
])('shows below the field %s', (_, props, texts) => {
  show(props);
  // The query returns an empty list instead of throwing, which lets the row that expects no help
  // share this check.
  const found = screen.queryAllByText(/help|own/).map((text) => text.props.children);
  expect(found).toEqual(texts);
});

it('tells a screen reader its label and help', () => {
  show({ label: 'Name', showHelperText: true, helperText: 'As on the card' });
  expect(field()).toHaveAccessibleName('Name');
  expect(field().props.accessibilityHint).toBe('As on the card');
});

it('follows the context in whether its text grows with the system', () => {
  render(
    <AllowFontScalingContext.Provider value={false}>
      <KRInput testID="field" allowFontScaling />
    </AllowFontScalingContext.Provider>,
  );
  // The context's `false` beats the `true` given as a prop.
  expect(field().props.allowFontScaling).toBe(false);
});

it('offers its right icon as a button only when it does something', async () => {
  const rightIconPress = jest.fn();
  show({ showRightIcon: true, rightIconPress, rightIconAccessibilityLabel: 'Scan' });
  await userEvent.press(screen.getByRole('button', { name: 'Scan' }));
  expect(rightIconPress).toHaveBeenCalledTimes(1);

  // `screen` now refers to this second render, so the button of the first one is not found.
  show({ showRightIcon: true, rightIconPress, disableRightIconPress: true });
  expect(screen.queryByRole('button')).toBeNull();
});
