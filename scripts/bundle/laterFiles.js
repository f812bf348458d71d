// The bundler would put all that two screens share into the first load. Here each screen brings what
// it needs: much of what several need stands in a file that they share, a little in each of theirs.
const { parse, sep } = require('node:path');
const { codeOf, write } = require('./graph');

// Below this a file of its own costs more than it saves.
const SHARED_FROM = 4_000;

const sizeOf = (modules) => modules.reduce((size, module) => size + codeOf(module).length, 0);

const titleOf = (path) =>
  path
    .split(sep)
    .map((part) => parse(part).name)
    .findLast((part) => part !== 'index');

/** The modules that the start lacks, those together that the same imports need. */
function groupModules(imports, start) {
  const later = new Set([...imports.values()].flatMap((modules) => [...modules]));
  const groups = {};
  for (const module of [...later].filter((each) => !start.has(each))) {
    const paths = [...imports.keys()].filter((path) => imports.get(path).has(module));
    groups[paths] ??= { paths, modules: [] };
    groups[paths].modules.push(module);
  }
  return Object.values(groups);
}

/** Each file with the paths of the imports that need it. */
function planFiles(imports, start, idOf) {
  const groups = groupModules(imports, start);
  const isShared = ({ paths, modules }) => paths.length > 1 && sizeOf(modules) >= SHARED_FROM;
  const shared = groups.filter(isShared).map((group) => ({ ...group, title: 'shared' }));
  // A module that is there already is passed over when it comes again.
  const own = [...imports.keys()].map((path) => ({
    title: titleOf(path),
    paths: [path],
    modules: groups
      .filter((group) => !isShared(group) && group.paths.includes(path))
      .flatMap(({ modules }) => modules),
  }));
  return [...shared, ...own]
    .filter(({ modules }) => modules.length)
    .map(({ title, paths, modules }) => ({
      title,
      paths,
      source: modules.map((module) => write(module, idOf)).join('\n'),
    }));
}

module.exports = { planFiles };
