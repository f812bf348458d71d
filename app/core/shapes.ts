/** Takes something from outside and gives what can be relied on of it, or nothing. */
export type Shape<Value> = (outside: unknown) => Value | undefined;

export const aText: Shape<string> = (value) => (typeof value === 'string' ? value : undefined);
export const aNumber: Shape<number> = (value) => (Number.isFinite(value) ? (value as number) : undefined);
export const aFlag: Shape<boolean> = (value) => (typeof value === 'boolean' ? value : undefined);

export const oneOf =
  <Value>(...shapes: Shape<Value>[]): Shape<Value> =>
  (value) =>
    shapes.map((shape) => shape(value)).find((read) => read !== undefined);

export const orNull =
  <Value>(shape: Shape<Value>): Shape<Value | null> =>
  (value) =>
    value === null || value === undefined ? null : shape(value);

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Damaged items are left out; a list of nothing else is none. */
export const listOf =
  <Item>(item: Shape<Item>): Shape<Item[]> =>
  (value) => {
    if (!Array.isArray(value)) return undefined;
    const read = value.map(item).filter((sound) => sound !== undefined);
    return read.length || !value.length ? read : undefined;
  };

/** Damaged entries are left out. */
export const tableOf =
  <Item>(item: Shape<Item>): Shape<Record<string, Item>> =>
  (value) => {
    if (!isRecord(value)) return undefined;
    const entries = Object.entries(value).flatMap(([name, member]) => {
      const read = item(member);
      return read === undefined ? [] : [[name, read] as const];
    });
    return Object.fromEntries(entries);
  };

/** Members that are not named here stay as they are. */
export const recordWith =
  <Value extends object>(members: { [Name in keyof Value]?: Shape<Value[Name]> }): Shape<Value> =>
  (value) => {
    if (!isRecord(value)) return undefined;
    const shapes = Object.entries(members) as [string, Shape<unknown>][];
    const read = shapes.map(([name, shape]) => [name, shape(value[name])] as const);
    if (read.some(([, member]) => member === undefined)) return undefined;
    return { ...value, ...Object.fromEntries(read) } as Value;
  };
