type Row = Record<string, unknown>;

/** A list of the server's. One that is missing in an answer without an error has no items. */
export const asList = <Item>(list: readonly Item[] | null | undefined): NonNullable<Item>[] =>
  Array.isArray(list) ? list.filter((item) => item !== null && item !== undefined) : [];

/**
 * Joins the lists of all pages. An item that two pages hold, because the list moved on between the
 * requests, stays at its first place.
 */
export function mergePages<Item = Row>(
  pages: readonly (object | null | undefined)[] | null | undefined,
  listKey: string,
  idKey = 'id',
): Item[] {
  const items = (pages ?? []).flatMap((page) => asList((page as Row | null)?.[listKey] as Item[] | null));
  if (!idKey) return items;
  const seen = new Set<unknown>();
  return items.filter((item) => {
    const id = (item as Row)[idKey];
    if (seen.has(id)) return false;
    seen.add(id);
    return true;
  });
}
