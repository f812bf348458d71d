const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const { resolveMarked } = require('./scripts/bundle/exactImports');
const { layOutFiles } = require('./scripts/bundle/layOut');

// Releases leave out what nobody imports, whoever builds them: the tests, Gradle or a person.
process.env.EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH ??= '1';
process.env.EXPO_UNSTABLE_TREE_SHAKING ??= '1';

const config = getDefaultConfig(__dirname);

// Metro's cache holds transformed code. The settings are written into it, and `exactImports` is part of
// the transformation: a change to either must not bring back older code.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
const exactImportsSource = readFileSync(require.resolve('./scripts/bundle/exactImports'));
config.cacheVersion = JSON.stringify([
  createHash('sha256').update(exactImportsSource).digest('hex'),
  ...settings.sort(),
]);

// The code scanner's reader in the browser.
config.resolver.assetExts.push('wasm');

const drawing = require.resolve('./platform/drawing/svg.web.tsx');
config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && name === 'react-native-svg') return { type: 'sourceFile', filePath: drawing };
  if (platform === 'android' && name === '../createLucideIcon.mjs') {
    return { type: 'sourceFile', filePath: require.resolve('./platform/drawing/createIcon.js') };
  }
  // The crash reports' recorder of web pages.
  if (platform === 'android' && name.startsWith('@sentry-internal/replay')) return { type: 'empty' };
  return (name.includes('#') ? resolveMarked : context.resolveRequest)(context, name, platform);
};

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

config.transformer.asyncRequireModulePath = require.resolve('./scripts/bundle/importLater');
const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = async (entry, preModules, graph, options) => {
  const built = await serialize(entry, preModules, graph, options);
  if (!built.artifacts || graph.transformOptions.platform !== 'web') return built;
  return { ...built, artifacts: layOutFiles(built.artifacts, entry, graph, options.createModuleId) };
};

module.exports = config;
