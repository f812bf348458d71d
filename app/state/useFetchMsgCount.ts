import { fetchMsgs } from '@/app/api/users';
import { type RouteName, useCurrentScreen } from '@/app/core/navigation';
import { messenger } from '@/platform/messenger';
import { useSignedInQuery } from './useSignedInQuery';

const countedOn = new Set<RouteName>(['MapScreen', 'ListingListScreen', 'ChatListScreen', 'AccountScreen']);

export function useFetchMsgCount() {
  const screen = useCurrentScreen();
  const { data: newMessagesCount, refetch } = useSignedInQuery({
    queryKey: ['fetchMsgs', screen],
    queryFn: async () => {
      const [chats, support] = await Promise.all([fetchMsgs(), messenger.getUnreadCount()]);
      return (chats ?? 0) + support;
    },
    enabled: countedOn.has(screen),
  });
  return { newMessagesCount, refetchCount: refetch };
}
