const expo = require.resolve('expo/package.json');

module.exports = (api) => {
  // Tests run packages as they are installed.
  const imports = api.env('test') ? './scripts/tests/laterImports.cjs' : './scripts/build/directImports.cjs';
  return {
    presets: [require.resolve('babel-preset-expo', { paths: [expo] })],
    plugins: [require.resolve(imports)],
  };
};
