/*
 * Checks that the selected tab is exposed to accessibility and that a press reports the tab's
 * value, not its label.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { CustomTab, CustomTabs } from './CustomTabs';

it('marks the selected tab and tells the value of a pressed one', async () => {
  const onPress = jest.fn();
  render(
    <CustomTabs selectedTab="new" onPress={onPress}>
      <CustomTab value="new">New number</CustomTab>
      <CustomTab value="ported">My number</CustomTab>
    </CustomTabs>,
  );
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('New number');
  await userEvent.press(screen.getByText('My number'));
  // Comparing the whole call list also proves that the handler ran just once.
  expect(onPress.mock.calls).toEqual([['ported']]);
});
