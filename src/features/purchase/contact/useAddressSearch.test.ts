/*
 * Drives the address search with answers that the test settles by hand, to fix the order in which
 * they arrive.
 */
import { act, renderHook } from '@testing-library/react-native';

import { searchAddress, type AddressRecord } from '@/api/addressRegister/searchAddress';
import { useAddressSearch } from './useAddressSearch';

jest.mock('@/api/addressRegister/searchAddress');

/**
 * Each mocked call stores its `resolve` and `reject`, so `calls[0]` belongs to the first search.
 * `labels` and `search` read `result.current` when called, as it is replaced with every render.
 */
function setUp() {
  const calls: { resolve: (found: AddressRecord[]) => void; reject: (error: Error) => void }[] = [];
  jest
    .mocked(searchAddress)
    .mockImplementation(() => new Promise((resolve, reject) => calls.push({ resolve, reject })));
  const { result } = renderHook(useAddressSearch);
  const labels = () => result.current.suggestions.map(({ label }) => label);
  return { calls, labels, search: (text: string) => result.current.search(text) };
}

const house = { streetName: 'Česká', streetNr: '12', streetNrLast: '3', city: 'Brno' };

// The second search is answered before the first, whose late answer must be dropped. The third
// fails, and the labels of the second must still be there.
it('shows neither an overtaken answer nor a failure', async () => {
  const { calls, labels, search } = setUp();
  search('Če');
  search('Česká');
  await act(async () => calls[1]?.resolve([house]));
  await act(async () => calls[0]?.resolve([{ city: 'Čeladná' }]));
  search('Česká 1');
  await act(async () => calls[2]?.reject(new Error('down')));
  expect(labels()).toEqual(['Česká 12/3, Brno']);
});

// Empty text, an apostrophe and an at sign all fail the input check, so no request may start.
it.each(['', "O'Neill", 'a@b'])('does not ask for "%s"', (text) => {
  const { calls, search } = setUp();
  search(text);
  expect(calls).toEqual([]);
});
