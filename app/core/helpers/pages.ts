type Row = Record<string, unknown>;

/** A list of the server's, whatever its answer held in its place: a missing one has no items. */
export const asList = <Item>(list: readonly Item[] | null | undefined): NonNullable<Item>[] =>
  Array.isArray(list) ? list.filter((item) => item !== null && item !== undefined) : [];

/** A list that the answer must hold: taken for empty, a missing one would deny what the user has. */
export function needList<Item>(list: readonly Item[] | null | undefined) {
  if (!Array.isArray(list)) throw new Error('The answer lacks its list');
  return asList(list);
}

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
