/**
 * Runs four test projects with one command: the tests inside `src`, the whole app once for Android
 * and once for iOS, and the operator's own.
 */
const transformed = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-navigation',
  'expo(nent)?',
  '@expo(nent)?',
  'lottie-react-native',
  'react-redux',
  'redux-persist',
  '@reduxjs/toolkit',
  'immer',
  'i18n-js',
].join('|');

/**
 * `phone` replaces the whole `setupFiles` list of `app`, so what both need belongs here.
 */
const libraries = [
  './node_modules/react-native-gesture-handler/jestSetup.js',
  './scripts/jest/setup.js',
];

/**
 * The names in `transformed` match as prefixes: `expo` also has `expo-font` transformed, while
 * other packages are loaded as they are.
 */
const app = {
  displayName: 'app',
  preset: 'jest-expo',
  testEnvironment: './scripts/jest/environment.js',
  setupFiles: [...libraries, './scripts/jest/modalsAtOnce.js'],
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: [`/node_modules/(?!(${transformed}))`],
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/.cache'],
};

/** The whole app, on the code that this system's bundle is made of. */
const phone = (system) => ({
  ...app,
  displayName: system,
  preset: `jest-expo/${system}`,
  setupFiles: [...libraries, './tests/phones/nativeParts.ts'],
  testMatch: ['<rootDir>/tests/phones/*.test.{ts,tsx}'],
});

module.exports = {
  projects: [app, phone('android'), phone('ios'), '<rootDir>/operator/jest.config.js'],
  testTimeout: 15000,
};
