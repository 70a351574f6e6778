/*
 * Checks which chips are marked for a selection and what a press tells the owner.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderWithProviders } from '@/testing/render';
import { FilterBar } from './FilterBar';

const filterData = [
  { id: 1, name: 'Data' },
  { id: 2, name: 'Calls' },
];

// The first mark belongs to the see-all chip, which is put before the data and is checked here
// only while nothing is selected.
it.each([
  [[], [true, false, false]],
  [
    [1, 2],
    [false, true, true],
  ],
])('marks the chips of %j', (selected, marks) => {
  renderWithProviders(<FilterBar filterData={filterData} selectedCategories={selected} />);
  expect(
    screen.getAllByRole('checkbox').map(({ props }) => props.accessibilityState.checked),
  ).toEqual(marks);
});

it('tells the id of a chip, and none for all', () => {
  const told = jest.fn();
  renderWithProviders(
    <FilterBar filterData={filterData} seeAllKey="All" setSelectedCategories={told} />,
  );
  fireEvent.press(screen.getByText('Calls'));
  fireEvent.press(screen.getByText('All'));
  // The see-all press passes undefined as its argument.
  expect(told.mock.calls).toEqual([[2], [undefined]]);
});
