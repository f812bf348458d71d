import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/app/core/store';
import { colors, getSize, TarvikShadow } from '@/ui-kit';
import { useShouldHideInput } from '../line/talk';
import { VoiceRecorder } from '../voice/VoiceRecorder';
import { MessageTextInput } from './MessageTextInput';

export function MessageInput() {
  const peerId = useAppSelector((state) => state.chat.user?.user_id);
  const isRecording = useAppSelector((state) => state.chat.isRecording);
  if (useShouldHideInput()) return null;
  return (
    <TarvikShadow size="xl" containerStyle={styles.bar}>
      {/* A picture on its way in one conversation holds up no other. */}
      {isRecording ? <VoiceRecorder /> : <MessageTextInput key={peerId} />}
    </TarvikShadow>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: getSize(360, 60).height,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    backgroundColor: colors.WHITE,
  },
});
