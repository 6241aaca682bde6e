// Native-only worklet data is left out of the web bundle; jest would lose its cache with that option, so only the web build gets it.
module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', isWeb ? { worklets: false } : {}]],
    plugins: isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
  };
};
