const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const { resolveSplitImport } = require('./scripts/bundle/exactImports');
const { splitRelease } = require('./scripts/bundle/splitRelease');

// Remove unused exports from every release, whether built by the tests, by Gradle or by hand.
process.env.EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH ??= '1';
process.env.EXPO_UNSTABLE_TREE_SHAKING ??= '1';

const config = getDefaultConfig(__dirname);

// Metro caches transformed code, which contains the settings and depends on `exactImports`. When either
// changes, the cached code is outdated and must not be used.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
const exactImportsSource = readFileSync(require.resolve('./scripts/bundle/exactImports'));
config.cacheVersion = JSON.stringify([
  createHash('sha256').update(exactImportsSource).digest('hex'),
  ...settings.sort(),
]);

// The web client's barcode scanner uses a WebAssembly file.
config.resolver.assetExts.push('wasm');

const drawing = require.resolve('./platform/drawing/svg.web.tsx');
config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && name === 'react-native-svg') return { type: 'sourceFile', filePath: drawing };
  if (platform === 'android' && name === '../createLucideIcon.mjs') {
    return { type: 'sourceFile', filePath: require.resolve('./platform/drawing/createIcon.js') };
  }
  // Leave out the crash reporter's session recorder, which only works on web pages.
  if (platform === 'android' && name.startsWith('@sentry-internal/replay')) return { type: 'empty' };
  return (name.includes('#') ? resolveSplitImport : context.resolveRequest)(context, name, platform);
};

// Run each module only when it is first used, so that the app starts faster.
const getTransformOptions = config.transformer.getTransformOptions;
config.transformer.getTransformOptions = async (...asked) => {
  const options = await getTransformOptions(...asked);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

// Make the bundle smaller. Arabic text takes a third of the space of its escape sequences. Using one kind
// of quotes and a second pass saves a little more.
const { output, compress } = config.transformer.minifierConfig;
Object.assign(output, { ascii_only: false, quote_style: 2 });
compress.passes = 2;

config.transformer.asyncRequireModulePath = require.resolve('./scripts/bundle/importLater');
const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = async (entry, preModules, graph, options) => {
  const built = await serialize(entry, preModules, graph, options);
  if (!built.artifacts || graph.transformOptions.platform !== 'web') return built;
  return { ...built, artifacts: splitRelease(built.artifacts, entry, graph, options.createModuleId) };
};

module.exports = config;
