type RecordWithLists = Record<string, unknown>;

/** Returns the list without null items, or an empty list if the response lacks the list. */
export const asList = <Item>(list: readonly Item[] | null | undefined): NonNullable<Item>[] =>
  Array.isArray(list) ? list.filter((item) => item !== null && item !== undefined) : [];

/**
 * Joins the lists of all pages of a paginated query, without duplicates. An item can be on two pages if the
 * list changed between the requests.
 */
export function mergePages<Item = RecordWithLists>(
  pages: readonly (object | null | undefined)[] | null | undefined,
  listKey: string,
  idKey = 'id',
): Item[] {
  const items = (pages ?? []).flatMap((page) =>
    asList((page as RecordWithLists | null)?.[listKey] as Item[] | null),
  );
  if (!idKey) return items;
  const seen = new Set<unknown>();
  return items.filter((item) => {
    const id = (item as RecordWithLists)[idKey];
    if (seen.has(id)) return false;
    seen.add(id);
    return true;
  });
}
