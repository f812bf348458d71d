// Most texts belong to screens that a visit never opens. The start holds those that its own code
// names; the first screen brings them all, for many keys are put together at run time.
const { codeOf, collect, write } = require('./graph');

const isTable = ({ path }) => /[\\/]app[\\/]texts[\\/]table[\\/]index\.ts$/.test(path);
const isPackage = ({ path }) => /[\\/]node_modules[\\/]/.test(path);

/** What a module exports that needs nothing of the client. It is called as the bundler's runtime does. */
function run(graph, path) {
  const module = graph.dependencies.get(path);
  const needed = [...module.dependencies.values()].map(({ absolutePath }) => absolutePath);
  const exported = {};
  const define = (factory) =>
    factory(globalThis, (other) => run(graph, other), null, null, { exports: exported }, exported, needed);
  new Function('__d', codeOf(module))(define);
  return exported;
}

// Keys stand in quotes or name a property; of those put together the beginning is known.
const words = /["'`]([^"'`$]+)(?=["'`])|([\w$]+)(?=:)/g;
const beginnings = /`([^`$]+)\$\{/g;

function pickRows(rows, modules) {
  const code = modules.map(codeOf).join('\n');
  const named = new Set(Array.from(code.matchAll(words), ([, quoted, property]) => quoted ?? property));
  const begun = Array.from(code.matchAll(beginnings), ([, text]) => text);
  const isNamed = (key) => named.has(key) || begun.some((text) => key.startsWith(text));
  return Object.fromEntries(Object.entries(rows).filter(([key]) => isNamed(key)));
}

/** The start's code with its own texts alone, and the file that brings the others. */
function splitTexts(code, start, imports, graph, idOf) {
  const table = [...start].find(isTable);
  if (!table) return { code, files: [] };
  const rows = run(graph, table.path).translations;
  const held = collect(graph, table.path);
  const others = [...start].filter((module) => !held.has(module) && !isPackage(module));
  const first = JSON.stringify(pickRows(rows, others));
  const replacement = `__d(function(g,r,i,a,m,e){e.translations=g.texts=${first}},${idOf(table.path)},[]);`;
  return {
    code: [...held].reduce(
      (rest, module) => rest.replace(write(module, idOf), ''),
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
