import isEqual from 'fast-deep-equal';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Thread } from '@/app/api/chat';
import { useAppSelector } from '@/app/core/store';
import { colors, TarvikShadow, TarvikText } from '@/ui-kit';
import { isVoiceNote } from '../line/outgoing';
import { AudioMessage } from '../voice/AudioMessage';
import { authorOf } from './author';
import { MessageButtons } from './MessageButtons';
import { TextWithHashtagsMessage } from './TextWithHashtagsMessage';

interface MessageProps {
  message: Thread;
}

function Bubble({ message }: MessageProps) {
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  const author = useAppSelector((state) => authorOf(message, state));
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

/** The user's own stand at the reading end. */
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
  // For the ear alone, which Android gives the whole row at once.
  author: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
  ownBubble: { backgroundColor: colors.WHITE },
});
