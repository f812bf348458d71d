import type { Review } from '@/app/domain';
import { List } from '@/ui-kit';
import { MissingReviews } from './MissingReviews';
import { ReviewCard } from './ReviewCard';
import { useUserReviews } from './useUserReviews';

const keyOf = ({ review_id }: Review) => String(review_id);
const renderReview = ({ item }: { item: Review }) => <ReviewCard review={item} />;

export function UserReviews({ userId }: { userId: number }) {
  const { reviews, loadMore, request } = useUserReviews(userId);
  return (
    <List
      data={reviews}
      renderItem={renderReview}
      keyExtractor={keyOf}
      onEndReached={loadMore}
      onEndReachedThreshold={1}
      ListEmptyComponent={<MissingReviews request={request} />}
    />
  );
}
