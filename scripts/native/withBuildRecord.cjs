const { withDangerousMod } = require('expo/config-plugins');

/** The settings that the app's code reads are written with its native project: both are one site's and one server's. */
module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    async (modConfig) => {
      const { buildRecordOfPhone, writeBuildRecord } = await import('../buildRecord.mjs');
      const { findUnfitSettings } = await import('../storeSettings.mjs');
      const unfit = findUnfitSettings(process.env);
      if (unfit) throw new Error(unfit);
      writeBuildRecord(buildRecordOfPhone(process.env));
      return modConfig;
    },
  ]);
