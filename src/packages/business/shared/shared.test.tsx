/*
 * Tests the shared lists, the search bar and the application card through what they render and
 * which callbacks they call. The last but one test runs the matching hook on its own, without a
 * component.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import type { SearchBarHandle } from '@/packages/foundation/hooks/useSearchField';
import { renderHookWithProviders, renderWithProviders } from '@/testing/render';
import { makeUsers } from '../sampleData';
import { SohoTestKeys } from '../testKeys';
import { useMatchedFilterSearchedProducts } from './categoryFilter';
import { ItemCard } from './ItemCard';
import { MarketplaceApplicationCard } from './MarketplaceApplicationCard';
import { PaginatedList } from './PaginatedList';
import { SearchBar } from './SearchBar';
import { SelectionList } from './SelectionList';

it("draws every row of an expanded list in a host's own scrolling view", () => {
  // Five rows show at first. After the press all 40 have to be there at once, which a virtualised
  // list would not give, as it draws only a first batch in a test.
  const dataConfig = {
    data: makeUsers(40),
    dataTitleKey: 'name',
    defaultNumberOfShownData: 5,
  } as const;
  renderWithProviders(
    <SelectionList dataConfig={dataConfig} withShowMore showMoreButtonTitle="More" />,
  );
  fireEvent.press(screen.getByText('More'));
  expect(screen.getAllByRole('checkbox')).toHaveLength(40);
});

it('pages a list, and starts again only for other content', () => {
  const list = (count: number) => (
    <PaginatedList
      data={makeUsers(count)}
      pageSize={3}
      renderItem={({ name }) => <ItemCard title={name} description="row" />}
    />
  );
  // Each card carries the description "row", so counting that text counts the cards.
  const rows = () => screen.getAllByText('row').length;
  renderWithProviders(list(6), { language: 'en' });
  fireEvent.press(screen.getByText('Show more'));
  // Calls makeUsers again for the same count: a render with equal content has to leave both pages
  // open.
  screen.rerender(list(6));
  expect(rows()).toBe(6);
  fireEvent.press(screen.getByText('Show less'));
  expect(rows()).toBe(3);
  fireEvent.press(screen.getByText('Show more'));
  // Five users instead of six are other content, so the list falls back to its first page of
  // three.
  screen.rerender(list(5));
  expect(rows()).toBe(3);
});

it('searches each list, tells of the first typing once, and can be emptied silently', () => {
  const [onFilterData, onStartTyping] = [jest.fn(), jest.fn()];
  const ref = createRef<SearchBarHandle>();
  // Two lists are searched at once, and the record without a name has to count as no match instead
  // of failing.
  const data = [[{ name: 'Team Mail' }, { name: 'Desk' }], [{}]];
  renderWithProviders(
    <SearchBar
      ref={ref}
      filterKeyword="name"
      data={data}
      onFilterData={onFilterData}
      onStartTyping={onStartTyping}
    />,
    { language: 'en' },
  );
  const field = screen.getByLabelText('Search');
  fireEvent(field, 'focus');
  // Matches "Team Mail", so case is ignored and the word may stand inside another.
  fireEvent.changeText(field, 'AIL');
  // The reset through the ref empties the field but adds no call to onFilterData. The two calls
  // expected below come from the typing and from the clear button.
  act(() => ref.current?.resetSearchBarText());
  expect(field).toHaveDisplayValue('');
  fireEvent.press(screen.getByTestId(SohoTestKeys.SearchBarClearBtn));
  expect(onFilterData.mock.calls).toEqual([
    ['AIL', [[{ name: 'Team Mail' }], []]],
    ['', data],
  ]);
  expect(onStartTyping).toHaveBeenCalledTimes(1);
});

it('matches what was found to the products, in their order', () => {
  // The id 9 belongs to no product and drops out; 1 comes before 3 because the products, not the
  // findings, set the order.
  const search = { searchWord: 'a', searchedData: [{ id: 3 }, { id: 9 }, { id: 1 }] };
  const { result } = renderHookWithProviders(() =>
    useMatchedFilterSearchedProducts([{ id: 1 }, { id: 2 }, { id: 3 }], search),
  );
  expect(result.current.matchedProducts).toEqual([{ id: 1 }, { id: 3 }]);
});

it('marks a favourite without opening the application', () => {
  const onCardPress = jest.fn();
  renderWithProviders(
    <MarketplaceApplicationCard id="mail" title="Team Mail" onCardPress={onCardPress} />,
  );
  // Had this press reached the card too, onCardPress would hold two calls at the end instead of
  // the one from the title.
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.getByRole('checkbox')).toBeChecked();
  fireEvent.press(screen.getByText('Team Mail'));
  expect(onCardPress.mock.calls).toEqual([['mail']]);
});
