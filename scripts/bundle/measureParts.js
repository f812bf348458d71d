// Measures the parts of the first load, so that the size check can report which part has grown.
const { join, relative, sep } = require('node:path');
const { gzipSync } = require('node:zlib');

const root = join(__dirname, '../..');

function getPartName(path) {
  const inPackage = /.*[\\/]node_modules[\\/]((?:@[^\\/]+[\\/])?[^\\/]+)/.exec(path);
  return inPackage?.[1] ?? relative(root, path).split(sep).slice(0, 2).join('/');
}

/** Returns the compressed size of each package and folder in the start's code, in bytes. */
function measureParts(code, modules, getId) {
  const partById = new Map([...modules].map(({ path }) => [String(getId(path)), getPartName(path)]));
  const parts = {};
  for (const definition of code.split(/\n(?=__d\()/)) {
    const id = /,(\d+),[[{][^\]}]*[\]}]\);?\s*$/.exec(definition)?.[1];
    const part = partById.get(id) ?? 'start';
    parts[part] = `${parts[part] ?? ''}${definition}`;
  }
  return Object.fromEntries(Object.entries(parts).map(([part, text]) => [part, gzipSync(text).length]));
}

module.exports = { measureParts };
