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

// Validates the client's GraphQL documents against the schema, and generates the types of client and server.

const root = join(__dirname, '..');
const generated = join(root, 'contract/generated');

function findFiles(folder: string, matches: (name: string) => boolean): string[] {
  return readdirSync(join(root, folder), { withFileTypes: true })
    .flatMap((entry) => {
      const path = join(folder, entry.name);
      if (entry.isDirectory()) return findFiles(path, matches);
      return matches(entry.name) ? [path] : [];
    })
    .sort();
}

const schemaText = findFiles('contract', (name) => name.endsWith('.graphql'))
  .map((path) => readFileSync(join(root, path), 'utf8'))
  .join('\n');
const schema = buildSchema(schemaText);

// Inlines the fragments of a document, because other documents use the same fragment names for other fields.
// Names the operation after the constant that contains it.
function inlineFragments(document: DocumentNode, name: string): DocumentNode {
  const fragments = new Map<string, FragmentDefinitionNode>();
  for (const definition of document.definitions) {
    if (definition.kind === Kind.FRAGMENT_DEFINITION) fragments.set(definition.name.value, definition);
  }
  const inlined = visit(document, {
    FragmentSpread(spread) {
      const fragment = fragments.get(spread.name.value);
      if (!fragment) return undefined;
      const { typeCondition, selectionSet } = fragment;
      return { kind: Kind.INLINE_FRAGMENT, typeCondition, selectionSet };
    },
  });
  return {
    ...inlined,
    definitions: inlined.definitions
      .filter((definition) => definition.kind === Kind.OPERATION_DEFINITION)
      .map((operation) => ({ ...operation, name: { kind: Kind.NAME, value: name } })),
  };
}

const toTypeName = (constant: string) =>
  constant
    .split('_')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join('');

interface CheckedDocument {
  place: string;
  constant: string;
  text: string;
  document: DocumentNode;
}

async function readDocuments() {
  const problems: string[] = [];
  const checkedDocuments = new Map<string, CheckedDocument>();
  for (const path of findFiles('app', (name) => name === 'documents.ts')) {
    const constants: Record<string, unknown> = await import(join(root, path));
    const source = readFileSync(join(root, path), 'utf8');
    for (const [constant, text] of Object.entries(constants)) {
      const place = `${relative('.', path)}: ${constant}`;
      if (typeof text !== 'string') continue;
      // Skip fragments. They are checked in the documents that use them.
      if (!/^\s*(query|mutation|\{)/.test(text)) continue;
      const type = `as Document<'${constant}'>`;
      if (!new RegExp(`const ${constant} = [^;]* ${type};`).test(source)) {
        problems.push(`${place}\n  must end with ${type}`);
      }
      const name = toTypeName(constant);
      const other = checkedDocuments.get(name);
      if (other?.text === text) continue;
      if (other) problems.push(`${place}\n  ${other.place} has the same name and another text`);
      try {
        const document = parse(text);
        for (const error of validate(schema, document, specifiedRules)) {
          problems.push(`${place}\n  ${error.message}`);
        }
        checkedDocuments.set(name, { place, constant, text, document: inlineFragments(document, name) });
      } catch (error) {
        problems.push(`${place}\n  ${error instanceof Error ? error.message : error}`);
      }
    }
  }
  return { problems, documents: [...checkedDocuments.values()] };
}

const config = {
  enumsAsTypes: true,
  skipTypename: true,
  useTypeImports: true,
  scalars: { Flag: 'number | boolean', ConditionValue: 'number | boolean', TypedNumber: 'number | string' },
};

function describeOperation({ constant, document }: CheckedDocument) {
  const isQuery = document.definitions.some(
    (definition) => definition.kind === Kind.OPERATION_DEFINITION && definition.operation === 'query',
  );
  const type = `${toTypeName(constant)}${isQuery ? 'Query' : 'Mutation'}`;
  return `  ${constant}: { answer: ${type}; variables: ${type}Variables };`;
}

// The schema for the client's types. Lists may be null there, because only the local server always sends
// them.
const clientSchema = visit(parse(schemaText), {
  FieldDefinition: (field) =>
    field.type.kind === Kind.NON_NULL_TYPE && field.type.type.kind === Kind.LIST_TYPE
      ? { ...field, type: field.type.type }
      : undefined,
});

async function writeTypes(documents: CheckedDocument[]) {
  const common = { schema: parse(schemaText), pluginMap: { typescript, operations, resolvers }, config };
  const client = await codegen({
    ...common,
    schema: clientSchema,
    // Requested fields are always in the response, even if they are null.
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
  const table = ['', 'export interface Operations {', ...documents.map(describeOperation), '}', ''].join(
    '\n',
  );
  await writeFile(join(generated, 'index.ts'), client + table);
  await writeFile(join(generated, 'server.ts'), server);
}

async function main() {
  const { problems, documents } = await readDocuments();
  // Generate the types of valid documents even if others have errors.
  await writeTypes(documents.filter(({ place }) => !problems.some((problem) => problem.startsWith(place))));
  for (const problem of problems) console.error(problem);
  console.log(`${documents.length} documents checked, ${problems.length} problems`);
  process.exitCode = problems.length ? 1 : 0;
}

main();
