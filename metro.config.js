const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The code scanner's reader in the browser.
config.resolver.assetExts.push('wasm');

module.exports = config;
