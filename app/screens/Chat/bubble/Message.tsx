import isEqual from 'fast-deep-equal';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Thread } from '@/app/api/chat';
import { useAppSelector } from '@/app/core/store';
import { colors, TarvikShadow, TarvikText } from '@/ui-kit';
import { isVoiceNote } from '../messaging/outgoingMessage';
import { AudioMessage } from '../voice/AudioMessage';
import { MessageButtons } from './MessageButtons';
import { getAuthorName } from './messageAuthor';
import { TextWithHashtagsMessage } from './TextWithHashtagsMessage';

interface MessageProps {
  message: Thread;
}

function Bubble({ message }: MessageProps) {
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  const author = useAppSelector((state) => getAuthorName(message, state));
  if (!userId) return null;
  const isOwn = message.sender_id === userId;
  return (
    <View accessible style={[styles.row, isOwn && styles.ownRow]}>
      <TarvikShadow size="xs" containerStyle={[styles.bubble, isOwn && styles.ownBubble]}>
        <TarvikText customStyle={styles.author}>{author}</TarvikText>
        {isVoiceNote(message) ? (
          <AudioMessage message={message} />
        ) : (
          <TextWithHashtagsMessage message={message} />
        )}
        {message.buttons && <MessageButtons buttons={message.buttons} />}
      </TarvikShadow>
    </View>
  );
}

/**
 * Shows a chat message. The user's own messages are aligned to the end of the row, all others to the start.
 */
export const Message = memo(Bubble, isEqual);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 12, paddingVertical: 3 },
  ownRow: { justifyContent: 'flex-end' },
  bubble: {
    maxWidth: '65%',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: colors.PRIMARY_02,
  },
  // Only for screen readers. Android reads the whole row at once, so the row must contain the author's name.
  author: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
  ownBubble: { backgroundColor: colors.WHITE },
});
