import { useSyncExternalStore } from 'react';

const KEY = 'app.login';

const createMark = () => String(Math.random());

/** Stands for the time since the last removal. A start of the app counts as one. */
let mark = createMark();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * Has all that web pages have stored on this phone removed. A browser keeps it for the identity
 * service's own pages to end.
 */
export function removeWebPageData() {
  mark = createMark();
  listeners.forEach((listener) => listener());
}

export const useRemovalMark = () => useSyncExternalStore(subscribe, () => mark);

/**
 * Android lets only a page reach what its address has stored, so each page begins with this: the
 * first one since a removal finds nothing.
 */
export const getPageStart = () => `
  try {
    if (localStorage.getItem('${KEY}') !== '${mark}') {
      localStorage.clear();
      sessionStorage.clear();
      indexedDB.databases?.().then((all) => all.forEach(({ name }) => indexedDB.deleteDatabase(name)));
      self.caches?.keys().then((all) => all.forEach((name) => caches.delete(name)));
      localStorage.setItem('${KEY}', '${mark}');
    }
  } catch {}
  true;`;
