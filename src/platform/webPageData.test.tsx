/*
 * Runs the script that every page begins with against hand-made storage, then checks that
 * WebCacheRemover clears the cache through a mocked web view. Both tests rely on removeWebPageData
 * changing the mark that the module holds.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type React from 'react';

import { WebCacheRemover } from './WebCacheRemover';
import { getPageStart, removeWebPageData } from './webPageData';

const mockClearCache = jest.fn();
jest.mock('react-native-webview', () => {
  const react = jest.requireActual<typeof React>('react');
  return {
    WebView({ ref, ...props }: { ref: React.Ref<object> }) {
      react.useImperativeHandle(ref, () => ({ clearCache: mockClearCache }));
      return react.createElement('Page', props);
    },
  };
});

function createStorage() {
  const items = new Map<string, string>();
  return {
    items,
    getItem: (key: string) => items.get(key) ?? null,
    setItem: (key: string, value: string) => void items.set(key, value),
    clear: () => items.clear(),
  };
}

it('a page finds what it has stored, until that is removed', () => {
  const storage = createStorage();
  const deleted: string[] = [];
  const caches = {
    // Calls back at once instead of returning a promise, so the deletions can be counted as soon
    // as `open` returns.
    keys: () => ({ then: (take: (names: string[]) => void) => take(['pages']) }),
    delete: (name: string) => deleted.push(name),
  };
  // The parameters hide the globals of the same names from the script. The empty `indexedDB` has
  // no `databases`, so that step is skipped.
  const open = () =>
    new Function('localStorage', 'sessionStorage', 'indexedDB', 'self', 'caches', getPageStart())(
      storage,
      createStorage(),
      {},
      { caches },
      caches,
    );
  open();
  storage.setItem('customer', 'eva');
  open();
  expect(storage.getItem('customer')).toBe('eva');
  // The first opening found no mark and cleared; the second found its own and left everything
  // alone.
  expect(deleted).toHaveLength(1);

  removeWebPageData();
  open();
  expect(storage.getItem('customer')).toBeNull();
  expect(deleted).toHaveLength(2);
});

it('a page that nobody sees empties the cache of all, and goes', () => {
  const pages = () => screen.UNSAFE_queryAllByType('Page' as never);
  render(<WebCacheRemover />);
  expect(pages()).toHaveLength(0);
  act(removeWebPageData);
  fireEvent(pages()[0]!, 'loadEnd');
  expect(mockClearCache.mock.calls).toEqual([[true]]);
  expect(pages()).toHaveLength(0);
});
