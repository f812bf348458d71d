import { follow, followed, unFollow } from '@/app/api/users';
import { useOrder } from '@/app/components';
import { logUserAction } from '@/app/core/analytics';
import { useOwnQuery } from '@/app/state';

/** Whether the signed-in user follows another one, and the ways to change it. */
export function useRelation(userId: number) {
  const followedQuery = useOwnQuery({
    queryKey: ['followed', userId],
    queryFn: async () => Boolean(await followed(userId)),
  });

  const followOrder = useOrder(['follow', userId], async () => {
    await follow(userId);
    logUserAction('follow');
    await followedQuery.refetch();
  });
  const unFollowOrder = useOrder(['unFollow', userId], async () => {
    await unFollow(userId);
    await followedQuery.refetch();
  });

  return {
    isFollowed: followedQuery.data ?? false,
    follow: followOrder.order,
    unFollow: unFollowOrder.order,
  };
}
