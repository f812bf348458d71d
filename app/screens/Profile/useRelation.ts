import { follow, followed, unFollow } from '@/app/api/users';
import { useSubmit } from '@/app/components';
import { logUserAction } from '@/app/core/analytics';
import { useOwnQuery } from '@/app/state';

/** Whether the signed-in user follows another one, and the ways to change it. */
export function useRelation(userId: number) {
  const followedQuery = useOwnQuery({
    queryKey: ['followed', userId],
    queryFn: async () => Boolean(await followed(userId)),
  });

  const followOrder = useSubmit(['follow', userId], async () => {
    await follow(userId);
    logUserAction('follow');
    await followedQuery.refetch();
  });
  const unFollowOrder = useSubmit(['unFollow', userId], async () => {
    await unFollow(userId);
    await followedQuery.refetch();
  });

  return {
    isFollowed: followedQuery.data ?? false,
    follow: followOrder.submit,
    unFollow: unFollowOrder.submit,
  };
}
