import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { setText } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikTextInput } from '@/ui-kit';
import { AttachmentButton } from './AttachmentButton';
import { SendButton } from './SendButton';
import { useSendText } from './useSendText';

export function MessageTextInput() {
  const dispatch = useAppDispatch();
  const text = useAppSelector((state) => state.chat.text);
  const sendText = useSendText();
  return (
    <View style={styles.row}>
      <TarvikTextInput
        background="gray"
        placeholder={strings('hint_enter_message')}
        value={text}
        onChangeText={(typed) => dispatch(setText(typed))}
        onSubmitEditing={sendText}
        submitBehavior="submit"
        returnKeyType="send"
        containerStyle={styles.field}
      />
      <AttachmentButton />
      <SendButton />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  field: { flex: 1 },
});
