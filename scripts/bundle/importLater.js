// Implements `import()`. In a release, the imported code may be split into several files.
const importOne = require('expo/internal/async-require-module');

function importLater(id, paths, name) {
  const files = globalThis.laterFiles?.[id];
  if (!files) return importOne(id, paths, name);
  return Promise.all(files.map(globalThis.__loadBundleAsync)).then(() => importOne(id, null, name));
}

module.exports = Object.assign(importLater, importOne);
