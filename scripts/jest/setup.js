// Replaces two native modules for the tests: storage by its package's own mock, cookies by a
// manager without any.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@preeternal/react-native-cookie-manager', () => ({
  get: jest.fn(async () => ({})),
  set: jest.fn(async () => true),
  clearAllStores: jest.fn(async () => true),
}));
