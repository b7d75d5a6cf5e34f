const { setFlagsFromString } = require('node:v8');
const { runInNewContext } = require('node:vm');
const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

// Jest gives a worker half a second to end, and freeing its heap counts. So the heap is kept small, and is not freed
// piece by piece. That hides no leak: "beforeExit" does not come while a timer or a socket is left.
if (process.send) process.once('beforeExit', () => process.exit());
setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc');

module.exports = class extends ReactNativeEnvironment {
  timers = [];

  async setup() {
    await super.setup();
    // Newer versions of Node have one, but a phone has not.
    delete this.global.localStorage;
    // Expo's set-up replaces `fetch` by one that needs a phone. Tests reach the sandbox through Node's own.
    this.global.nodeFetch = fetch;
    // React Native's layout animations and the tab bar's transitions leave timers that no unmounting clears.
    this.global.setTimeout = new Proxy(setTimeout, {
      apply: (schedule, _global, args) => {
        const timer = schedule(...args);
        this.timers.push(timer);
        return timer;
      },
    });
  }

  async teardown() {
    for (const timer of this.timers.splice(0)) clearTimeout(timer);
    await super.teardown();
    collectGarbage();
  }
};
