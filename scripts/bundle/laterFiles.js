// The bundler would put all that two screens share into the first load. Here each screen brings what
// it needs: much of what several need stands in a file that they share, a little in each of theirs.
const { createHash } = require('node:crypto');
const { dirname, parse, sep } = require('node:path');

// Below this a file of its own costs more than it saves.
const SHARED_FROM = 4_000;

const codeOf = ({ output }) => output.find(({ type }) => type.startsWith('js/')).data.code;
const isLater = ({ data }) => Boolean(data.data.asyncType);

/** A module with all that runs with it, without what it loads later. */
function collect(graph, entry) {
  const found = new Set();
  const add = (path) => {
    const module = graph.dependencies.get(path);
    if (!module || found.has(module)) return;
    found.add(module);
    for (const dependency of module.dependencies.values()) {
      if (!isLater(dependency)) add(dependency.absolutePath);
    }
  };
  add(entry);
  return found;
}

/** The modules of each file, and the `import()`s that need it, by their paths. */
function planFiles(graph, entry) {
  const start = collect(graph, entry);
  const modules = [...graph.dependencies.values()];
  const imported = modules.flatMap(({ dependencies }) => [...dependencies.values()].filter(isLater));
  const needs = new Map(imported.map(({ absolutePath: path }) => [path, collect(graph, path)]));

  const groups = {};
  for (const module of modules.filter((each) => !start.has(each))) {
    const paths = [...needs.keys()].filter((path) => needs.get(path).has(module));
    groups[paths] ??= { paths, modules: [] };
    groups[paths].modules.push(module);
  }
  const isShared = (group) =>
    group.paths.length > 1 &&
    group.modules.reduce((size, each) => size + codeOf(each).length, 0) >= SHARED_FROM;
  const shared = Object.values(groups).filter(isShared);
  // A module that is there already is passed over when it comes again.
  const own = Object.values(groups).filter((group) => !isShared(group));
  const files = [...needs.keys()].map((path) => ({
    paths: [path],
    modules: own.filter(({ paths }) => paths.includes(path)).flatMap((group) => group.modules),
  }));
  return [...shared, ...files].filter((file) => file.modules.length);
}

function write(module, idOf) {
  const code = codeOf(module);
  const end = code.lastIndexOf(')');
  const needed = [...module.dependencies.values()].map(({ absolutePath, data }) =>
    idOf(absolutePath ?? data.name),
  );
  return `${code.slice(0, end)},${idOf(module.path)},${JSON.stringify(needed)}${code.slice(end)}`;
}

const titleOf = (path) =>
  path
    .split(sep)
    .map((part) => parse(part).name)
    .findLast((part) => part !== 'index');

/** The release's files in place of those that the bundler would write. */
function layOutFiles(built, entry, graph, idOf) {
  const start = built.find(({ originFilename }) => entry.endsWith(originFilename));
  const nameFile = (title, source) => {
    const digest = createHash('sha256').update(source).digest('hex').slice(0, 16);
    return `${dirname(start.filename)}/${title}-${digest}.js`;
  };

  const addresses = {};
  const later = planFiles(graph, entry).map(({ paths, modules }) => {
    const source = modules.map((module) => write(module, idOf)).join('\n');
    const filename = nameFile(paths.length > 1 ? 'shared' : titleOf(paths[0]), source);
    for (const id of paths.map((path) => idOf(path))) {
      addresses[id] = [...(addresses[id] ?? []), `/${filename}`];
    }
    return { filename, originFilename: filename, type: 'js', metadata: { isAsync: true }, source };
  });

  // The bundler has written the addresses of its own files beside each import.
  const code = start.source.replace(/,"paths":\{[^}]*\}/g, '');
  const source = `globalThis.laterFiles=${JSON.stringify(addresses)};\n${code}`;
  const isReplaced = (name) => /\/__common-[^/]+$/.test(name);
  const requires = start.metadata.requires.filter((name) => !isReplaced(name));
  return [
    ...built.filter((file) => file !== start && !file.metadata.isAsync && !isReplaced(file.filename)),
    { ...start, filename: nameFile('index', source), metadata: { ...start.metadata, requires }, source },
    ...later,
  ];
}

module.exports = { collect, layOutFiles };
