type Row = Record<string, unknown>;

/**
 * Joins the lists of all pages; one that is missing, or holds something else, adds nothing. An item
 * that two pages hold, because the list moved on between the requests, stays at its first place.
 */
export function mergePages<Item = Row>(
  pages: readonly (object | null | undefined)[] | null | undefined,
  listKey: string,
  idKey = 'id',
): Item[] {
  const items = (pages ?? []).flatMap((page) => {
    const list = (page as Row | null)?.[listKey];
    return Array.isArray(list) ? (list as (Item | null)[]).filter((item) => item !== null) : [];
  });
  if (!idKey) return items;
  const seen = new Set<unknown>();
  return items.filter((item) => {
    const id = (item as Row)[idKey];
    if (seen.has(id)) return false;
    seen.add(id);
    return true;
  });
}
