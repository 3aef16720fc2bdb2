const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The floor is built from the app's own packages.
config.watchFolders = [path.resolve(__dirname, '../../node_modules')];

module.exports = config;
