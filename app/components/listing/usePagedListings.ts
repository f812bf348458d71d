import { keepPreviousData, type QueryKey, useInfiniteQuery } from '@tanstack/react-query';
import { useEffect, useMemo, useRef } from 'react';
import { mergePages } from '@/app/core/helpers';
import type { ElasticListing } from '@/app/domain';
import { onConnectionChange } from '@/platform/network';
import type { ListRequest } from './ListRequest';

interface Page {
  listings?: ElasticListing[] | null;
}

interface Options<Answer extends Page, Cursor> {
  queryKey: QueryKey;
  fetchPage: (cursor?: Cursor) => Promise<Answer | null | undefined>;
  /** What asks for the page after the last one; nothing when that was the end. */
  nextCursor: (last: Answer, loaded: number) => Cursor | undefined;
  enabled?: boolean;
  gcTime?: number;
}

/** A list that grows by pages. A page that failed is asked again, not the whole list. */
export function usePagedListings<Answer extends Page, Cursor>(options: Options<Answer, Cursor>) {
  const { queryKey, fetchPage, nextCursor, enabled, gcTime } = options;
  const query = useInfiniteQuery({
    queryKey,
    enabled,
    gcTime,
    initialPageParam: undefined as Cursor | undefined,
    queryFn: async ({ pageParam }) => (await fetchPage(pageParam as Cursor | undefined)) ?? null,
    getNextPageParam: (last: Answer | null, pages) =>
      last?.listings?.length ? nextCursor(last, mergePages(pages, 'listings').length) : undefined,
    placeholderData: keepPreviousData,
    refetchOnReconnect: false,
  });
  const { data, isFetching, isError, isPaused, hasNextPage, isPlaceholderData } = query;
  const pages = data?.pages;
  const listings = useMemo(() => mergePages<ElasticListing>(pages, 'listings'), [pages]);

  const retry = () => {
    if (isFetching) return;
    if (query.isFetchNextPageError) query.fetchNextPage();
    else query.refetch();
  };
  const loadMore = () => {
    if (!isFetching && hasNextPage && !isPlaceholderData) query.fetchNextPage();
  };

  const afterReconnect = useRef(() => {});
  afterReconnect.current = () => {
    if (isError && enabled !== false) retry();
  };
  useEffect(() => onConnectionChange((isConnected) => isConnected && afterReconnect.current()), []);

  const request: ListRequest = { isFetching, isError, isPaused, retry };
  return {
    listings,
    pages: isPlaceholderData ? undefined : pages,
    loadMore,
    request,
    isLoading: query.isLoading,
  };
}
