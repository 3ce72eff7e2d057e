const { TestEnvironment } = require('jest-environment-node');

/** Lets a test move the phone to another time zone; a test file itself only sees a copy of the settings. */
module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup();
    this.homeZone = process.env.TZ;
    this.global.setTimeZone = zone => {
      process.env.TZ = zone;
    };
  }

  async teardown() {
    if (this.homeZone === undefined) delete process.env.TZ;
    else process.env.TZ = this.homeZone;
    await super.teardown();
  }
};
