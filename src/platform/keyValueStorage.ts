import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts by key on the device. Not for secrets. */
export const keyValueStorage = {
  getKeys: () => AsyncStorage.getAllKeys(),
  getItem: (key: string) => AsyncStorage.getItem(key),
  setItem: (key: string, value: string) => AsyncStorage.setItem(key, value),
  removeItem: (key: string) => AsyncStorage.removeItem(key),
};
