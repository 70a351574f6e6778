import type { credentialStorage as guarded } from './credentialStorage';

/** Nothing in a browser could guard a password, so none is kept. */
export const credentialStorage: typeof guarded = {
  read: async () => undefined,
  save: async () => undefined,
  remove: async () => undefined,
};
