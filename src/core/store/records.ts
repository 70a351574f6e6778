/*
 * Describes where state is kept between runs: one key-value record for a list of slices, and two
 * records in secure storage, each with its own service.
 */
import { Platform } from 'react-native';

import { BuildTypes, getBuildType } from '@/core/config/buildType';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { secureStorage } from '@/platform/secureStorage';

/**
 * These names must match the keys of `reducers`. A production build leaves `developerSettings`
 * out, so changes to it are not kept through this record.
 */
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

export const primaryRecord = {
  key: 'primary',
  storage: keyValueStorage,
  whitelist: persistedSlices,
};

function secureRecord(key: string, iosService: string, androidService: string) {
  const service = Platform.OS === 'android' ? androidService : iosService;
  return {
    key,
    storage: {
      // The name passed in, such as `persist:Repay`, is ignored; the value lies under the bare
      // `Repay`.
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
