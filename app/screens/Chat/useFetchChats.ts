import { fetchMsgList } from '@/app/api/chat';
import { usePagedList } from '@/app/components/lists';
import { useUser } from '@/app/state';

export const useFetchChats = () =>
  usePagedList({
    queryKey: ['fetchMsgList'],
    notLoaded: 'chats_not_loaded',
    fetchPage: (offset?: string) => fetchMsgList({ offset }),
    listKey: 'list',
    idKey: 'msg_id',
    nextCursor: ({ offset }) => offset ?? '',
    enabled: Boolean(useUser().user),
    refetchOnWindowFocus: true,
  });
