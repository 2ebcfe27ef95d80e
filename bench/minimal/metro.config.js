const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// The minimal app has no packages of its own: it measures the app's.
const root = path.resolve(__dirname, '../..');
const config = getDefaultConfig(__dirname);
config.watchFolders = [path.resolve(root, 'node_modules')];
config.resolver.nodeModulesPaths = [path.resolve(root, 'node_modules')];

module.exports = config;
