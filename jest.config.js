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

const app = {
  displayName: 'app',
  preset: 'jest-expo',
  testEnvironment: './scripts/jest/environment.js',
  setupFiles: [
    './node_modules/react-native-gesture-handler/jestSetup.js',
    './scripts/jest/setup.js',
  ],
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: [`/node_modules/(?!(${transformed}))`],
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/.cache'],
};

module.exports = { projects: [app, '<rootDir>/operator/jest.config.js'], testTimeout: 15000 };
