import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

let lastWrite: Promise<void> = Promise.resolve();

// The system does not promise to finish two writes of one record in the order in which they began.
function inOrder(write: () => Promise<void>) {
  lastWrite = lastWrite.catch(() => undefined).then(write);
  return lastWrite;
}

/** Encrypted texts, each under a key and the keychain service that guards it. */
export const secureStorage = {
  getItem: (key: string, keychainService: string) => getItemAsync(key, { keychainService }),
  setItem: (key: string, value: string, keychainService: string) =>
    inOrder(() => setItemAsync(key, value, { keychainService })),
  removeItem: (key: string, keychainService: string) =>
    inOrder(() => deleteItemAsync(key, { keychainService })),
};
