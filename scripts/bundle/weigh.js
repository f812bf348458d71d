// What the first load is made of, so that the check of its size can name what has grown.
const { join, relative, sep } = require('node:path');
const { gzipSync } = require('node:zlib');

const root = join(__dirname, '../..');

function partOf(path) {
  const inPackage = /.*[\\/]node_modules[\\/]((?:@[^\\/]+[\\/])?[^\\/]+)/.exec(path);
  return inPackage?.[1] ?? relative(root, path).split(sep).slice(0, 2).join('/');
}

/** The compressed bytes of each package and folder in the start's code. */
function weigh(code, modules, idOf) {
  const partOfId = new Map([...modules].map(({ path }) => [String(idOf(path)), partOf(path)]));
  const parts = {};
  for (const definition of code.split(/\n(?=__d\()/)) {
    const id = /,(\d+),[[{][^\]}]*[\]}]\);?\s*$/.exec(definition)?.[1];
    const part = partOfId.get(id) ?? 'start';
    parts[part] = `${parts[part] ?? ''}${definition}`;
  }
  return Object.fromEntries(Object.entries(parts).map(([part, text]) => [part, gzipSync(text).length]));
}

module.exports = { weigh };
