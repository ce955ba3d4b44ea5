const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const app = require('../../metro.config');

const root = resolve(__dirname, '../..');
const config = getDefaultConfig(__dirname);
// Built like the app, or the comparison would measure the build and not the code.
config.transformer.getTransformOptions = app.transformer.getTransformOptions;
config.cacheVersion = app.cacheVersion;
// It stands on the packages of the app that it is measured against.
config.watchFolders = [root];
config.resolver.nodeModulesPaths = [resolve(root, 'node_modules')];

module.exports = config;
