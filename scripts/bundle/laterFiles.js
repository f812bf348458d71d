// Plans the files that load after the start. By default, the bundler adds code shared by two screens to the
// first load. Here, large shared code gets a file of its own, and small shared code is copied into each
// screen's file.
const { parse, sep } = require('node:path');
const { getCode, serializeModule } = require('./graph');

// Minimum length of a shared file. Loading a smaller file separately would cost more than it saves.
const MIN_SHARED_LENGTH = 4_000;

const getCodeLength = (modules) => modules.reduce((size, module) => size + getCode(module).length, 0);

const getFileTitle = (path) =>
  path
    .split(sep)
    .map((part) => parse(part).name)
    .findLast((part) => part !== 'index');

/** Groups the modules that aren't part of the first load by the imports that need them. */
function groupModules(imports, start) {
  const importedModules = new Set([...imports.values()].flatMap((modules) => [...modules]));
  const groups = {};
  for (const module of [...importedModules].filter((candidate) => !start.has(candidate))) {
    const paths = [...imports.keys()].filter((path) => imports.get(path).has(module));
    groups[paths] ??= { paths, modules: [] };
    groups[paths].modules.push(module);
  }
  return Object.values(groups);
}

/** Returns the files to write, each with the paths of the imports that need it. */
function planLaterFiles(imports, start, getId) {
  const groups = groupModules(imports, start);
  const isShared = ({ paths, modules }) => paths.length > 1 && getCodeLength(modules) >= MIN_SHARED_LENGTH;
  const sharedFiles = groups.filter(isShared).map((group) => ({ ...group, title: 'shared' }));
  // A module may be in several files. If the module is already loaded, the runtime ignores further copies.
  const screenFiles = [...imports.keys()].map((path) => ({
    title: getFileTitle(path),
    paths: [path],
    modules: groups
      .filter((group) => !isShared(group) && group.paths.includes(path))
      .flatMap(({ modules }) => modules),
  }));
  return [...sharedFiles, ...screenFiles]
    .filter(({ modules }) => modules.length)
    .map(({ title, paths, modules }) => ({
      title,
      paths,
      source: modules.map((module) => serializeModule(module, getId)).join('\n'),
    }));
}

module.exports = { planLaterFiles };
