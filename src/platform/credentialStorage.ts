/*
 * Keeps one user name and password for each keychain service, as a JSON text in the device's
 * secure store, with the same options for each call.
 */
import {
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
  WHEN_UNLOCKED_THIS_DEVICE_ONLY,
} from 'expo-secure-store';

export interface Credentials {
  username: string;
  password: string;
}

const KEY = 'credentials';

/**
 * An entry saved under one service is not found under another, so reading and removing must name
 * the service used for saving.
 */
const guardedBy = (keychainService: string) => ({
  keychainService,
  requireAuthentication: true,
  keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY,
});

/** A user name and password that the system gives out only after a fingerprint or a face. */
export const credentialStorage = {
  async read(keychainService: string): Promise<Credentials | undefined> {
    const entry = await getItemAsync(KEY, guardedBy(keychainService));
    return entry ? JSON.parse(entry) : undefined;
  },
  save: (keychainService: string, credentials: Credentials) =>
    setItemAsync(KEY, JSON.stringify(credentials), guardedBy(keychainService)),
  remove: (keychainService: string) => deleteItemAsync(KEY, guardedBy(keychainService)),
};
