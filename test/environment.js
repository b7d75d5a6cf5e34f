const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

// Jest gives a worker half a second to end, and Node can take longer than that to free its heap piece by piece.
// This skips only the freeing: "beforeExit" does not come while a timer or a socket is left.
if (process.send) process.once('beforeExit', () => process.exit());

/** Expo's set-up replaces `fetch` by one that needs a phone. Tests reach the sandbox through Node's own. */
module.exports = class extends ReactNativeEnvironment {
  async setup() {
    await super.setup();
    this.global.nodeFetch = fetch;
  }
};
