const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const app = require('../../../metro.config');

// The app's packages, transformed as the app transforms them, so that the comparison is fair.
const config = getDefaultConfig(__dirname);
config.watchFolders = [join(__dirname, '../../../node_modules')];
config.transformer.getTransformOptions = app.transformer.getTransformOptions;
config.maxWorkers = app.maxWorkers;

module.exports = config;
