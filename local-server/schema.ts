import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  buildSchema,
  type DocumentNode,
  type ExecutionResult,
  execute,
  GraphQLError,
  type GraphQLNamedType,
  type GraphQLObjectType,
  getNamedType,
  isObjectType,
  isScalarType,
  Kind,
  type OperationDefinitionNode,
  parse,
  type SelectionSetNode,
  validate,
} from 'graphql';
import { answers } from './answers';
import type { Context } from './context';

const folder = join(__dirname, '../contract');

/** The fields of such a type are operations, or groups of them that hold nothing themselves. */
const holdsOperations = (type: GraphQLNamedType): type is GraphQLObjectType =>
  isObjectType(type) && /(Query|Queries|Mutations?)$/.test(type.name);

function readFlag(value: unknown) {
  if (typeof value === 'boolean' || typeof value === 'number') return value;
  throw new GraphQLError(`${JSON.stringify(value)} is neither a number nor true or false`);
}

function readTypedNumber(value: unknown) {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  if (typeof number === 'number' && !Number.isNaN(number)) return number;
  throw new GraphQLError(`${JSON.stringify(value)} is no number`);
}

const readers = { Flag: readFlag, ConditionValue: readFlag, TypedNumber: readTypedNumber };

function createSchema() {
  const files = readdirSync(folder).filter((name) => name.endsWith('.graphql'));
  const schema = buildSchema(files.map((name) => readFileSync(join(folder, name), 'utf8')).join('\n'));
  for (const [name, read] of Object.entries(readers)) {
    const scalar = schema.getType(name);
    if (isScalarType(scalar)) scalar.parseValue = read;
  }
  const resolvers = new Map<string, unknown>();
  for (const subject of answers) {
    for (const [type, fields] of Object.entries(subject)) {
      for (const [field, resolve] of Object.entries(fields)) {
        const name = `${type}.${field}`;
        if (resolvers.has(name)) throw new Error(`Two subjects answer ${name}`);
        resolvers.set(name, resolve);
      }
    }
  }
  for (const type of Object.values(schema.getTypeMap())) {
    if (!isObjectType(type)) continue;
    for (const field of Object.values(type.getFields())) {
      const name = `${type.name}.${field.name}`;
      const resolve = resolvers.get(name);
      resolvers.delete(name);
      if (holdsOperations(getNamedType(field.type))) field.resolve = () => ({});
      else if (typeof resolve === 'function') field.resolve = resolve as typeof field.resolve;
      else if (holdsOperations(type)) {
        field.resolve = () => {
          throw new GraphQLError(`${name} has no answer on this server yet`);
        };
      }
    }
  }
  const [unknown] = resolvers.keys();
  if (unknown) throw new Error(`The contract has no ${unknown}`);
  return schema;
}

export const schema = createSchema();

export interface Asked {
  query?: unknown;
  variables?: unknown;
  operationName?: unknown;
}
export interface Operation {
  document: DocumentNode;
  name: string | undefined;
  fields: string[];
}

// The client posts the same few documents all day.
const known = new Map<string, DocumentNode | readonly GraphQLError[]>();

function read(query: string) {
  const found = known.get(query);
  if (found) return found;
  let result: DocumentNode | readonly GraphQLError[];
  try {
    const document = parse(query);
    const errors = validate(schema, document);
    result = errors.length ? errors : document;
  } catch (error) {
    result = [error instanceof GraphQLError ? error : new GraphQLError(String(error))];
  }
  if (known.size > 500) known.clear();
  known.set(query, result);
  return result;
}

function operationsIn(type: GraphQLNamedType, selected?: SelectionSetNode): string[] {
  if (!holdsOperations(type)) return [];
  return (selected?.selections ?? []).flatMap((field) => {
    if (field.kind !== Kind.FIELD) return [];
    const name = field.name.value;
    const { type: inner } = type.getFields()[name] ?? {};
    const deeper = inner ? operationsIn(getNamedType(inner), field.selectionSet) : [];
    return deeper.length ? deeper.map((one) => `${name}.${one}`) : [name];
  });
}

function describe(document: DocumentNode): Operation {
  const operation = document.definitions.find(
    (definition): definition is OperationDefinitionNode => definition.kind === Kind.OPERATION_DEFINITION,
  );
  const root = operation && schema.getRootType(operation.operation);
  const fields = root ? operationsIn(root, operation.selectionSet) : [];
  return { document, name: operation?.name?.value, fields };
}

/** What a document asks for, or why it cannot be answered. */
export function readOperation({ query }: Asked): Operation | { errors: readonly GraphQLError[] } {
  if (typeof query !== 'string') return { errors: [new GraphQLError('The body holds no "query"')] };
  const result = read(query);
  return 'kind' in result ? describe(result) : { errors: result };
}

export async function answer(operation: Operation, asked: Asked, context: Context): Promise<ExecutionResult> {
  return execute({
    schema,
    document: operation.document,
    variableValues: (asked.variables ?? {}) as Record<string, unknown>,
    contextValue: context,
  });
}
