const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, not at start: 150 screens cost nothing until they are opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The addresses are compiled in, so a cache made with other ones must not be used.
config.cacheVersion = JSON.stringify(Object.entries(process.env).filter(([name]) => /^EXPO_PUBLIC_.*_URL$/.test(name)));

module.exports = config;
