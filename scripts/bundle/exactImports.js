// An import brings along what it names, not all that a folder's index.ts offers: else the first
// load would hold whatever any screen takes from a folder that the start takes something from.
const { readFileSync } = require('node:fs');
const { parseSync, types } = require('@babel/core');

const nameOf = (node) => node.name ?? node.value;

// Each name gets an import of its own that says which one it is: './folder#name'.
function markImports(api) {
  const isRelease = api.caller((caller) => caller?.isDev === false && !caller.isNodeModule);
  const isExact = (node) =>
    types.isImportDeclaration(node) &&
    node.importKind !== 'type' &&
    /^(\.|@\/)/.test(node.source.value) &&
    node.specifiers.length > 0 &&
    node.specifiers.every((specifier) => types.isImportSpecifier(specifier));
  const split = ({ specifiers, source }) =>
    specifiers.map((specifier) =>
      types.importDeclaration(
        [specifier],
        types.stringLiteral(`${source.value}#${nameOf(specifier.imported)}`),
      ),
    );
  return {
    visitor: {
      Program({ node, scope }) {
        if (!isRelease) return;
        node.body = node.body.flatMap((statement) => (isExact(statement) ? split(statement) : statement));
        scope.crawl();
      },
    },
  };
}

const files = new Map();

// What a file declares, and what it passes on from others. A name that it passes on under another
// one counts as its own: the import would have to ask the other file for the first.
function readExports(path) {
  if (files.has(path)) return files.get(path);
  const { program } = parseSync(readFileSync(path, 'utf8'), {
    filename: path,
    configFile: false,
    parserOpts: { plugins: ['typescript', 'jsx'] },
  });
  const statements = program.body.filter(({ exportKind }) => exportKind !== 'type');
  const passedOn = statements.filter(({ type, source }) => type.startsWith('Export') && source);
  const own = statements.flatMap(({ source, declaration, specifiers = [] }) => [
    ...Object.keys(declaration ? types.getOuterBindingIdentifiers(declaration) : {}),
    ...specifiers
      .filter(({ exported, local }) => exported && (!source || nameOf(exported) !== local?.name))
      .map(({ exported }) => nameOf(exported)),
  ]);
  const found = { own, passedOn, isIndex: passedOn.length === statements.length };
  files.set(path, found);
  return found;
}

// The file that declares a name, looked for in what an index.ts passes on. A file that does more than
// pass on is not passed over: its own code must run.
function findDeclaration(path, name, resolve) {
  if (!/\.tsx?$/.test(path)) return undefined;
  const { own, passedOn, isIndex } = readExports(path);
  if (own.includes(name)) return path;
  for (const { source, specifiers } of passedOn) {
    if (specifiers && !specifiers.some(({ exported }) => nameOf(exported) === name)) continue;
    const found = findDeclaration(resolve(path, source.value), name, resolve);
    if (found) return isIndex ? found : path;
  }
  return undefined;
}

function resolveMarked(context, marked, platform) {
  const [from, name] = marked.split('#');
  const found = context.resolveRequest(context, from, platform);
  const resolve = (originModulePath, request) =>
    context.resolveRequest({ ...context, originModulePath }, request, platform).filePath;
  return { ...found, filePath: findDeclaration(found.filePath, name, resolve) ?? found.filePath };
}

module.exports = { markImports, resolveMarked };
