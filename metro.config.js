const {availableParallelism} = require('node:os');

const {getDefaultConfig} = require('expo/metro-config');
const settings = require('./settings');

const config = getDefaultConfig(__dirname);
// The browser's reader for codes.
config.resolver.assetExts.push('wasm');
// A module runs when it is first used, not when it is named: less script before the first picture.
config.transformer.getTransformOptions = async () => ({transform: {experimentalImportSupport: true, inlineRequires: true}});
// More of them finish no sooner, and each has to warm up.
config.maxWorkers = Math.ceil(availableParallelism() / 2);
config.cacheVersion = JSON.stringify(settings);

module.exports = config;
