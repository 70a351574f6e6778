import type { Credentials } from './credentialStorage';

/** Nothing in a browser could guard a password, so none is kept. */
export const credentialStorage = {
  read: async (): Promise<Credentials | undefined> => undefined,
  save: async () => undefined,
  remove: async () => undefined,
};
