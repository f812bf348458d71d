import { useEffect } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { AppLayout, useDelayedTrue } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import { LoadingOrError } from '@/app/components/lists';
import { useAppRoute, useIsScreenCovered } from '@/app/core/navigation';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { returnToConversation } from '@/app/state';
import { colors, KeyboardAvoidingArea, ProgressBar, TopAppBar, useToastObstacle } from '@/ui-kit';
import { ChatHeader } from './header/ChatHeader';
import { ChatMenu } from './header/ChatMenu';
import { ChatWarning } from './header/ChatWarning';
import { MessageInput } from './input/MessageInput';
import { UnsentMessages } from './input/UnsentMessages';
import { MessageList } from './MessageList';
import { useSocket } from './messaging/useSocket';
import { useFetchMessages } from './useFetchMessages';

/**
 * Restores this screen's conversation if another one was opened on top of the screen, because Redux holds
 * only one open conversation. Returns true until the conversation is restored.
 */
function useIsRestoringConversation() {
  const { key } = useAppRoute<'ChatScreen'>();
  const dispatch = useAppDispatch();
  const isCovered = useIsScreenCovered();
  const isRestoring = useAppSelector(({ chat }) => key in chat.waiting);
  useEffect(() => {
    if (isRestoring && !isCovered) dispatch(returnToConversation(key));
  }, [isRestoring, isCovered, key, dispatch]);
  return isRestoring;
}

function Conversation() {
  const { sections, loading, request, fetchNextPage, fetchNewest } = useFetchMessages();
  const isSlow = useDelayedTrue(loading);
  const inputBar = useToastObstacle();
  useSocket(fetchNewest);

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
      <KeyboardAvoidingArea style={styles.page}>
        <View style={styles.messages}>
          <ChatWarning />
          {!sections.length && request.isError && (
            <View style={styles.missing}>
              <LoadingOrError request={request} />
            </View>
          )}
          <MessageList sections={sections} onEndReached={fetchNextPage} />
        </View>
        <View ref={inputBar} style={styles.inputBar}>
          <UnsentMessages />
          <MessageInput />
        </View>
      </KeyboardAvoidingArea>
    </AppLayout>
  );
}

/** Shows the conversation that `openChat` opened. */
export const ChatScreen = checkAuth(() => {
  const peerId = useAppSelector((state) => state.chat.user?.user_id);
  return useIsRestoringConversation() ? <AppLayout /> : <Conversation key={peerId} />;
});

// Android and browsers use different style names for gradients.
const gradient = `linear-gradient(${colors.GRAY_02}, ${colors.GRAY_01})`;
const gradientBackground = { experimental_backgroundImage: gradient, backgroundImage: gradient } as ViewStyle;

const styles = StyleSheet.create({
  page: { flex: 1 },
  messages: { ...gradientBackground, flex: 1 },
  // If the space is too small, the list of unsent messages shrinks, so that the message input stays visible.
  inputBar: { flexShrink: 1 },
  // Leave enough space at the top for the chat warning.
  missing: { position: 'absolute', top: '30%', start: 0, end: 0, zIndex: 1 },
  progress: { position: 'absolute', start: 0, end: 0, bottom: 0 },
});
