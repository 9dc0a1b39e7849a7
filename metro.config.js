const {getDefaultConfig} = require('expo/metro-config');
const settings = require('./settings');

const config = getDefaultConfig(__dirname);
// The browser's reader for codes.
config.resolver.assetExts.push('wasm');
// A module runs when it is first used, not when it is named: a third less script before the first picture.
config.transformer.getTransformOptions = async () => ({transform: {experimentalImportSupport: true, inlineRequires: true}});
config.cacheVersion = JSON.stringify(settings);

module.exports = config;
