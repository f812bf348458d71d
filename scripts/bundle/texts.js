// Keeps texts of other screens out of the first load, which contains only the texts that its own code uses.
// The first screen loads all texts, because many keys are built at run time.
const { getCode, collectModules, serializeModule } = require('./graph');

const isTextTable = ({ path }) => /[\\/]app[\\/]texts[\\/]table[\\/]index\.ts$/.test(path);
const isPackage = ({ path }) => /[\\/]node_modules[\\/]/.test(path);

/**
 * Runs a module like the bundler's runtime and returns its exports. Works only for modules that use nothing
 * of the client, e.g. the text tables.
 */
function runModule(graph, path) {
  const module = graph.dependencies.get(path);
  const dependencyPaths = [...module.dependencies.values()].map(({ absolutePath }) => absolutePath);
  const exported = {};
  const define = (factory) =>
    factory(
      globalThis,
      (other) => runModule(graph, other),
      null,
      null,
      { exports: exported },
      exported,
      dependencyPaths,
    );
  new Function('__d', getCode(module))(define);
  return exported;
}

// Text keys are found in quotes or as property names. Of keys built at run time, only the beginning is known.
const keyPattern = /["'`]([^"'`$]+)(?=["'`])|([\w$]+)(?=:)/g;
const keyPrefixPattern = /`([^`$]+)\$\{/g;

function pickTexts(rows, modules) {
  const code = modules.map(getCode).join('\n');
  const namedKeys = new Set(
    Array.from(code.matchAll(keyPattern), ([, quoted, property]) => quoted ?? property),
  );
  const keyPrefixes = Array.from(code.matchAll(keyPrefixPattern), ([, text]) => text);
  const isUsed = (key) => namedKeys.has(key) || keyPrefixes.some((text) => key.startsWith(text));
  return Object.fromEntries(Object.entries(rows).filter(([key]) => isUsed(key)));
}

/** Returns the start's code with only the texts that it uses, and a file with all texts. */
function splitTexts(code, start, imports, graph, getId) {
  const table = [...start].find(isTextTable);
  if (!table) return { code, files: [] };
  const rows = runModule(graph, table.path).translations;
  const textModules = collectModules(graph, table.path);
  const startModules = [...start].filter((module) => !textModules.has(module) && !isPackage(module));
  const startTexts = JSON.stringify(pickTexts(rows, startModules));
  const replacement = `__d(function(g,r,i,a,m,e){e.translations=g.texts=${startTexts}},${getId(table.path)},[]);`;
  return {
    code: [...textModules].reduce(
      (remaining, module) => remaining.replace(serializeModule(module, getId), ''),
      `${replacement}\n${code}`,
    ),
    files: [
      {
        title: 'texts',
        paths: [...imports.keys()].filter((path) => imports.get(path).has(table)),
        source: `Object.assign(texts,${JSON.stringify(rows)});`,
      },
    ],
  };
}

module.exports = { splitTexts };
