const getCode = ({ output }) => output.find(({ type }) => type.startsWith('js/')).data.code;

const isLoadedLater = ({ data }) => Boolean(data.data.asyncType);

/** Returns a module and its dependencies, without those that are loaded later by `import()`. */
function collectModules(graph, entry) {
  const modules = new Set();
  const add = (path) => {
    const module = graph.dependencies.get(path);
    if (!module || modules.has(module)) return;
    modules.add(module);
    for (const dependency of module.dependencies.values()) {
      if (!isLoadedLater(dependency)) add(dependency.absolutePath);
    }
  };
  add(entry);
  return modules;
}

/** Returns the modules that each `import()` needs, by the imported path. */
function collectImports(graph) {
  const imported = [...graph.dependencies.values()].flatMap(({ dependencies }) =>
    [...dependencies.values()].filter(isLoadedLater),
  );
  return new Map(imported.map(({ absolutePath: path }) => [path, collectModules(graph, path)]));
}

/** Returns a module's code as written to a bundle file, with the ids of the module and its dependencies. */
function serializeModule(module, getId) {
  const code = getCode(module);
  const end = code.lastIndexOf(')');
  const dependencyIds = [...module.dependencies.values()].map(({ absolutePath, data }) =>
    getId(absolutePath ?? data.name),
  );
  return `${code.slice(0, end)},${getId(module.path)},${JSON.stringify(dependencyIds)}${code.slice(end)}`;
}

module.exports = { getCode, collectModules, collectImports, serializeModule };
