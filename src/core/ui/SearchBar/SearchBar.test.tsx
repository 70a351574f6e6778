/*
 * Follows one search field through typing, clearing and a reset by its owner, and checks what the
 * owner is told at each step.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';

import type { SearchBarHandle } from '@/packages/foundation/hooks/useSearchField';
import { SearchBar } from './SearchBar';

const [cab, abc, x, nameless] = [{ name: 'Cab' }, { name: 'ABC' }, { name: 'x' }, { id: 1 }];
const data = [cab, abc, x, nameless];
const field = () => screen.getByTestId('searchbar_text_field');

it('hands back what matches after every change', async () => {
  const onFilterData = jest.fn();
  const onStartTyping = jest.fn();
  const ref = createRef<SearchBarHandle>();
  render(
    <SearchBar
      ref={ref}
      data={data}
      filterKeyword="name"
      onFilterData={onFilterData}
      onStartTyping={onStartTyping}
    />,
  );
  // Makes two changes, one per letter. Case and position do not matter, so 'Cab' and 'ABC' match,
  // while the item without a name is left out.
  await userEvent.type(field(), 'ab');
  expect(onFilterData).toHaveBeenLastCalledWith('ab', [cab, abc]);
  expect(onStartTyping).toHaveBeenCalledTimes(1);

  // Typing ends with a blur, which removes the clear button, so the focus is set again by hand.
  fireEvent(field(), 'focus');
  await userEvent.press(screen.getByRole('button', { name: 'spoken_clear' }));
  expect(onFilterData).toHaveBeenLastCalledWith('', data);
  fireEvent(field(), 'blur');
  expect(screen.queryByRole('button')).toBeNull();

  await userEvent.type(field(), 'x');
  onFilterData.mockClear();
  // A reset through the ref empties the field without a report, so the owner has to restore its
  // own list.
  act(() => ref.current?.resetSearchBarText());
  expect(field()).toHaveDisplayValue('');
  expect(onFilterData).not.toHaveBeenCalled();
});
