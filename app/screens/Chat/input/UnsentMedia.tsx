import RotateCw from 'lucide-react-native/icons/rotate-cw';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, hideErrorToast, TarvikText } from '@/ui-kit';
import { useWritableConversation } from '../messaging/conversation';
import { type OutgoingMessage, VOICE_NOTE } from '../messaging/outgoingMessage';
import { removeUnsentMediaMessage, useUnsentMedia } from '../messaging/unsentMedia';
import { uploadAndSendMessage } from '../messaging/uploadAndSendMessage';

function UnsentRow({ outgoing }: { outgoing: OutgoingMessage }) {
  function retry() {
    hideErrorToast();
    removeUnsentMediaMessage(outgoing);
    uploadAndSendMessage(outgoing);
  }
  const kind = strings(outgoing.record.content === VOICE_NOTE ? 'voice_message' : 'image');
  return (
    <View style={styles.row}>
      <TarvikText type="body-3" color={colors.RED} containerStyle={styles.text}>
        {`${strings('message_not_sent')}: ${kind}`}
      </TarvikText>
      <ClickableIcon
        icon={RotateCw}
        size={26}
        color={colors.PRIMARY}
        onPress={retry}
        accessibilityLabel={strings('retry')}
      />
      <ClickableIcon
        icon={X}
        size={26}
        color={colors.GRAY_05}
        onPress={() => removeUnsentMediaMessage(outgoing)}
        accessibilityLabel={strings('remove')}
      />
    </View>
  );
}

/** Lists the pictures and voice notes that could not be sent, with buttons to retry or remove them. */
export function UnsentMedia() {
  return useUnsentMedia(useWritableConversation()).map((outgoing) => {
    const { file, record } = outgoing;
    return <UnsentRow key={file?.path ?? record.img ?? record.payload} outgoing={outgoing} />;
  });
}

const styles = StyleSheet.create({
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
