import { follow, followed, unFollow } from '@/app/api/users';
import { useSubmit } from '@/app/components';
import { logUserAction } from '@/app/core/analytics';
import { useSignedInQuery } from '@/app/state';

/** Returns whether the signed-in user follows another user, and functions to follow and unfollow. */
export function useFollowUser(userId: number) {
  const followedQuery = useSignedInQuery({
    queryKey: ['followed', userId],
    queryFn: async () => Boolean(await followed(userId)),
  });

  const followMutation = useSubmit(['follow', userId], async () => {
    await follow(userId);
    logUserAction('follow');
    await followedQuery.refetch();
  });
  const unfollowMutation = useSubmit(['unFollow', userId], async () => {
    await unFollow(userId);
    await followedQuery.refetch();
  });

  return {
    isFollowed: followedQuery.data ?? false,
    follow: followMutation.submit,
    unFollow: unfollowMutation.submit,
  };
}
