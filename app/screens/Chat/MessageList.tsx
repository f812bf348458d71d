import { useEffect, useRef } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import type { Thread } from '@/app/api/chat';
import { useAppSelector } from '@/app/core/store';
import { type ChatSection, keyOfMessage } from '@/app/state';
import { ChatSectionHeader } from './bubble/ChatSectionHeader';
import { Message } from './bubble/Message';

const drawMessage = ({ item }: { item: Thread }) => <Message message={item} />;
// The list stands on its head: what follows a day's messages is seen above them.
const drawDay = ({ section }: { section: ChatSection }) => (
  <ChatSectionHeader date={section.data[0]?.send_time} />
);

interface MessageListProps {
  sections: ChatSection[];
  onEndReached: () => void;
}

/** The latest message stands at the bottom, and what is read stays in place when others come. */
export function MessageList({ sections, onEndReached }: MessageListProps) {
  const list = useRef<SectionList<Thread, ChatSection>>(null);
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  const newest = sections[0]?.data[0];
  const ownNewest = newest?.sender_id === userId ? newest?.send_time : undefined;
  // Whoever has written sees it, however far up they were reading.
  useEffect(() => {
    if (ownNewest) list.current?.getScrollResponder()?.scrollTo({ y: 0, animated: true });
  }, [ownNewest]);

  return (
    <SectionList
      ref={list}
      inverted
      sections={sections}
      renderItem={drawMessage}
      renderSectionFooter={drawDay}
      keyExtractor={keyOfMessage}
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
