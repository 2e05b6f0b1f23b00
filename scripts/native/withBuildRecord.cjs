const { withDangerousMod } = require('expo/config-plugins');

/** The settings that the app's code reads are written from the same environment as its native project. */
module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    async (modConfig) => {
      const { writeBuildRecord } = await import('../buildRecord.mjs');
      writeBuildRecord();
      return modConfig;
    },
  ]);
