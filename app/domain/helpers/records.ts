export function cleanObj(record: object) {
  for (const [key, value] of Object.entries(record)) {
    if (value === null || value === undefined) Reflect.deleteProperty(record, key);
  }
}

export function filterObjectsByProperty<Item extends object>(list: readonly Item[], key: keyof Item): Item[];
export function filterObjectsByProperty<Item extends object>(
  list: readonly Item[] | null | undefined,
  key: keyof Item,
): Item[] | undefined;
export function filterObjectsByProperty<Item extends object>(
  list: readonly Item[] | null | undefined,
  key: keyof Item,
) {
  const seen = new Set<unknown>();
  return list?.filter((item) => {
    const isNew = !seen.has(item[key]);
    seen.add(item[key]);
    return isNew;
  });
}

export function findByPropertyIndex<Item extends object>(
  list: readonly (Item | null | undefined)[] | null | undefined,
  key: keyof Item,
  value: unknown,
) {
  const index = value ? (list?.findIndex((item) => item?.[key] === value) ?? -1) : -1;
  return index < 0 ? null : index;
}
