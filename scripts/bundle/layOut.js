// Lays out the browser's release so that the start loads little more than it shows. The bundler alone
// would make it half as large again. Three steps, none of which needs the others:
//   exactImports.js  an import brings the file that it names something of, not that file's whole folder;
//   laterFiles.js    what several screens share comes with the first of them that is opened;
//   texts.js         the start holds the texts that it names, the others come with the first screen.
// The bundler knows each module by a number and runs it when it is first asked for. So a module may
// stand in any file, or in several, as long as it is there by then.
const { createHash } = require('node:crypto');
const { dirname } = require('node:path');
const { collect, collectImports } = require('./graph');
const { planFiles } = require('./laterFiles');
const { splitTexts } = require('./texts');
const { weigh } = require('./weigh');

const isReplaced = (name) => /\/__common-[^/]+$/.test(name);

/** The browser's release: its files in place of those that the bundler would write. */
function layOutFiles(built, entry, graph, idOf) {
  const start = built.find(({ originFilename }) => entry.endsWith(originFilename));
  const nameFile = (title, source) => {
    const digest = createHash('sha256').update(source).digest('hex').slice(0, 16);
    return `${dirname(start.filename)}/${title}-${digest}.js`;
  };
  const modules = collect(graph, entry);
  const imports = collectImports(graph);
  // The bundler has written the addresses of its own files beside each import.
  const ownCode = start.source.replace(/,"paths":\{[^}]*\}/g, '');
  const texts = splitTexts(ownCode, modules, imports, graph, idOf);

  const addresses = {};
  const later = [...planFiles(imports, modules, idOf), ...texts.files].map(({ title, paths, source }) => {
    const filename = nameFile(title, source);
    for (const id of paths.map((path) => idOf(path))) {
      addresses[id] = [...(addresses[id] ?? []), `/${filename}`];
    }
    return { filename, originFilename: filename, type: 'js', metadata: { isAsync: true }, source };
  });

  const source = `globalThis.laterFiles=${JSON.stringify(addresses)};\n${texts.code}`;
  const parts = JSON.stringify(weigh(texts.code, modules, idOf));
  const requires = start.metadata.requires.filter((name) => !isReplaced(name));
  return [
    ...built.filter((file) => file !== start && !file.metadata.isAsync && !isReplaced(file.filename)),
    { ...start, filename: nameFile('index', source), metadata: { ...start.metadata, requires }, source },
    ...later,
    { filename: 'start.json', originFilename: 'start.json', type: 'json', metadata: {}, source: parts },
  ];
}

module.exports = { layOutFiles };
