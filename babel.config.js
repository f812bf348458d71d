const { markImports } = require('./scripts/bundle/exactImports');

// Unused exports are left out of the browser's bundle by a tool that overlooks
// `export const { a, b } = …`: it gets `export { a, b }` instead.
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
    plugins: [nameExports, markImports],
    // Unit tests run modules that know no import().
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
