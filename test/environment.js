const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

/** Expo's set-up replaces `fetch` by one that needs a phone. Tests reach the sandbox through Node's own. */
module.exports = class extends ReactNativeEnvironment {
  async setup() {
    await super.setup();
    this.global.nodeFetch = fetch;
  }
};
