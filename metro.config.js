const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, not at start: 150 screens cost nothing until they are opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The PDF viewer's decoders, and the browser's flags.
config.resolver.assetExts.push('wasm', 'woff2');

// The settings, the paths of 'use dom' files and the worklets are compiled in: a cache made with other ones must not be
// used. Expo's own cache key means to name the version of the worklets, but does not find it.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
const { version } = require('react-native-worklets/package.json');
config.cacheVersion = JSON.stringify([__dirname, settings, version]);

module.exports = config;
