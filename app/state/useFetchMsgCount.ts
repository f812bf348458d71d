import { useQuery } from '@tanstack/react-query';
import { fetchMsgs } from '@/app/api/users';
import { type RouteName, useCurrentScreen } from '@/app/core/navigation';
import { messenger } from '@/platform/messenger';
import { useUser } from './useUser';

const countedOn = new Set<RouteName>(['MapScreen', 'ListingListScreen', 'ChatListScreen', 'AccountScreen']);

export function useFetchMsgCount() {
  const screen = useCurrentScreen();
  const { user } = useUser();
  const { data: newMessagesCount, refetch } = useQuery({
    queryKey: ['fetchMsgs', screen, user?.user_id],
    queryFn: async () => {
      const [chats, support] = await Promise.all([fetchMsgs(), messenger.getUnreadCount()]);
      return (chats ?? 0) + support;
    },
    enabled: Boolean(user) && countedOn.has(screen),
  });
  return { newMessagesCount, refetchCount: refetch };
}
