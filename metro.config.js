const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// What the builds leave behind is no source.
config.resolver.blockList = [new RegExp(`^${__dirname}/(dist|android|ios|test-results)/.*`)];

module.exports = config;
