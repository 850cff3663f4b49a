const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const app = require('../../../metro.config');

// The packages are the app's own, two folders up, and so is the way in which they are taken in.
const config = getDefaultConfig(__dirname);
config.watchFolders = [path.resolve(__dirname, '../../..')];
config.resolver.resolveRequest = app.resolver.resolveRequest;
config.transformer.getTransformOptions = app.transformer.getTransformOptions;
module.exports = config;
