const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// The packages are the app's own, two folders up.
const config = getDefaultConfig(__dirname);
config.watchFolders = [path.resolve(__dirname, '../../..')];
module.exports = config;
