import { useRef } from 'react';
import { StyleSheet, type TextInput, type TextStyle, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { setText } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikTextInput } from '@/ui-kit';
import { AttachmentButton } from './AttachmentButton';
import { SendButton } from './SendButton';
import { useSendInputText } from './useSendInputText';

export function MessageTextInput() {
  const dispatch = useAppDispatch();
  const text = useAppSelector((state) => state.chat.text);
  const sendText = useSendInputText();
  const input = useRef<TextInput>(null);

  // In a browser, pressing Enter removes the focus from the input. Focus the input again after sending, so
  // that the user can continue typing.
  function submit() {
    sendText();
    setTimeout(() => input.current?.focus(), 10);
  }

  return (
    <View style={styles.row}>
      <TarvikTextInput
        ref={input}
        background="gray"
        placeholder={strings('hint_enter_message')}
        value={text}
        onChangeText={(newText) => dispatch(setText(newText))}
        multiline
        numberOfLines={1}
        // In a browser, Enter sends the message and Shift+Enter starts
        // a new line. On a phone, Enter always starts a new line.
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

// Browsers need this style to let a text input grow with its text.
const growing = { fieldSizing: 'content' } as TextStyle;

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  field: { flex: 1 },
  text: { ...growing, paddingVertical: 10, maxHeight: 120 },
});
