import { hashKey, type QueryKey, useInfiniteQuery } from '@tanstack/react-query';
import { useEffect, useMemo, useRef } from 'react';
import { mergePages } from '@/app/core/helpers';
import { getExpiredUserId } from '@/app/core/session';
import { useUserQueryKey } from '@/app/state';
import type { TranslationKey } from '@/app/texts';
import { onConnectionChange } from '@/platform/network';
import type { RequestState } from './RequestState';

type RowOf<Page, ListKey extends keyof Page> =
  NonNullable<Page[ListKey]> extends readonly (infer Row)[] ? NonNullable<Row> : never;

interface Options<Page extends object, ListKey extends keyof Page, Cursor> {
  /** Everything that the response depends on, except for the signed-in user, who is added automatically. */
  queryKey: QueryKey;
  /** The error message if loading fails: "Couldn't load the …". */
  notLoaded: TranslationKey;
  /** Called without a cursor for the first page. */
  fetchPage: (cursor?: Cursor) => Promise<Page | null | undefined>;
  /** Name of the field that contains the rows of a page. */
  listKey: ListKey & string;
  /**
   * The field that identifies a row. Rows with the same value are shown only once. Without this option, all
   * rows are shown.
   */
  idKey?: keyof RowOf<Page, ListKey> & string;
  /**
   * Returns the cursor for the next page: an offset, a page number, or a text. Returns undefined after the
   * last page. A page without rows is always the last one, unless `isEndless` is set.
   */
  nextCursor: (lastPage: Page, loaded: { rows: number; pages: number }) => Cursor | undefined;
  /**
   * Set this if new rows can appear at the end of the list at any time. The list then tries to load a next
   * page even after a page without rows.
   */
  isEndless?: boolean;
  enabled?: boolean;
  gcTime?: number;
  /** Set this if other users can add rows while the app is in the background. */
  refetchOnWindowFocus?: boolean;
}

export interface PagedRows<Row> {
  rows: Row[];
  getRowKey(row: Row, index: number): string;
  /** Call this at the end of the list. Loads the next page, or the failed page again. */
  loadMore: () => void;
  /** Loads all pages again. */
  refresh: () => Promise<unknown>;
  request: RequestState;
}

/** Loads a list page by page. If a page fails, only this page is loaded again, not the whole list. */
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
  // The default is needed, because React Query treats undefined as true.
  refetchOnWindowFocus = false,
}: Options<Page, ListKey, Cursor>) {
  type Row = RowOf<Page, ListKey>;
  const mergeRows = (pages?: Page[]) => mergePages<Row>(pages, listKey, idKey ?? '');

  const query = useInfiniteQuery({
    queryKey: useUserQueryKey(queryKey),
    enabled,
    gcTime,
    initialPageParam: undefined as Cursor | undefined,
    queryFn: async ({ pageParam }) => {
      const page = await fetchPage(pageParam as Cursor | undefined);
      // For users without any data, the server may return null instead of a page.
      return page ?? ({} as Page);
    },
    getNextPageParam: (lastPage: Page, pages, cursor) => {
      if (!isEndless && !mergeRows([lastPage]).length) return undefined;
      const next = nextCursor(lastPage, { rows: mergeRows(pages).length, pages: pages.length });
      // Stop if the cursor is the same as before. Otherwise the same page would be loaded forever.
      return next === cursor ? undefined : next;
    },
    refetchOnReconnect: false,
    // After an expired session, the next sign-in loads the page that has failed. A refetch before would fail, too,
    // and the sign-in would load the first pages instead.
    refetchOnWindowFocus: ({ state }) => {
      const hasNextPageFailed = state.status === 'error' && Boolean(state.fetchMeta?.fetchMore);
      return refetchOnWindowFocus && !(hasNextPageFailed && getExpiredUserId());
    },
  });
  const { data, isFetching, isError, isPaused, hasNextPage } = query;
  const pages = data?.pages;
  // biome-ignore lint/correctness/useExhaustiveDependencies: `listKey` and `idKey` never change
  const rows = useMemo(() => mergeRows(pages), [pages]);

  // With this option, a second call waits for the running request instead of starting a new one.
  const joinRunningRequest = { cancelRefetch: false };
  const retry = () => {
    if (query.isFetchNextPageError) query.fetchNextPage(joinRunningRequest);
    else query.refetch(joinRunningRequest);
  };

  // True if the user reached the end of the list during a reload. The list doesn't call `loadMore` a second
  // time, so the next page must be loaded after the reload.
  const isNextPageDue = useRef(false);
  const loadMore = () => {
    if (!rows.length) return;
    if (isFetching) isNextPageDue.current = !query.isFetchingNextPage;
    else if (isError) retry();
    else if (hasNextPage) query.fetchNextPage(joinRunningRequest);
  };
  const latest = useRef({ loadMore, retry, isError, enabled });
  latest.current = { loadMore, retry, isError, enabled };
  useEffect(() => {
    if (isFetching || !isNextPageDue.current) return;
    isNextPageDue.current = false;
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

  // With other filters, even the same rows get new keys. Otherwise, Android would follow a row to its new
  // place.
  const keyPrefix = hashKey(queryKey);
  const list: PagedRows<Row> = {
    rows,
    getRowKey: (row, index) => `${keyPrefix}-${idKey ? row[idKey] : index}`,
    loadMore,
    refresh: query.refetch,
    request: { isFetching, isError, isPaused, notLoaded, retry },
  };
  return { ...list, pages };
}
