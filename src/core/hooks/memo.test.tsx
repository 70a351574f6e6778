/*
 * Checks that lists and query results keep their identity across renders while nothing in them
 * changes.
 */
import { renderHook, waitFor } from '@testing-library/react-native';

import { createProviders } from '@/testing/render';
import { useArrayMemo } from './useArrayMemo';
import { useQueriesMemo } from './useQueriesMemo';

it('keeps a list for as long as its elements are the same', () => {
  const item = {};
  const first = [item];
  const { result, rerender } = renderHook((list: object[]) => useArrayMemo(list), {
    initialProps: first,
  });
  // A new array around the same item: toBe compares identity, so the first array itself must come
  // back.
  rerender([item]);
  expect(result.current).toBe(first);
  // Another empty object looks equal but is not the same one, which counts as a change.
  const changed = [{}];
  rerender(changed);
  expect(result.current).toBe(changed);
});

it('keeps the result of several queries until one of them changes', async () => {
  const wrapper = createProviders();
  const { result, rerender } = renderHook(
    () =>
      useQueriesMemo([
        { queryKey: ['good'], queryFn: async () => 'answer' },
        { queryKey: ['bad'], queryFn: () => Promise.reject<string>(new Error('no')) },
      ]),
    { wrapper },
  );
  expect(result.current.isLoading).toBe(true);
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  // One failure sets isError for the whole, and leaves undefined in its own place.
  expect(result.current).toMatchObject({
    data: ['answer', undefined],
    isError: true,
    isSuccess: false,
  });
  const settled = result.current;
  // This render builds new query objects, which must not replace the result.
  rerender({});
  expect(result.current).toBe(settled);
});
