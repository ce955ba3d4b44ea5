const { getDefaultConfig } = require('expo/metro-config');
const withWebChunks = require('./scripts/webChunks');

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Settings are written into the code, and Metro would take that code from its cache however they have changed.
const settings = Object.entries(process.env).filter(([name]) => /^EXPO_(PUBLIC|UNSTABLE)_/.test(name));
config.cacheVersion = JSON.stringify(settings.sort());

config.serializer.customSerializer = withWebChunks(config.serializer.customSerializer);

module.exports = config;
