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

/** What each `import()` needs, by its path. */
function collectImports(graph) {
  const imported = [...graph.dependencies.values()].flatMap(({ dependencies }) =>
    [...dependencies.values()].filter(isLater),
  );
  return new Map(imported.map(({ absolutePath: path }) => [path, collect(graph, path)]));
}

/** A module as it stands in a file. */
function write(module, idOf) {
  const code = codeOf(module);
  const end = code.lastIndexOf(')');
  const needed = [...module.dependencies.values()].map(({ absolutePath, data }) =>
    idOf(absolutePath ?? data.name),
  );
  return `${code.slice(0, end)},${idOf(module.path)},${JSON.stringify(needed)}${code.slice(end)}`;
}

module.exports = { codeOf, collect, collectImports, write };
