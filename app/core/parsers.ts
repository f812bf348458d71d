/**
 * Checks a value from storage or from the server. Returns it with the right type, or `undefined` if the value
 * is invalid.
 */
export type Parser<Value> = (value: unknown) => Value | undefined;

export const parseString: Parser<string> = (value) => (typeof value === 'string' ? value : undefined);
export const parseNumber: Parser<number> = (value) =>
  Number.isFinite(value) ? (value as number) : undefined;
export const parseBoolean: Parser<boolean> = (value) => (typeof value === 'boolean' ? value : undefined);

export const createUnionParser =
  <Value>(...parsers: Parser<Value>[]): Parser<Value> =>
  (value) =>
    parsers.map((parse) => parse(value)).find((parsed) => parsed !== undefined);

export const createNullableParser =
  <Value>(parse: Parser<Value>): Parser<Value | null> =>
  (value) =>
    value === null || value === undefined ? null : parse(value);

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Creates a parser that leaves out invalid list items. Returns `undefined` if all items are invalid. */
export const createListParser =
  <Item>(parseItem: Parser<Item>): Parser<Item[]> =>
  (value) => {
    if (!Array.isArray(value)) return undefined;
    const items = value.map(parseItem).filter((item) => item !== undefined);
    return items.length || !value.length ? items : undefined;
  };

/** Creates a parser for objects with arbitrary keys. Leaves out invalid entries. */
export const createRecordParser =
  <Item>(parseItem: Parser<Item>): Parser<Record<string, Item>> =>
  (value) => {
    if (!isRecord(value)) return undefined;
    const entries = Object.entries(value).flatMap(([name, entryValue]) => {
      const item = parseItem(entryValue);
      return item === undefined ? [] : [[name, item] as const];
    });
    return Object.fromEntries(entries);
  };

/** Creates a parser that requires the given fields to be valid. Other fields are kept without a check. */
export const createObjectParser =
  <Value extends object>(parsers: { [Name in keyof Value]?: Parser<Value[Name]> }): Parser<Value> =>
  (value) => {
    if (!isRecord(value)) return undefined;
    const entries = Object.entries(parsers) as [string, Parser<unknown>][];
    const parsed = entries.map(([name, parse]) => [name, parse(value[name])] as const);
    if (parsed.some(([, parsedValue]) => parsedValue === undefined)) return undefined;
    return { ...value, ...Object.fromEntries(parsed) } as Value;
  };
