const name = (key: string, keychainService: string) => `${keychainService}/${key}`;

/**
 * A browser has no keychain. Records last as long as the tab: a reload keeps them, and nothing
 * stays behind for the next person at the computer.
 */
export const secureStorage = {
  getItem: async (key: string, keychainService: string) =>
    sessionStorage.getItem(name(key, keychainService)),
  setItem: async (key: string, value: string, keychainService: string) =>
    sessionStorage.setItem(name(key, keychainService), value),
  removeItem: async (key: string, keychainService: string) =>
    sessionStorage.removeItem(name(key, keychainService)),
};
