import isEqual from 'fast-deep-equal';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Thread } from '@/app/api/chat';
import { useAppSelector } from '@/app/core/store';
import { colors, TarvikShadow } from '@/ui-kit';
import { isVoiceNote } from '../line/outgoing';
import { AudioMessage } from '../voice/AudioMessage';
import { MessageButtons } from './MessageButtons';
import { TextWithHashtagsMessage } from './TextWithHashtagsMessage';

interface MessageProps {
  message: Thread;
}

function Bubble({ message }: MessageProps) {
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  if (!userId) return null;
  const isOwn = message.sender_id === userId;
  return (
    <View style={[styles.row, isOwn && styles.ownRow]}>
      <TarvikShadow size="xs" containerStyle={[styles.bubble, isOwn && styles.ownBubble]}>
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
  ownBubble: { backgroundColor: colors.WHITE },
});
