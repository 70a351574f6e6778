import type { otherTabs as phone } from './otherTabs';

const NOTE = 'tabs.note';
const SEEN = 'tabs.seen';
const LOOK_AGAIN = 30_000;

const isVisible = () => document.visibilityState === 'visible';

/** A browser may refuse to store anything. Then each tab is on its own. */
function attempt<Result>(access: () => Result) {
  try {
    return access();
  } catch {
    return null;
  }
}

const noteSeen = () => attempt(() => localStorage.setItem(SEEN, String(Date.now())));

// Whoever comes back asks first when the user was last seen.
document.addEventListener('visibilitychange', () =>
  isVisible() ? void setTimeout(noteSeen) : noteSeen(),
);
setInterval(() => isVisible() && noteSeen(), LOOK_AGAIN);
noteSeen();

const TAB = 'tab';

/** Each tab holds its share of a lock for as long as it lives. */
const isCounted = new Promise<void>((resolve) => {
  void navigator.locks?.request(TAB, { mode: 'shared' }, () => {
    resolve();
    return new Promise(() => undefined);
  });
});

async function countTabs() {
  await isCounted;
  const { held = [] } = await navigator.locks.query();
  return held.filter(({ name }) => name === TAB).length;
}

export const otherTabs: typeof phone = {
  write: (note) =>
    void attempt(() => {
      // Where there is no room for the new note, the old one must not stand for it.
      localStorage.removeItem(NOTE);
      localStorage.setItem(NOTE, note);
    }),
  read: () => attempt(() => localStorage.getItem(NOTE)),
  onNote(listener) {
    window.addEventListener('storage', ({ key }) => key === NOTE && listener());
    // A tab that slept may be looked at before it hears of anything.
    document.addEventListener('visibilitychange', () => isVisible() && listener());
    window.addEventListener('pageshow', listener);
  },
  lastSeen: () => Number(attempt(() => localStorage.getItem(SEEN))),
  isAlone: async () => !navigator.locks || (await countTabs()) < 2,
};
