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
import type { Context } from './context';
import { resolvers } from './resolvers';

const folder = join(__dirname, '../contract');

/** Checks whether a type's fields are operations or groups of operations, e.g. `SearchQueries`. */
const containsOperations = (type: GraphQLNamedType): type is GraphQLObjectType =>
  isObjectType(type) && /(Query|Queries|Mutations?)$/.test(type.name);

function parseFlag(value: unknown) {
  if (typeof value === 'boolean' || typeof value === 'number') return value;
  throw new GraphQLError(`${JSON.stringify(value)} is neither a number nor true or false`);
}

function parseTypedNumber(value: unknown) {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  if (typeof number === 'number' && !Number.isNaN(number)) return number;
  throw new GraphQLError(`${JSON.stringify(value)} is not a number`);
}

const scalarParsers = { Flag: parseFlag, ConditionValue: parseFlag, TypedNumber: parseTypedNumber };

function createSchema() {
  const files = readdirSync(folder).filter((name) => name.endsWith('.graphql'));
  const schema = buildSchema(files.map((name) => readFileSync(join(folder, name), 'utf8')).join('\n'));
  for (const [name, parseValue] of Object.entries(scalarParsers)) {
    const scalar = schema.getType(name);
    if (isScalarType(scalar)) scalar.parseValue = parseValue;
  }
  const resolversByName = new Map<string, unknown>();
  for (const topic of resolvers) {
    for (const [type, fields] of Object.entries(topic)) {
      for (const [field, resolve] of Object.entries(fields)) {
        const name = `${type}.${field}`;
        if (resolversByName.has(name)) throw new Error(`Two files in resolvers/ define ${name}`);
        resolversByName.set(name, resolve);
      }
    }
  }
  for (const type of Object.values(schema.getTypeMap())) {
    if (!isObjectType(type)) continue;
    for (const field of Object.values(type.getFields())) {
      const name = `${type.name}.${field.name}`;
      const resolve = resolversByName.get(name);
      resolversByName.delete(name);
      if (containsOperations(getNamedType(field.type))) field.resolve = () => ({});
      else if (typeof resolve === 'function') field.resolve = resolve as typeof field.resolve;
      else if (containsOperations(type)) {
        field.resolve = () => {
          throw new GraphQLError(`${name} has no resolver. Add it to local-server/resolvers/.`);
        };
      }
    }
  }
  const [unknown] = resolversByName.keys();
  if (unknown) throw new Error(`${unknown} has a resolver but isn't in contract/`);
  return schema;
}

export const schema = createSchema();

export interface GraphQLRequest {
  query?: unknown;
  variables?: unknown;
  operationName?: unknown;
}
export interface Operation {
  document: DocumentNode;
  name: string | undefined;
  fields: string[];
}

// Caches parsed documents, because the client sends the same few again and again.
const parsedQueries = new Map<string, DocumentNode | readonly GraphQLError[]>();

function parseQuery(query: string) {
  const cached = parsedQueries.get(query);
  if (cached) return cached;
  let result: DocumentNode | readonly GraphQLError[];
  try {
    const document = parse(query);
    const errors = validate(schema, document);
    result = errors.length ? errors : document;
  } catch (error) {
    result = [error instanceof GraphQLError ? error : new GraphQLError(String(error))];
  }
  if (parsedQueries.size > 500) parsedQueries.clear();
  parsedQueries.set(query, result);
  return result;
}

function listOperations(type: GraphQLNamedType, selected?: SelectionSetNode): string[] {
  if (!containsOperations(type)) return [];
  return (selected?.selections ?? []).flatMap((field) => {
    if (field.kind !== Kind.FIELD) return [];
    const name = field.name.value;
    const { type: fieldType } = type.getFields()[name] ?? {};
    const nested = fieldType ? listOperations(getNamedType(fieldType), field.selectionSet) : [];
    return nested.length ? nested.map((nestedName) => `${name}.${nestedName}`) : [name];
  });
}

function describeOperation(document: DocumentNode): Operation {
  const operation = document.definitions.find(
    (definition): definition is OperationDefinitionNode => definition.kind === Kind.OPERATION_DEFINITION,
  );
  const root = operation && schema.getRootType(operation.operation);
  const fields = root ? listOperations(root, operation.selectionSet) : [];
  return { document, name: operation?.name?.value, fields };
}

/** Parses and validates a GraphQL request. Returns its operation or the errors. */
export function parseOperation({ query }: GraphQLRequest): Operation | { errors: readonly GraphQLError[] } {
  if (typeof query !== 'string') return { errors: [new GraphQLError('The body contains no "query"')] };
  const result = parseQuery(query);
  return 'kind' in result ? describeOperation(result) : { errors: result };
}

export async function executeOperation(
  operation: Operation,
  request: GraphQLRequest,
  context: Context,
): Promise<ExecutionResult> {
  return execute({
    schema,
    document: operation.document,
    variableValues: (request.variables ?? {}) as Record<string, unknown>,
    contextValue: context,
  });
}
