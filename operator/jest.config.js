// The operator runs in plain Node.js, so its tests do without the phone's environment, which would
// replace fetch and URL.
module.exports = {
  displayName: 'operator',
  rootDir: '..',
  roots: ['<rootDir>/operator', '<rootDir>/scripts', '<rootDir>/plugins'],
  testEnvironment: 'node',
};
