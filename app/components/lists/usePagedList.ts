import { type QueryKey, useInfiniteQuery } from '@tanstack/react-query';
import { useEffect, useMemo, useRef } from 'react';
import { mergePages } from '@/app/core/helpers';
import { useOwnKey } from '@/app/state';
import type { TranslationKey } from '@/app/texts';
import { onConnectionChange } from '@/platform/network';
import type { ListRequest } from './ListRequest';

type RowOf<Page, ListKey extends keyof Page> =
  NonNullable<Page[ListKey]> extends readonly (infer Row)[] ? NonNullable<Row> : never;

interface Options<Page extends object, ListKey extends keyof Page, Cursor> {
  /** All that the answer depends on; the signed-in user is added here. */
  queryKey: QueryKey;
  /** What to say when it failed: "Couldn't load the …". */
  notLoaded: TranslationKey;
  /** The first page is asked for without a cursor. */
  fetchPage: (cursor?: Cursor) => Promise<Page | null | undefined>;
  /** Where a page holds its rows. */
  listKey: ListKey & string;
  /** What tells one row from another; without it nothing is taken for a repetition. */
  idKey?: keyof RowOf<Page, ListKey> & string;
  /**
   * The offset, page number or text that asks for the page after the last one; nothing when that
   * was the end. A page without rows is the end in any case, unless the list is endless.
   */
  nextCursor: (last: Page, held: { rows: number; pages: number }) => Cursor | undefined;
  /** Only a further request tells whether there is more by now. */
  isEndless?: boolean;
  enabled?: boolean;
  gcTime?: number;
  /** Others add to it, also while the app is put aside. */
  refetchOnWindowFocus?: boolean;
}

export interface PagedRows<Row> {
  rows: Row[];
  keyOf(row: Row, index: number): string;
  /** For the end of the list: a page that failed is asked for again. */
  loadMore: () => void;
  /** Loads all pages anew. */
  refresh: () => Promise<unknown>;
  request: ListRequest;
}

/** A list that grows by pages. A page that failed is asked for again, not the whole list. */
export function usePagedList<Page extends object, ListKey extends keyof Page, Cursor>({
  queryKey,
  notLoaded,
  fetchPage,
  listKey,
  idKey,
  nextCursor,
  isEndless,
  enabled,
  gcTime,
  // Given as undefined, it would count as a yes.
  refetchOnWindowFocus = false,
}: Options<Page, ListKey, Cursor>) {
  type Row = RowOf<Page, ListKey>;
  const rowsOf = (pages?: Page[]) => mergePages<Row>(pages, listKey, idKey ?? '');

  const query = useInfiniteQuery({
    queryKey: useOwnKey(queryKey),
    enabled,
    gcTime,
    initialPageParam: undefined as Cursor | undefined,
    queryFn: async ({ pageParam }) => {
      const page = await fetchPage(pageParam as Cursor | undefined);
      // Who has nothing yet may get no page at all.
      return page ?? ({} as Page);
    },
    getNextPageParam: (last: Page, pages, cursor) => {
      if (!isEndless && !rowsOf([last]).length) return undefined;
      const next = nextCursor(last, { rows: rowsOf(pages).length, pages: pages.length });
      // The same question again would be answered the same, for ever.
      return next === cursor ? undefined : next;
    },
    refetchOnReconnect: false,
    refetchOnWindowFocus,
  });
  const { data, isFetching, isError, isPaused, hasNextPage } = query;
  const pages = data?.pages;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the keys never change
  const rows = useMemo(() => rowsOf(pages), [pages]);

  // A second call within one turn joins the first.
  const once = { cancelRefetch: false };
  const retry = () => {
    if (query.isFetchNextPageError) query.fetchNextPage(once);
    else query.refetch(once);
  };

  // A list reports its end once. When that falls into a reload, the page after it is still due.
  const isDue = useRef(false);
  const loadMore = () => {
    if (!rows.length) return;
    if (isFetching) isDue.current = !query.isFetchingNextPage;
    else if (isError) retry();
    else if (hasNextPage) query.fetchNextPage(once);
  };
  const latest = useRef({ loadMore, retry, isError, enabled });
  latest.current = { loadMore, retry, isError, enabled };
  useEffect(() => {
    if (isFetching || !isDue.current) return;
    isDue.current = false;
    if (!latest.current.isError) latest.current.loadMore();
  }, [isFetching]);

  useEffect(
    () =>
      onConnectionChange((isConnected) => {
        const { current } = latest;
        if (isConnected && current.isError && current.enabled !== false) current.retry();
      }),
    [],
  );

  const list: PagedRows<Row> = {
    rows,
    keyOf: (row, index) => `${queryKey[0]}-${idKey ? row[idKey] : index}`,
    loadMore,
    refresh: query.refetch,
    request: { isFetching, isError, isPaused, notLoaded, retry },
  };
  return { ...list, pages };
}
