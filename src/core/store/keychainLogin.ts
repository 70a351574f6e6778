import { credentialStorage, type Credentials } from '@/platform/credentialStorage';

export const KEYCHAIN_SERVICE = 'com.korimo.zeltocz.react.release-login';

/** Written in the background; a device that refuses simply has nothing to offer next time. */
export function saveToKeychain(credentials: Credentials) {
  credentialStorage.save(KEYCHAIN_SERVICE, credentials).catch(() => undefined);
  return credentials;
}

export function removeFromKeychain() {
  credentialStorage.remove(KEYCHAIN_SERVICE).catch(() => undefined);
}

export const readFromKeychain = () => credentialStorage.read(KEYCHAIN_SERVICE);
