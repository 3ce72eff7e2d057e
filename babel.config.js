module.exports = api => {
  const isProduction = api.env('production');
  const parts = ['react-native-paper/babel', { mappings: require.resolve('./tools/paperParts.cjs') }];
  return {
    presets: ['babel-preset-expo'],
    // Only the controls that we use, not the whole library.
    plugins: isProduction ? [parts] : [],
  };
};
