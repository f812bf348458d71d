const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The code scanner's reader in the browser.
config.resolver.assetExts.push('wasm');

const drawing = require.resolve('./platform/drawing/svg.web.tsx');
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && name === 'react-native-svg'
    ? { type: 'sourceFile', filePath: drawing }
    : context.resolveRequest(context, name, platform);

// A module runs when something of it is first used: the start evaluates only what it shows.
const getTransformOptions = config.transformer.getTransformOptions;
config.transformer.getTransformOptions = async (...asked) => {
  const options = await getTransformOptions(...asked);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

// Arabic as it is written takes a third of the room of its escapes; quotes of one kind and a
// second pass save a little more.
const { output, compress } = config.transformer.minifierConfig;
Object.assign(output, { ascii_only: false, quote_style: 2 });
compress.passes = 2;

module.exports = config;
