import RotateCw from 'lucide-react-native/icons/rotate-cw';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, hideErrorToast, TarvikText } from '@/ui-kit';
import { deliver } from '../line/deliver';
import { type Outgoing, VOICE_NOTE } from '../line/outgoing';
import { useTalk } from '../line/talk';
import { dropUnsent, useUnsent } from '../line/unsent';

function UnsentRow({ outgoing }: { outgoing: Outgoing }) {
  function retry() {
    hideErrorToast();
    dropUnsent(outgoing);
    deliver(outgoing);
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
        onPress={() => dropUnsent(outgoing)}
        accessibilityLabel={strings('remove')}
      />
    </View>
  );
}

/** Pictures and voice notes that could not be sent, to be tried again. */
export function UnsentMedia() {
  return useUnsent(useTalk()).map((outgoing) => {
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
