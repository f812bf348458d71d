import { readdirSync, readFileSync } from 'node:fs';
import { mkdir, writeFile } from 'node:fs/promises';
import { join, relative } from 'node:path';
import { codegen } from '@graphql-codegen/core';
import * as typescript from '@graphql-codegen/typescript';
import * as operations from '@graphql-codegen/typescript-operations';
import * as resolvers from '@graphql-codegen/typescript-resolvers';
import {
  buildSchema,
  type DocumentNode,
  type FragmentDefinitionNode,
  Kind,
  parse,
  specifiedRules,
  validate,
  visit,
} from 'graphql';

// Checks every GraphQL document of the client against what the server understands,
// and writes the types of both sides.

const root = join(__dirname, '..');
const generated = join(root, 'contract/generated');

function findFiles(folder: string, fits: (name: string) => boolean): string[] {
  return readdirSync(join(root, folder), { withFileTypes: true })
    .flatMap((entry) => {
      const path = join(folder, entry.name);
      if (entry.isDirectory()) return findFiles(path, fits);
      return fits(entry.name) ? [path] : [];
    })
    .sort();
}

const schemaText = findFiles('contract', (name) => name.endsWith('.graphql'))
  .map((path) => readFileSync(join(root, path), 'utf8'))
  .join('\n');
const schema = buildSchema(schemaText);

// Fragments of one name differ from document to document, so each operation gets
// its fields written out, and the name of the constant that holds it.
function standAlone(document: DocumentNode, name: string): DocumentNode {
  const fragments = new Map<string, FragmentDefinitionNode>();
  for (const definition of document.definitions) {
    if (definition.kind === Kind.FRAGMENT_DEFINITION) fragments.set(definition.name.value, definition);
  }
  const whole = visit(document, {
    FragmentSpread(spread) {
      const fragment = fragments.get(spread.name.value);
      if (!fragment) return undefined;
      const { typeCondition, selectionSet } = fragment;
      return { kind: Kind.INLINE_FRAGMENT, typeCondition, selectionSet };
    },
  });
  return {
    ...whole,
    definitions: whole.definitions
      .filter((definition) => definition.kind === Kind.OPERATION_DEFINITION)
      .map((operation) => ({ ...operation, name: { kind: Kind.NAME, value: name } })),
  };
}

const typeName = (constant: string) =>
  constant
    .split('_')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join('');

interface Checked {
  place: string;
  constant: string;
  text: string;
  document: DocumentNode;
}

async function readDocuments() {
  const problems: string[] = [];
  const found = new Map<string, Checked>();
  for (const path of findFiles('app', (name) => name === 'documents.ts')) {
    const constants: Record<string, unknown> = await import(join(root, path));
    const source = readFileSync(join(root, path), 'utf8');
    for (const [constant, text] of Object.entries(constants)) {
      const place = `${relative('.', path)}: ${constant}`;
      if (typeof text !== 'string') continue;
      // Pieces for other documents are checked where they are used.
      if (!/^\s*(query|mutation|\{)/.test(text)) continue;
      const type = `as Document<'${constant}'>`;
      if (!new RegExp(`const ${constant} = [^;]* ${type};`).test(source)) {
        problems.push(`${place}\n  must end with ${type}`);
      }
      const name = typeName(constant);
      const other = found.get(name);
      if (other?.text === text) continue;
      if (other) problems.push(`${place}\n  ${other.place} has the same name and another text`);
      try {
        const document = parse(text);
        for (const error of validate(schema, document, specifiedRules)) {
          problems.push(`${place}\n  ${error.message}`);
        }
        found.set(name, { place, constant, text, document: standAlone(document, name) });
      } catch (error) {
        problems.push(`${place}\n  ${error instanceof Error ? error.message : error}`);
      }
    }
  }
  return { problems, documents: [...found.values()] };
}

const config = {
  enumsAsTypes: true,
  skipTypename: true,
  useTypeImports: true,
  scalars: { Flag: 'number | boolean', ConditionValue: 'number | boolean', TypedNumber: 'number | string' },
};

function describe({ constant, document }: Checked) {
  const isQuery = document.definitions.some(
    (definition) => definition.kind === Kind.OPERATION_DEFINITION && definition.operation === 'query',
  );
  const type = `${typeName(constant)}${isQuery ? 'Query' : 'Mutation'}`;
  return `  ${constant}: { answer: ${type}; variables: ${type}Variables };`;
}

// Only the local server promises its lists: to the client each may be missing.
const doubtedSchema = visit(parse(schemaText), {
  FieldDefinition: (field) =>
    field.type.kind === Kind.NON_NULL_TYPE && field.type.type.kind === Kind.LIST_TYPE
      ? { ...field, type: field.type.type }
      : undefined,
});

async function writeTypes(documents: Checked[]) {
  const common = { schema: parse(schemaText), pluginMap: { typescript, operations, resolvers }, config };
  const client = await codegen({
    ...common,
    schema: doubtedSchema,
    // What was asked for is in the answer, be it null.
    config: { ...config, avoidOptionals: { field: true } },
    filename: 'index.ts',
    documents: documents.map(({ place, document }) => ({ location: place, document })),
    plugins: [{ typescript: {} }, { operations: {} }],
  });
  const server = await codegen({
    ...common,
    filename: 'server.ts',
    documents: [],
    plugins: [{ typescript: {} }, { resolvers: { contextType: '@/local-server/context#Context' } }],
  });
  await mkdir(generated, { recursive: true });
  const table = ['', 'export interface Operations {', ...documents.map(describe), '}', ''].join('\n');
  await writeFile(join(generated, 'index.ts'), client + table);
  await writeFile(join(generated, 'server.ts'), server);
}

async function main() {
  const { problems, documents } = await readDocuments();
  // Types come out although a document is wrong: its neighbours need theirs.
  await writeTypes(documents.filter(({ place }) => !problems.some((problem) => problem.startsWith(place))));
  for (const problem of problems) console.error(problem);
  console.log(`${documents.length} documents checked, ${problems.length} problems`);
  process.exitCode = problems.length ? 1 : 0;
}

main();
