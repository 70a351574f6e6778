/** What Jest's presets leave out of a phone. Only libraries are replaced here, nothing of the app. */

import '@/testing/nativeModals';

jest.mock('react-native-webview', () => jest.requireActual('./WebView'));

jest.mock('@preeternal/react-native-cookie-manager', () => {
  // The map comes from the module behind `fetchWithCookies`, so what an answer sets there is seen
  // here, and clearing it here also strips the app's next calls. It is required inside the factory
  // because Jest lifts `jest.mock` above the imports.
  const { cookies, cookiesFor } = jest.requireActual('./network');
  return {
    clearAllStores: async () => cookies.clear(),
    get: async (address: string) =>
      Object.fromEntries(
        cookiesFor(address).map((cookie: { name: string }) => [cookie.name, cookie]),
      ),
    // The address is ignored. The map is keyed by name alone, so a second cookie of that name
    // replaces the first, whatever its path.
    set: async (_: string, cookie: { name: string }) => void cookies.set(cookie.name, cookie),
  };
});

jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
);

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

// Its owner has said no to every question.
jest.mock('react-native-permissions', () => ({
  check: async () => 'blocked',
  request: async () => 'blocked',
  checkNotifications: async () => ({ status: 'blocked' }),
  requestNotifications: async () => ({ status: 'blocked' }),
}));

jest.mock('expo-localization', () => ({ getLocales: () => [{ languageCode: 'cs' }] }));

jest.mock('expo-device', () => ({
  ...jest.requireActual('expo-device'),
  isRootedExperimentalAsync: async () => false,
}));

jest.mock('expo-splash-screen', () => ({ preventAutoHideAsync: jest.fn(), hide: jest.fn() }));

jest.mock('expo-crypto', () => {
  const { createHash, randomUUID } = jest.requireActual('node:crypto');
  return {
    ...jest.requireActual('expo-crypto'),
    randomUUID,
    digestStringAsync: async (algorithm: string, text: string, { encoding = 'hex' } = {}) =>
      createHash(algorithm).update(text).digest(encoding),
  };
});

type Options = { keychainService?: string };

jest.mock('expo-secure-store', () => {
  const items = new Map<string, string>();
  // The same key under two services makes two items, as in `a/pin` and `b/pin`. Without a service
  // the name begins with `undefined/`, so a reader has to pass the same service as the writer did.
  const nameOf = (key: string, options?: Options) => `${options?.keychainService}/${key}`;
  return {
    // `??` turns only a missing item into null; a stored empty string comes back as it is.
    getItemAsync: async (key: string, options?: Options) => items.get(nameOf(key, options)) ?? null,
    setItemAsync: async (key: string, value: string, options?: Options) =>
      void items.set(nameOf(key, options), value),
    deleteItemAsync: async (key: string, options?: Options) =>
      void items.delete(nameOf(key, options)),
  };
});

// Nothing is measured here, so each view that asks hears that it is as large as a phone's screen. What
// it hands to the system is what the real one does.
jest.mock('react-native/Libraries/Components/View/View', () => {
  const { createElement } = jest.requireActual('react');
  const { default: View } = jest.requireActual('@react-native/jest-preset/jest/mocks/View');
  const { default: RealView } = jest.requireActual('react-native/Libraries/Components/View/View');
  const event = { nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 844 } }, persist() {} };
  // The preset's class stays for its methods, and only its drawing goes to the real component.
  // `requireActual` is what gets past this very mock to reach it.
  View.prototype.render = function () {
    return createElement(RealView, this.props);
  };
  View.prototype.componentDidMount = function () {
    // Told from a timer, once and after mounting; `onLayout` is read again then, since a later
    // render may have dropped it.
    if (this.props.onLayout) setTimeout(() => this.props.onLayout?.(event));
  };
  return { __esModule: true, default: View };
});
