import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';

const { transformSync } = require('@babel/core');
const { splitImportsByName, resolveSplitImport } = require('./exactImports');

const compile = (code: string, caller: object) =>
  transformSync(code, {
    configFile: false,
    plugins: [splitImportsByName],
    parserOpts: { plugins: ['typescript'] },
    caller: { name: 'metro', ...caller },
  }).code;

test('release builds add the imported name to each import path', () => {
  const code = `import { a, b as c } from './folder';\nimport all, { d } from '@/kit';\nimport { e } from 'package';`;
  expect(compile(code, { isDev: false })).toBe(
    `import { a } from "./folder#a";\nimport { b as c } from "./folder#b";\nimport all, { d } from '@/kit';\nimport { e } from 'package';`,
  );
  expect(compile(code, { isDev: true })).toBe(code);
  expect(compile(code, { isDev: false, isNodeModule: true })).toBe(code);
});

describe('finds the file that declares a name', () => {
  const files = {
    'index.ts': `export * from './box';\nexport { one, two as second } from './numbers';\nexport type { Kind } from './types';`,
    'box.ts': `export { lid } from './lid';\nexport const [side] = [1];`,
    'lid.ts': `const lid = 1;\nexport { lid };`,
    'numbers.ts': `export const { one, two } = { one: 1, two: 2 };`,
    'types.ts': `export interface Kind {}`,
  };
  const folder = mkdtempSync(join(tmpdir(), 'imports-'));
  beforeAll(() => {
    for (const [name, text] of Object.entries(files)) writeFileSync(join(folder, name), text);
  });
  afterAll(() => rmSync(folder, { recursive: true }));

  test.each([
    ['declared in a re-exported file', 'one', 'numbers.ts'],
    ['renamed by the index', 'second', 'index.ts'],
    ['re-exported by a file with its own code', 'lid', 'box.ts'],
    ['declared by destructuring', 'side', 'box.ts'],
    ['a type: falls back to the index', 'Kind', 'index.ts'],
  ])('%s', (_, name, file) => {
    const context = {
      resolveRequest: (_context: unknown, request: string) => ({
        type: 'sourceFile',
        filePath: join(folder, request === '@/box' ? 'index.ts' : `${basename(request)}.ts`),
      }),
    };
    const found = resolveSplitImport(context, `@/box#${name}`, 'web');
    expect(found).toEqual({ type: 'sourceFile', filePath: join(folder, file) });
  });
});
