/*
 * Tests the select by pressing, typing and reading what is on the screen. One test covers choosing
 * and the memory of the choice, the other the two ways of searching.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { testIds } from '@/packages/foundation/testIds';
import { renderWithProviders } from '@/testing/render';
import { SearchableSelect } from './SearchableSelect';

/**
 * Gives new objects on each call, so a rerender gets equal values in items of another identity.
 */
const towns = () => [
  { label: 'Plzeň', value: 'pm' },
  { label: 'Brno', value: 'bm', disabled: true },
];
const open = () => fireEvent.press(screen.getByTestId(testIds.selectInput));
const search = (text: string) =>
  fireEvent.changeText(screen.getByTestId(testIds.dropdownSearch), text);

// The press on Brno, a disabled row, must neither report a value nor close the list; otherwise
// Plzeň could not be pressed after it.
it('takes an enabled option, and knows it again in a list of new objects', () => {
  const props = { placeholder: { label: 'Town' }, onValueChange: jest.fn() };
  renderWithProviders(<SearchableSelect {...props} items={towns()} />);
  open();
  fireEvent.press(screen.getByText('Brno'));
  fireEvent.press(screen.getByText('Plzeň'));
  expect(props.onValueChange.mock.calls).toEqual([['pm']]);
  expect(screen.queryByRole('radio')).toBeNull();
  expect(screen.getByTestId(testIds.selectInput)).toHaveTextContent('TownPlzeň');

  screen.rerender(<SearchableSelect {...props} items={towns()} />);
  open();
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Plzeň');
});

it('filters without regard to accents, unless its owner searches', () => {
  renderWithProviders(<SearchableSelect items={towns()} isSearchable />);
  open();
  search('plzen');
  expect(screen.getByRole('radio')).toHaveTextContent('Plzeň');

  // With a search handler the list is no longer filtered here: '301 00' is in neither label, yet
  // both rows stay.
  const onSearch = jest.fn();
  screen.rerender(<SearchableSelect items={towns()} isSearchable onSearchInputChange={onSearch} />);
  search('301 00');
  expect(onSearch.mock.calls).toEqual([['301 00']]);
  expect(screen.getAllByRole('radio')).toHaveLength(2);
});
