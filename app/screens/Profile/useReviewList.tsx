import Star from 'lucide-react-native/icons/star';
import { getReviews } from '@/app/api/users';
import { EmptyStateNotice, type PagedListProps, usePagedList } from '@/app/components/lists';
import type { Review } from '@/app/domain';
import { strings } from '@/app/texts';
import { ReviewCard } from './ReviewCard';

const renderReview = (review: Review) => <ReviewCard review={review} />;

export function useReviewList(userId: number): PagedListProps<Review> {
  const list = usePagedList({
    queryKey: ['getReviews', userId],
    notLoaded: 'reviews_not_loaded',
    fetchPage: (offset: number = 0) => getReviews({ user_id: userId, offset }),
    listKey: 'reviews',
    idKey: 'review_id',
    nextCursor: ({ total }, { rows }) => (total > rows ? rows : undefined),
  });
  return {
    list,
    renderRow: renderReview,
    empty: <EmptyStateNotice icon={Star} title={strings('no_reviews')} />,
  };
}
