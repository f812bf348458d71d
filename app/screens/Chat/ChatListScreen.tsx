import MessagesSquare from 'lucide-react-native/icons/messages-square';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Msg } from '@/app/api/chat';
import { AppLayout, BottomTabsFiller } from '@/app/components';
import { ChatItem } from '@/app/components/chat';
import { ListNotice, PagedList } from '@/app/components/lists';
import { PaidSupportButton } from '@/app/components/user';
import { useIsCovered } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import { resetChat, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TopAppBar } from '@/ui-kit';
import { useFetchChats } from './useFetchChats';

const drawRow = (message: Msg) => (
  <View key={message.msg_id} style={styles.row}>
    <ChatItem message={message} />
  </View>
);

/** Whoever comes back finds as read what they have read, and the last conversation closed. */
function useReturn(refresh: () => void) {
  const dispatch = useAppDispatch();
  const isCovered = useIsCovered();
  const wasCovered = useRef(false);
  const latest = useRef(refresh);
  latest.current = refresh;
  useEffect(() => {
    if (!isCovered) {
      dispatch(resetChat());
      if (wasCovered.current) latest.current();
    }
    wasCovered.current = isCovered;
  }, [isCovered, dispatch]);
}

export function ChatListScreen() {
  const { user, isSubscribed } = useUser();
  const list = useFetchChats();
  useReturn(list.refresh);

  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={
        <TopAppBar text={strings('chat')} right={user && isSubscribed && <PaidSupportButton />} />
      }
    >
      <PagedList
        list={list}
        renderRow={drawRow}
        canRefresh
        endThreshold={1}
        empty={<ListNotice icon={MessagesSquare} title={strings('no_previous_chat')} />}
      />
      <BottomTabsFiller />
    </AppLayout>
  );
}

const styles = StyleSheet.create({ row: { borderBottomWidth: 1, borderBottomColor: colors.GRAY_02 } });
