import { useEffect, useRef } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import type { Thread } from '@/app/api/chat';
import { useAppSelector } from '@/app/core/store';
import { type ChatSection, getMessageKey } from '@/app/state';
import { ChatSectionHeader } from './bubble/ChatSectionHeader';
import { Message } from './bubble/Message';

const renderMessage = ({ item }: { item: Thread }) => <Message message={item} />;
// The list is inverted, so a section's footer appears above the section's messages.
const renderDate = ({ section }: { section: ChatSection }) => (
  <ChatSectionHeader date={section.data[0]?.send_time} />
);

interface MessageListProps {
  sections: ChatSection[];
  onEndReached: () => void;
}

/**
 * Shows the messages of a conversation, the latest at the bottom. The scroll position doesn't change when
 * other users' messages arrive.
 */
export function MessageList({ sections, onEndReached }: MessageListProps) {
  const list = useRef<SectionList<Thread, ChatSection>>(null);
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  const newest = sections[0]?.data[0];
  const ownNewestTime = newest?.sender_id === userId ? newest?.send_time : undefined;
  // Scroll to the user's own new message, even if the user was reading older messages. Not animated: Android
  // would stop the animation as soon as the message is added.
  useEffect(() => {
    if (ownNewestTime) list.current?.getScrollResponder()?.scrollTo({ y: 0, animated: false });
  }, [ownNewestTime]);

  return (
    <SectionList
      ref={list}
      inverted
      sections={sections}
      renderItem={renderMessage}
      renderSectionFooter={renderDate}
      keyExtractor={getMessageKey}
      stickySectionHeadersEnabled={false}
      onEndReached={onEndReached}
      onEndReachedThreshold={1}
      maintainVisibleContentPosition={{ minIndexForVisible: 1, autoscrollToTopThreshold: 60 }}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingVertical: 12 },
});
