module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  // The browser has no UI thread, so it needs no serialized copy of each worklet.
  const worklets = ['react-native-worklets/plugin', { omitNativeOnlyData: true }];
  return {
    presets: [['babel-preset-expo', isWeb ? { worklets: false, reanimated: false } : {}]],
    plugins: ['./scripts/nameActions.js', ...(isWeb ? [worklets] : [])],
  };
};
