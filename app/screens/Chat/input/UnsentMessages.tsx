import Pencil from 'lucide-react-native/icons/pencil';
import RotateCw from 'lucide-react-native/icons/rotate-cw';
import X from 'lucide-react-native/icons/x';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appStore, useAppSelector } from '@/app/core/store';
import { setText } from '@/app/state';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, hideErrorToast, Spinner, TarvikText } from '@/ui-kit';
import { useWritableConversation } from '../messaging/conversation';
import { isMediaMessage, type OutgoingMessage, VOICE_NOTE } from '../messaging/outgoingMessage';
import {
  findServerCopy,
  removeEditedMessage,
  removeUnsentMessage,
  type UnsentMessage,
  useUnsentMessages,
} from '../messaging/unsentMessages';
import { resendUnsentMessage } from '../messaging/uploadAndSendMessage';

/** Returns true from one second after `sendTime`. Most messages have arrived by then. */
function useIsSlow(sendTime: number) {
  const [isSlow, setIsSlow] = useState(Date.now() - sendTime > 1000);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), sendTime + 1000 - Date.now());
    return () => clearTimeout(timer);
  }, [sendTime]);
  return isSlow;
}

function FailedMessageButtons({ outgoing }: { outgoing: OutgoingMessage }) {
  const { content } = outgoing.record;
  const isMedia = isMediaMessage(outgoing);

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
    <>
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
    </>
  );
}

function UnsentRow({ outgoing, status, sendTime }: UnsentMessage) {
  const isSlow = useIsSlow(sendTime);
  const hasFailed = status === 'failed';
  if (!hasFailed && !isSlow) return null;
  const { content } = outgoing.record;
  const shownContent = isMediaMessage(outgoing)
    ? strings(content === VOICE_NOTE ? 'voice_message' : 'image')
    : content;
  return (
    <View style={[styles.row, hasFailed && styles.failed]}>
      <TarvikText
        type="body-3"
        color={hasFailed ? colors.RED : undefined}
        numberOfLines={2}
        adjustsFontSizeToFit={false}
        containerStyle={styles.text}
      >
        {hasFailed ? `${strings('message_not_sent')}: ${shownContent}` : shownContent}
      </TarvikText>
      {hasFailed ? <FailedMessageButtons outgoing={outgoing} /> : <Spinner color={colors.GRAY_05} />}
    </View>
  );
}

/**
 * Lists the messages that take long to send, and those that could not be sent, with buttons to retry, edit, or
 * remove them.
 */
export function UnsentMessages() {
  const received = useAppSelector(({ chat }) => chat.sections).flatMap(({ data }) => data);
  const imageInInput = useAppSelector(({ chat }) => chat.uploadedImage);
  // The input may still show a picture, and the conversation a message whose confirmation is late.
  const isShownElsewhere = ({ outgoing }: UnsentMessage) =>
    (imageInInput && outgoing.file?.path === imageInInput) || findServerCopy(outgoing, received);
  const messages = useUnsentMessages(useWritableConversation()).filter(
    (message) => message.status === 'failed' || !isShownElsewhere(message),
  );
  const list = useRef<ScrollView>(null);
  const previousHeight = useRef(0);

  // Shows a new row at once. Keeps the scroll position when a row is removed.
  function scrollToNewRow(_: number, height: number) {
    if (height > previousHeight.current) list.current?.scrollToEnd({ animated: false });
    previousHeight.current = height;
  }

  return (
    <ScrollView
      ref={list}
      onContentSizeChange={scrollToNewRow}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
    >
      {messages.map((message) => (
        <UnsentRow key={message.outgoing.id} {...message} />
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
    // The height of a row with buttons, so that nothing moves when the status changes.
    minHeight: 42,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: colors.GRAY_01,
  },
  failed: { backgroundColor: colors.RED_01 },
  // In a browser, a long link would push the buttons off the screen without `minWidth`.
  text: { flex: 1, minWidth: 0 },
});
