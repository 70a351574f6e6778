/**
 * What the tabs of a browser tell each other: they share the cookies, and with them the login at
 * every service. The app on a phone is alone.
 */
export const otherTabs = {
  /** Leaves a note in place of the last one. */
  write: (_note: string) => {},
  read: (): string | null => null,
  /** Calls back whenever there may be a new note. */
  onNote: (_listener: () => void) => {},
  /** When the user was last seen in any tab. */
  lastSeen: () => 0,
  isAlone: async () => true,
};
