// Node.js clears a worker's memory before it ends, which takes longer than jest waits for its workers.
// Nothing of it is needed any more, so they end at once.
if (process.send) process.once('exit', () => process.exit());

module.exports = require('@react-native/jest-preset/jest/react-native-env.js');
