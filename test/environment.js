const Base = require('@react-native/jest-preset/jest/react-native-env.js');

/** Keeps Node's own fetch within reach of tests that talk to a local server. */
module.exports = class extends Base {
  async setup() {
    await super.setup();
    this.global.nodeFetch = fetch;
  }
};
