/*
 * Checks that QueryView shows exactly one view for each state of a query, and that the retry
 * button asks for the data again. `show` starts from a query without data or failure, so a case
 * names only what differs.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { renderWithProviders } from '@/testing/render';
import { EmptyView, QueryView, type Query } from '.';

const show = (query: Partial<Query<string[]>>) =>
  renderWithProviders(
    <QueryView
      query={{ data: undefined, isError: false, refetch: jest.fn(), ...query }}
      isEmpty={(bills) => bills.length === 0}
      empty={<EmptyView title="No bills" />}
    >
      {(bills) => <Text testID="content">{bills}</Text>}
    </QueryView>,
  );

it.each([
  ['no answer yet', {}, 'loadingView'],
  ['a failure', { isError: true }, 'failureView'],
  ['a failure that is being tried again', { isError: true, isFetching: true }, 'loadingView'],
  ['old data that could not be renewed', { isError: true, data: ['May'] }, 'failureView'],
  ['an empty answer', { data: [] }, 'emptyView'],
  ['data that is being renewed', { data: ['May'], isFetching: true }, 'content'],
])('shows one thing for %s', (_, query, shown) => {
  show(query);
  // The pattern covers all four views, so a second one on the screen would lengthen the list and
  // fail the case.
  const views = screen.getAllByTestId(/^(loadingView|failureView|emptyView|content)$/);
  expect(views.map(({ props }) => props.testID)).toEqual([shown]);
});

it('asks again after a failure', () => {
  const refetch = jest.fn();
  show({ isError: true, refetch });
  fireEvent.press(screen.getByRole('button'));
  // One call with an empty list of arguments: the press event must not reach `refetch`.
  expect(refetch.mock.calls).toEqual([[]]);
});
