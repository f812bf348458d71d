import { useQuery } from '@tanstack/react-query';
import { block, blocked, follow, followed, unBlock, unFollow } from '@/app/api/users';
import { useOrder } from '@/app/components';
import { logUserAction } from '@/app/core/analytics';
import { useUser } from '@/app/state';

/** Whether the signed-in user follows or has blocked another one, and the ways to change it. */
export function useRelation(userId: number) {
  const { user } = useUser();
  const ownId = user?.user_id;
  const followedQuery = useQuery({
    queryKey: ['followed', userId, ownId],
    queryFn: async () => Boolean(await followed(userId)),
  });
  const blockedQuery = useQuery({
    queryKey: ['blocked', userId, ownId],
    queryFn: async () => Boolean(await blocked(userId)),
  });

  const followOrder = useOrder('follow', async () => {
    await follow(userId);
    logUserAction('follow');
    await followedQuery.refetch();
  });
  const unFollowOrder = useOrder('unFollow', async () => {
    await unFollow(userId);
    await followedQuery.refetch();
  });
  const blockOrder = useOrder('block', async (onBlocked: () => void) => {
    await block(userId);
    onBlocked();
    await blockedQuery.refetch();
  });
  const unBlockOrder = useOrder('unBlock', async () => {
    await unBlock(userId);
    await blockedQuery.refetch();
  });

  return {
    isFollowed: followedQuery.data ?? false,
    isBlocked: blockedQuery.data ?? false,
    follow: followOrder.order,
    unFollow: unFollowOrder.order,
    block: blockOrder.order,
    unBlock: unBlockOrder.order,
  };
}
