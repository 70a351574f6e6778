/*
 * Tests what the add-on components hand to their callers and when they show their details. Each
 * test renders one component with the least data it needs.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderWithProviders } from '@/testing/render';
import { AddOnsExtraData, AddOnsInlineContent, AddOnsList } from '.';

it('hands back the add-on that was pressed', () => {
  const onItemPress = jest.fn();
  renderWithProviders(
    <AddOnsList data={[{ name: 'Music' }, { name: 'Video' }]} onItemPress={onItemPress} />,
  );
  fireEvent.press(screen.getByText('Video'));
  expect(onItemPress).toHaveBeenCalledWith({ name: 'Video' });
});

it('hands back what the caller put on an offer, and none of its looks', () => {
  const onButtonPress = jest.fn();
  renderWithProviders(
    <AddOnsInlineContent
      id="7"
      title="Music"
      subtitle="49"
      description="No limits"
      buttonTitle="Take it"
      titleStyle={{}}
      onButtonPress={onButtonPress}
    />,
  );
  // The id comes back because the component does not name it and so treats it as the caller's own.
  // The subtitle and the title's style are named there, and stay out.
  fireEvent.press(screen.getByText('Take it'));
  expect(onButtonPress).toHaveBeenCalledWith({ id: '7', title: 'Music', description: 'No limits' });
});

it('shows what an add-on holds only while expanded, an amount of nothing too', () => {
  const rows = [{ icon: 'none', label: 'Roaming', amount: 0, unit: 'GB' }];
  renderWithProviders(<AddOnsExtraData showMoreData={rows} />);
  expect(screen.queryByText('0')).toBeNull();
  // An amount of 0 is falsy, so this would fail if the row drew its amount only when truthy.
  screen.rerender(<AddOnsExtraData isExpanded showMoreData={rows} />);
  expect(screen.getByText('0')).toBeTruthy();
});
