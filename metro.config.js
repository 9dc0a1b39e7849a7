const {getDefaultConfig} = require('expo/metro-config');
const settings = require('./settings');

const config = getDefaultConfig(__dirname);
config.cacheVersion = JSON.stringify(settings);

module.exports = config;
