import Pencil from 'lucide-react-native/icons/pencil';
import RotateCw from 'lucide-react-native/icons/rotate-cw';
import X from 'lucide-react-native/icons/x';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appStore } from '@/app/core/store';
import { setText } from '@/app/state';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, hideErrorToast, TarvikText } from '@/ui-kit';
import { useWritableConversation } from '../messaging/conversation';
import { isMediaMessage, type OutgoingMessage, VOICE_NOTE } from '../messaging/outgoingMessage';
import { removeEditedMessage, removeUnsentMessage, useUnsentMessages } from '../messaging/unsentMessages';
import { resendUnsentMessage } from '../messaging/uploadAndSendMessage';

function UnsentRow({ outgoing }: { outgoing: OutgoingMessage }) {
  const { content } = outgoing.record;
  const isMedia = isMediaMessage(outgoing);
  const shownContent = isMedia ? strings(content === VOICE_NOTE ? 'voice_message' : 'image') : content;

  function retry() {
    hideErrorToast();
    resendUnsentMessage(outgoing);
  }
  // Moves a text back into the input, where the user can change or delete it.
  function removeOrEdit() {
    if (isMedia) return removeUnsentMessage(outgoing);
    removeEditedMessage(outgoing);
    const { text } = appStore.getState().chat;
    // The input may already contain the same suggested first message.
    if (text.trim() !== content.trim()) appStore.dispatch(setText([content, text].filter(Boolean).join(' ')));
  }

  return (
    <View style={styles.row}>
      <TarvikText
        type="body-3"
        color={colors.RED}
        numberOfLines={2}
        adjustsFontSizeToFit={false}
        containerStyle={styles.text}
      >
        {`${strings('message_not_sent')}: ${shownContent}`}
      </TarvikText>
      <ClickableIcon
        icon={RotateCw}
        size={26}
        color={colors.PRIMARY}
        onPress={retry}
        accessibilityLabel={strings('retry')}
      />
      <ClickableIcon
        icon={isMedia ? X : Pencil}
        size={26}
        color={colors.GRAY_05}
        onPress={removeOrEdit}
        accessibilityLabel={strings(isMedia ? 'remove' : 'edit')}
      />
    </View>
  );
}

/** Lists the messages that could not be sent, with buttons to retry, edit, or remove them. */
export function UnsentMessages() {
  const messages = useUnsentMessages(useWritableConversation());
  const list = useRef<ScrollView>(null);
  const previousCount = useRef(0);

  // Shows a new row at once. Keeps the scroll position when a row is removed.
  function scrollToNewRow() {
    if (messages.length > previousCount.current) list.current?.scrollToEnd({ animated: false });
    previousCount.current = messages.length;
  }

  return (
    <ScrollView
      ref={list}
      onContentSizeChange={scrollToNewRow}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
    >
      {messages.map((outgoing) => (
        <UnsentRow key={outgoing.id} outgoing={outgoing} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Limits the height, because many rows would push the message input off the screen.
  list: { flexGrow: 0, maxHeight: 150 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: colors.RED_01,
  },
  text: { flex: 1 },
});
