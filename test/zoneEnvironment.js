const Base = require('./environment.js');

/** Lets one test file run its cases in several time zones: the zone belongs to the process, which tests cannot reach. */
module.exports = class extends Base {
  async setup() {
    await super.setup();
    const former = process.env.TZ;
    this.global.setTimeZone = (zone = former) => {
      if (zone === undefined) delete process.env.TZ;
      else process.env.TZ = zone;
    };
  }

  async teardown() {
    this.global.setTimeZone();
    await super.teardown();
  }
};
