import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';

const { transformSync } = require('@babel/core');
const { markImports, resolveMarked } = require('./exactImports');

const compile = (code: string, caller: object) =>
  transformSync(code, {
    configFile: false,
    plugins: [markImports],
    parserOpts: { plugins: ['typescript'] },
    caller: { name: 'metro', ...caller },
  }).code;

test('a release says of each import which name it wants', () => {
  const code = `import { a, b as c } from './folder';\nimport all, { d } from '@/kit';\nimport { e } from 'package';`;
  expect(compile(code, { isDev: false })).toBe(
    `import { a } from "./folder#a";\nimport { b as c } from "./folder#b";\nimport all, { d } from '@/kit';\nimport { e } from 'package';`,
  );
  expect(compile(code, { isDev: true })).toBe(code);
  expect(compile(code, { isDev: false, isNodeModule: true })).toBe(code);
});

describe('the file that declares a name is found', () => {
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
    ['declared there', 'one', 'numbers.ts'],
    ['under another name, which the index gives', 'second', 'index.ts'],
    ['in a file with code of its own, which must run', 'lid', 'box.ts'],
    ['out of a pattern', 'side', 'box.ts'],
    ['nowhere: a type, or a mistake that the compiler tells', 'Kind', 'index.ts'],
  ])('%s', (_, name, file) => {
    const context = {
      resolveRequest: (_context: unknown, request: string) => ({
        type: 'sourceFile',
        filePath: join(folder, request === '@/box' ? 'index.ts' : `${basename(request)}.ts`),
      }),
    };
    const found = resolveMarked(context, `@/box#${name}`, 'web');
    expect(found).toEqual({ type: 'sourceFile', filePath: join(folder, file) });
  });
});
