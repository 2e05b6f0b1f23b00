const expo = require.resolve('expo/package.json');

module.exports = (api) => {
  api.cache.forever();
  return {
    presets: [require.resolve('babel-preset-expo', { paths: [expo] })],
    plugins: [require.resolve('./scripts/dateFunctions.cjs')],
  };
};
