const { splitImportsByName } = require('./scripts/bundle/exactImports');

// Rewrites `export const { a, b } = …` to `export { a, b }`, because the tool that removes unused exports
// from the web bundle doesn't recognize the first form.
function nameExports({ types }) {
  return {
    visitor: {
      ExportNamedDeclaration(path) {
        const { declaration } = path.node;
        if (!types.isVariableDeclaration(declaration)) return;
        if (declaration.declarations.every(({ id }) => types.isIdentifier(id))) return;
        const names = Object.keys(types.getBindingIdentifiers(declaration));
        path.replaceWithMultiple([
          declaration,
          types.exportNamedDeclaration(
            null,
            names.map((name) => types.exportSpecifier(types.identifier(name), types.identifier(name))),
          ),
        ]);
      },
    },
  };
}

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    plugins: [nameExports, splitImportsByName],
    // Unit tests can't run `import()`.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
