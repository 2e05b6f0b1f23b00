const expo = require.resolve('expo/package.json');

module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: [require.resolve('babel-preset-expo', { paths: [expo] })],
    plugins: [
      require.resolve('./scripts/dateFunctions.cjs'),
      ...(isTest ? [require.resolve('./scripts/laterImports.cjs')] : []),
    ],
  };
};
