import MessagesSquare from 'lucide-react-native/icons/messages-square';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Msg, refetchChats } from '@/app/api/chat';
import { AppLayout, BottomTabsFiller, useOnReturnToScreen } from '@/app/components';
import { ChatItem } from '@/app/components/chat';
import { EmptyStateNotice, PagedList } from '@/app/components/lists';
import { PaidSupportButton } from '@/app/components/user';
import { useIsScreenCovered } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import { resetChat, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { push } from '@/platform/push';
import { colors, TopAppBar } from '@/ui-kit';
import { useFetchChats } from './useFetchChats';

const renderChat = (message: Msg) => (
  <View key={message.msg_id} style={styles.row}>
    <ChatItem message={message} />
  </View>
);

export function ChatListScreen() {
  const dispatch = useAppDispatch();
  const isCovered = useIsScreenCovered();
  const { user, isSubscribed } = useUser();
  const list = useFetchChats();
  // Refetch on return: the user may have read messages, or new ones may have arrived.
  useOnReturnToScreen(refetchChats);
  useEffect(() => push.onMessage(refetchChats), []);
  useEffect(() => {
    if (!isCovered) dispatch(resetChat());
  }, [isCovered, dispatch]);

  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={
        <TopAppBar text={strings('chat')} right={user && isSubscribed && <PaidSupportButton />} />
      }
    >
      <PagedList
        list={list}
        renderRow={renderChat}
        canRefresh
        endThreshold={1}
        empty={<EmptyStateNotice icon={MessagesSquare} title={strings('no_previous_chat')} />}
      />
      <BottomTabsFiller />
    </AppLayout>
  );
}

const styles = StyleSheet.create({ row: { borderBottomWidth: 1, borderBottomColor: colors.GRAY_02 } });
