import { PagedList } from '@/app/components/lists';
import { useReviewList } from './useReviewList';

export const UserReviews = ({ userId }: { userId: number }) => (
  <PagedList {...useReviewList(userId)} endThreshold={1} />
);
