/*
 * Runs the same selection over copied circles and default boxes, from nothing selected to one
 * press.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderWithProviders } from '@/testing/render';
import { CircularItem, HorizontalSelectionList } from './HorizontalSelectionList';

it.each([
  ['circles', ['01', '02'], <CircularItem key="circle" />],
  ['boxes', [{ title: '01' }, { title: '02' }], undefined],
])('selects among %s and tells index and option', (_, options, customItem) => {
  const onSelectOption = jest.fn();
  renderWithProviders(
    <HorizontalSelectionList<(typeof options)[number]>
      options={options}
      customItem={customItem}
      initialSelectedIndex={30}
      onSelectOption={onSelectOption}
    />,
  );
  // Index 30 matches neither option, so no radio starts out checked.
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  fireEvent.press(screen.getByText('02'));
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('02');
  // Comparing the whole list of calls also shows that mounting reports nothing.
  expect(onSelectOption.mock.calls).toEqual([[1, options[1]]]);
});
