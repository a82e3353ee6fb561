module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const isBuild = !api.env('test') && api.caller((caller) => caller?.name === 'metro' && !caller.isDev);
  // A browser needs no second copy of the functions that devices run on the thread of the animations.
  const worklets = ['react-native-worklets/plugin', { omitNativeOnlyData: true }];
  return {
    presets: [['babel-preset-expo', isWeb ? { worklets: false, reanimated: false } : {}]],
    plugins: [
      './scripts/nameActions.js',
      ...(isBuild ? ['./scripts/lists.js'] : []),
      ...(isWeb ? [worklets] : []),
    ],
  };
};
