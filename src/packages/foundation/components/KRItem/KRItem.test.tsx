/*
 * Checks what a list row hands back on a press, and that its two press areas work apart from each
 * other.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { testIds } from '@/packages/foundation/testIds';
import { KRItem } from './KRItem';

const icon = { uri: 'https://example.com/edit.png' };

it('hands back what the list gave it, but not for a press on its icon', async () => {
  const onPress = jest.fn();
  const row = <KRItem name="Jana" accountId="7" rightIcon={icon} onPress={onPress} />;
  render(row);
  // The icon has no handler here and lies beside the pressable part of the row, not inside it, so
  // the press reaches nobody.
  await userEvent.press(screen.getByTestId(testIds.itemRightIcon));
  expect(onPress).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText('Jana'));
  // The item also carries `leftIcon: undefined`, which this matcher treats like a missing key.
  expect(onPress).toHaveBeenCalledWith({ name: 'Jana', accountId: '7', rightIcon: icon });
});

it('ignores presses while it is disabled, except on the icon', async () => {
  const onPress = jest.fn();
  const onRightIconPress = jest.fn();
  render(<KRItem name="Jana" disabled rightIcon={icon} {...{ onPress, onRightIconPress }} />);
  await userEvent.press(screen.getByText('Jana'));
  // `disabled` stops the name's press area and leaves the icon's alone.
  await userEvent.press(screen.getByTestId(testIds.itemRightIcon));
  expect(onPress).not.toHaveBeenCalled();
  expect(onRightIconPress).toHaveBeenCalledTimes(1);
});
