import { useRef } from 'react';
import { StyleSheet, type TextInput, type TextStyle, View } from 'react-native';
import { useAppSelector } from '@/app/core/store';
import { strings } from '@/app/texts';
import { TarvikTextInput } from '@/ui-kit';
import { write } from '../line/field';
import { useTalk } from '../line/talk';
import { AttachmentButton } from './AttachmentButton';
import { SendButton } from './SendButton';
import { useSendText } from './useSendText';

export function MessageTextInput() {
  const talk = useTalk();
  const text = useAppSelector((state) => state.chat.text);
  const sendText = useSendText();
  const field = useRef<TextInput>(null);

  // The browser's field is left with the key that sends. Whoever writes on writes here.
  function submit() {
    sendText();
    setTimeout(() => field.current?.focus(), 10);
  }

  return (
    <View style={styles.row}>
      <TarvikTextInput
        ref={field}
        background="gray"
        placeholder={strings('hint_enter_message')}
        value={text}
        onChangeText={(typed) => write(talk, typed)}
        multiline
        numberOfLines={1}
        // A keyboard's Enter sends, and with Shift it begins a line. A phone's always does that.
        blurOnSubmit
        submitBehavior="newline"
        onSubmitEditing={submit}
        containerStyle={styles.field}
        customTextInputStyle={styles.text}
      />
      <AttachmentButton />
      <SendButton />
    </View>
  );
}

// Grows with its text, in a browser by a property of its own.
const growing = { fieldSizing: 'content' } as TextStyle;

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  field: { flex: 1 },
  text: { ...growing, paddingVertical: 10, maxHeight: 120 },
});
