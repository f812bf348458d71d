// Splits the web release into files, so that the first load contains little more than it shows. With the
// bundler's own files, the first load would be 50 % larger. There are three independent steps:
//   exactImports.js  an import loads only the file that declares the imported name, not its whole folder;
//   laterFiles.js    code shared by several screens loads with the first of them that is opened;
//   texts.js         the first load contains only the texts that it uses, the first screen loads the others.
// The bundler identifies modules by number and runs each when it is first required. So a module may be in
// any file, or in several, as long as one of them is loaded by then.
const { createHash } = require('node:crypto');
const { dirname } = require('node:path');
const { collectModules, collectImports } = require('./graph');
const { planLaterFiles } = require('./laterFiles');
const { splitTexts } = require('./texts');

const isCommonFile = (name) => /\/__common-[^/]+$/.test(name);

/** Returns the files of the web release, which replace the bundler's own files. */
function splitRelease(bundlerFiles, entry, graph, getId) {
  const start = bundlerFiles.find(({ originFilename }) => entry.endsWith(originFilename));
  const createFileName = (title, source) => {
    const digest = createHash('sha256').update(source).digest('hex').slice(0, 16);
    return `${dirname(start.filename)}/${title}-${digest}.js`;
  };
  const modules = collectModules(graph, entry);
  const imports = collectImports(graph);
  // Remove the URLs of the bundler's own files from each import.
  const startCode = start.source.replace(/,"paths":\{[^}]*\}/g, '');
  const texts = splitTexts(startCode, modules, imports, graph, getId);

  const urlsById = {};
  const laterFiles = [...planLaterFiles(imports, modules, getId), ...texts.files].map(
    ({ title, paths, source }) => {
      const filename = createFileName(title, source);
      for (const id of paths.map((path) => getId(path))) {
        urlsById[id] = [...(urlsById[id] ?? []), `/${filename}`];
      }
      return { filename, originFilename: filename, type: 'js', metadata: { isAsync: true }, source };
    },
  );

  const source = `globalThis.laterFiles=${JSON.stringify(urlsById)};\n${texts.code}`;
  const requires = start.metadata.requires.filter((name) => !isCommonFile(name));
  return [
    ...bundlerFiles.filter(
      (file) => file !== start && !file.metadata.isAsync && !isCommonFile(file.filename),
    ),
    {
      ...start,
      filename: createFileName('index', source),
      metadata: { ...start.metadata, requires },
      source,
    },
    ...laterFiles,
  ];
}

module.exports = { splitRelease };
