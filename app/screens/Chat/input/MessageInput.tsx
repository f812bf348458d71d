import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/app/core/store';
import { colors, getSize, TarvikShadow } from '@/ui-kit';
import { useShouldHideInput } from '../messaging/conversation';
import { VoiceRecorder } from '../voice/VoiceRecorder';
import { MessageTextInput } from './MessageTextInput';

export function MessageInput() {
  const isRecording = useAppSelector((state) => state.chat.isRecording);
  if (useShouldHideInput()) return null;
  return (
    <TarvikShadow size="xl" containerStyle={styles.bar}>
      {isRecording ? <VoiceRecorder /> : <MessageTextInput />}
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
