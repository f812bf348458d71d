import { useEffect } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { AppLayout, useLasting } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import { NotLoaded } from '@/app/components/lists';
import { useAppRoute, useIsCovered } from '@/app/core/navigation';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { returnToConversation } from '@/app/state';
import { AboveKeyboard, colors, ProgressBar, TopAppBar, useToastObstacle } from '@/ui-kit';
import { ChatHeader } from './header/ChatHeader';
import { ChatMenu } from './header/ChatMenu';
import { ChatWarning } from './header/ChatWarning';
import { MessageInput } from './input/MessageInput';
import { UnsentMedia } from './input/UnsentMedia';
import { useWaitingText } from './input/useWaitingText';
import { useSocket } from './line/useSocket';
import { MessageList } from './MessageList';
import { useFetchMessages } from './useFetchMessages';

/** From a page over this one another conversation may be opened: each page comes back with its own. */
function useIsWaiting() {
  const { key } = useAppRoute<'ChatScreen'>();
  const dispatch = useAppDispatch();
  const isCovered = useIsCovered();
  const isWaiting = useAppSelector(({ chat }) => key in chat.waiting);
  useEffect(() => {
    if (isWaiting && !isCovered) dispatch(returnToConversation(key));
  }, [isWaiting, isCovered, key, dispatch]);
  return isWaiting;
}

function Conversation() {
  const { sections, loading, request, fetchNextPage, fetchNewest } = useFetchMessages();
  const isSlow = useLasting(loading);
  const foot = useToastObstacle();
  useSocket(fetchNewest);
  useWaitingText();

  return (
    <AppLayout
      customHeader={
        <TopAppBar
          center={<ChatHeader />}
          right={<ChatMenu />}
          bottom={isSlow && <ProgressBar indeterminate background="gray" containerStyle={styles.progress} />}
        />
      }
    >
      <AboveKeyboard style={styles.page}>
        <View style={styles.messages}>
          <ChatWarning />
          {!sections.length && request.isError && (
            <View style={styles.missing}>
              <NotLoaded request={request} />
            </View>
          )}
          <MessageList sections={sections} onEndReached={fetchNextPage} />
        </View>
        <View ref={foot}>
          <UnsentMedia />
          <MessageInput />
        </View>
      </AboveKeyboard>
    </AppLayout>
  );
}

/** Shows the conversation that `openChat` has opened. */
export const ChatScreen = checkAuth(() => (useIsWaiting() ? <AppLayout /> : <Conversation />));

// Android and browsers name it differently.
const gradient = `linear-gradient(${colors.GRAY_02}, ${colors.GRAY_01})`;
const ground = { experimental_backgroundImage: gradient, backgroundImage: gradient } as ViewStyle;

const styles = StyleSheet.create({
  page: { flex: 1 },
  messages: { ...ground, flex: 1 },
  // Below the warning, which stays readable.
  missing: { position: 'absolute', top: '30%', start: 0, end: 0, zIndex: 1 },
  progress: { position: 'absolute', start: 0, end: 0, bottom: 0 },
});
