/*
 * Tests the product selector as a whole, from the search field and category chips down to the
 * store and the rename sheet. Most checks compare the titles handed to the list after an action on
 * the screen. The tests render with the same mock data, so their expected titles depend on its
 * content and order.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { store } from '@/core/store/store';
import { renderWithProviders } from '@/testing/render';
import { ProductSelector, type ProductSelectorProps } from './ProductSelector';
import {
  productSelectorDataMock as data,
  productSelectorFilterCategoriesMock as categories,
} from './productSelectorDataMock';

// Turns on whatever flag is asked for; without it the pencil in the last test would not be drawn.
jest.mock('@/core/flags/useFeatureFlag', () => ({ useFeatureFlag: () => true }));

jest.useFakeTimers();

/**
 * Twelve products are the fewest that bring search and categories, so tests that use them can rely
 * on the default.
 */
const show = (props?: Partial<ProductSelectorProps>) =>
  renderWithProviders(
    <ProductSelector data={data} filterCategories={categories} productCount={12} {...props} />,
    { language: 'en' },
  );

const list = () => screen.getByTestId('productSelectorFlatList');
/**
 * Reads the list's data instead of the drawn cards, because FlatList first renders just a few of
 * them.
 */
const titles = () => (list().props.data as typeof data).map(({ header }) => header.title);
/**
 * Finds the chips by a label ending in a count of one, so a category with another count would
 * shift the positions. Ids start at 1: id 4 presses chips[3].
 */
const pressChip = (id: number) => {
  const chips = screen.getAllByText(/\(1\)$/);
  fireEvent.press(chips[id - 1]!);
};

test('search and categories come with the twelfth product', () => {
  show({ productCount: 11 });
  expect(screen.queryByTestId('product_selector_filters')).toBeNull();
  show();
  expect(screen.getByTestId('product_selector_filters')).toBeTruthy();
});

test('categories add up, tell mobile products apart by how they are paid for, and can be cleared', () => {
  show();
  pressChip(1);
  pressChip(4);
  expect(titles()).toEqual(['Korimo Plus', 'Fixed internet', 'Wireless connection']);
  // A second press on a chip takes its category away again, while the fourth one stays chosen.
  pressChip(1);
  pressChip(2);
  expect(titles()).toEqual(['Korimo Card', 'Fixed internet', 'Wireless connection']);
  fireEvent.press(screen.getByText(/^see all/i));
  expect(titles()).toHaveLength(data.length);
});

test.each([
  ['PLUS', ['Korimo Plus']],
  ['000 002', ['Korimo Card']],
  ['free min', ['Fixed line']],
])('the search for "%s" reads title, number and first row', (text, found) => {
  show();
  fireEvent.changeText(screen.getByTestId('searchbar_text_field'), text);
  expect(titles()).toEqual(found);
});

test('a search that finds nothing says so', () => {
  show();
  fireEvent.changeText(screen.getByTestId('searchbar_text_field'), 'zzz');
  expect(screen.getByText('We found no such service.')).toBeTruthy();
});

test('loading wins over a failure, and a failure can be tried again', () => {
  const onTryAgain = jest.fn();
  show({ isLoading: true, hasError: true });
  // Both flags are set here, so the missing error card shows which of them wins.
  expect(screen.getAllByTestId('productSelectorShimmerContainer')).toHaveLength(2);
  expect(screen.queryByTestId('productSelectorErrorCard')).toBeNull();
  show({ hasError: true, onTryAgain });
  fireEvent.press(screen.getByText(/try again/i));
  expect(onTryAgain).toHaveBeenCalled();
});

test('the first card in view becomes the current number, unless it has none', () => {
  show();
  // A hand-made event is enough, as the handler reads nothing but the first item's serviceNumber.
  const see = (serviceNumber: string) =>
    fireEvent(list(), 'viewableItemsChanged', { viewableItems: [{ item: { serviceNumber } }] });
  see('420609000001');
  // The empty number comes last, so the check below fails if it replaces the one before.
  see('');
  expect(JSON.stringify(store.getState().currentAccount)).toContain('420609000001');
});

test('a card that allows it can be given a name', async () => {
  const [, card] = data;
  show({ data: [{ ...card!, header: { ...card!.header, onEditPress: jest.fn() } }] });
  fireEvent.press(screen.getByTestId('product_0_edit_icon_btn'));
  // The sheet is imported on the first press, so its field has to be awaited.
  fireEvent.changeText(await screen.findByDisplayValue('Korimo Plus'), 'Work');
  fireEvent.press(screen.getByText('Confirm'));
  expect(screen.getByText('Updating product name')).toBeTruthy();
  // The async form also lets promises settle between timers, which the step from updating to
  // success may need.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.getByText('You have successfully named Korimo Plus')).toBeTruthy();
});
