import { Platform } from 'react-native';

import { BuildTypes, getBuildType } from '@/core/config/buildType';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { secureStorage } from '@/platform/secureStorage';
import { parse } from './persisted';

const persistedSlices = [
  'onboarding',
  'termsAndConditions',
  'tray',
  'settings',
  'roaming',
  'cookies',
  'privacyManagement',
  'tariffPurchase',
  'pimo',
  'currentAccount',
  'krtvPurchase',
  'lastCustomer',
  ...(getBuildType() === BuildTypes.PROD ? [] : ['developerSettings']),
];

type Slices = Record<string, string>;
let known: Slices | undefined;

/** The tabs of a browser share the record, so each writes only the slices that it has changed. */
const sharedStorage = {
  ...keyValueStorage,
  async getItem(key: string) {
    const text = await keyValueStorage.getItem(key);
    known = parse(text) as Slices | undefined;
    return text;
  },
  async setItem(key: string, text: string) {
    const slices: Slices = JSON.parse(text);
    const changes = Object.entries(slices).filter(([name, slice]) => slice !== known?.[name]);
    // Nothing can be added to a record that is missing or damaged.
    await (known
      ? keyValueStorage.mergeItem(key, JSON.stringify(Object.fromEntries(changes)))
      : keyValueStorage.setItem(key, text));
    known = slices;
  },
};

export const primaryRecord = {
  key: 'primary',
  storage: sharedStorage,
  whitelist: persistedSlices,
};

function secureRecord(key: string, iosService: string, androidService: string) {
  const service = Platform.OS === 'android' ? androidService : iosService;
  return {
    key,
    storage: {
      getItem: () => secureStorage.getItem(key, service),
      setItem: (_: string, value: string) => secureStorage.setItem(key, value, service),
      removeItem: () => secureStorage.removeItem(key, service),
    },
  };
}

export const userCredentialsRecord = secureRecord(
  'userCredentials',
  'userCredentialsKeychain',
  'userCredentialsPreferences',
);
export const repayRecord = secureRecord('Repay', 'repayKeychain', 'repayPreferences');
