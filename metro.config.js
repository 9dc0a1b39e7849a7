const {getDefaultConfig} = require('expo/metro-config');
const settings = require('./settings');

const config = getDefaultConfig(__dirname);
// The browser's reader for codes.
config.resolver.assetExts.push('wasm');
config.cacheVersion = JSON.stringify(settings);

module.exports = config;
