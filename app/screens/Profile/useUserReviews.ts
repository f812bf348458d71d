import { useInfiniteQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { getReviews } from '@/app/api/users';
import { mergePages } from '@/app/core/helpers';
import type { Review } from '@/app/domain';

interface Page {
  reviews: Review[];
  total: number;
}
const noReviews: Page = { reviews: [], total: 0 };

const reviewsOf = (pages?: Page[]) => mergePages<Review>(pages, 'reviews', 'review_id');

export function useUserReviews(userId: number) {
  const query = useInfiniteQuery({
    queryKey: ['getReviews', userId],
    initialPageParam: 0,
    queryFn: async ({ pageParam: offset }) => (await getReviews({ user_id: userId, offset })) ?? noReviews,
    getNextPageParam: (last, pages) => {
      const loaded = reviewsOf(pages).length;
      return last.reviews.length && last.total > loaded ? loaded : undefined;
    },
  });
  const { data, isFetching, isError, fetchStatus, hasNextPage } = query;
  const reviews = useMemo(() => reviewsOf(data?.pages), [data]);

  const retry = () => {
    if (isFetching) return;
    if (query.isFetchNextPageError) query.fetchNextPage();
    else query.refetch();
  };
  return {
    reviews,
    loadMore: () => {
      if (!isFetching && hasNextPage) query.fetchNextPage();
    },
    request: { isFetching, isError, isPaused: fetchStatus === 'paused', retry },
  };
}
