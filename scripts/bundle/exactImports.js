// Makes imports load only the file that declares the imported name, not everything that a folder's `index.ts`
// exports. Otherwise, the first load would contain files that only other screens use.
const { readFileSync } = require('node:fs');
const { parseSync, types } = require('@babel/core');

const getName = (node) => node.name ?? node.value;

// Splits imports into one per name and adds the name to the path: './folder#name'.
function splitImportsByName(api) {
  const isRelease = api.caller((caller) => caller?.isDev === false && !caller.isNodeModule);
  const isSplittable = (node) =>
    types.isImportDeclaration(node) &&
    node.importKind !== 'type' &&
    /^(\.|@\/)/.test(node.source.value) &&
    node.specifiers.length > 0 &&
    node.specifiers.every((specifier) => types.isImportSpecifier(specifier));
  const split = ({ specifiers, source }) =>
    specifiers.map((specifier) =>
      types.importDeclaration(
        [specifier],
        types.stringLiteral(`${source.value}#${getName(specifier.imported)}`),
      ),
    );
  return {
    visitor: {
      Program({ node, scope }) {
        if (!isRelease) return;
        node.body = node.body.flatMap((statement) =>
          isSplittable(statement) ? split(statement) : statement,
        );
        scope.crawl();
      },
    },
  };
}

const exportsByPath = new Map();

// Returns the names that a file declares, and its re-exports. A renamed re-export counts as declared here,
// because the original file doesn't know the new name.
function readExports(path) {
  if (exportsByPath.has(path)) return exportsByPath.get(path);
  const { program } = parseSync(readFileSync(path, 'utf8'), {
    filename: path,
    configFile: false,
    parserOpts: { plugins: ['typescript', 'jsx'] },
  });
  const statements = program.body.filter(({ exportKind }) => exportKind !== 'type');
  const reexports = statements.filter(({ type, source }) => type.startsWith('Export') && source);
  const declaredNames = statements.flatMap(({ source, declaration, specifiers = [] }) => [
    ...Object.keys(declaration ? types.getOuterBindingIdentifiers(declaration) : {}),
    ...specifiers
      .filter(({ exported, local }) => exported && (!source || getName(exported) !== local?.name))
      .map(({ exported }) => getName(exported)),
  ]);
  const result = { declaredNames, reexports, isIndex: reexports.length === statements.length };
  exportsByPath.set(path, result);
  return result;
}

// Finds the file that declares a name by following re-exports. Never skips a file that also has its own code,
// because that code must run.
function findDeclaration(path, name, resolve) {
  if (!/\.tsx?$/.test(path)) return undefined;
  const { declaredNames, reexports, isIndex } = readExports(path);
  if (declaredNames.includes(name)) return path;
  for (const { source, specifiers } of reexports) {
    if (specifiers && !specifiers.some(({ exported }) => getName(exported) === name)) continue;
    const declaringFile = findDeclaration(resolve(path, source.value), name, resolve);
    if (declaringFile) return isIndex ? declaringFile : path;
  }
  return undefined;
}

function resolveSplitImport(context, splitImport, platform) {
  const [path, name] = splitImport.split('#');
  const resolution = context.resolveRequest(context, path, platform);
  const resolve = (originModulePath, request) =>
    context.resolveRequest({ ...context, originModulePath }, request, platform).filePath;
  return {
    ...resolution,
    filePath: findDeclaration(resolution.filePath, name, resolve) ?? resolution.filePath,
  };
}

module.exports = { splitImportsByName, resolveSplitImport };
