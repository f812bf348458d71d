import CircleArrowUp from 'lucide-react-native/icons/circle-arrow-up';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMarkUnsavedInput } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, type IconComponent, Loader, TarvikTextArea } from '@/ui-kit';

const SendIcon: IconComponent = ({ width, height, color }) => (
  <CircleArrowUp width={width} height={height} color={colors.WHITE} fill={color} strokeWidth={1.75} />
);

interface CommentInputProps {
  placeholder: string;
  /** Text to edit, for example an existing answer. */
  initialText?: string;
  background?: string;
  isSending: boolean;
  /** Called with text that isn't blank. The text stays in the input until `onSent` is called. */
  onSend: (text: string, onSent: () => void) => void;
}

export function CommentInput({
  placeholder,
  initialText = '',
  background,
  isSending,
  onSend,
}: CommentInputProps) {
  const [text, setText] = useState(initialText);
  useMarkUnsavedInput(text);

  const send = () => {
    if (!text.trim()) return;
    onSend(text, () => setText(initialText));
  };

  if (isSending) return <Loader />;
  return (
    <View>
      <TarvikTextArea
        numberOfLines={4}
        placeholder={placeholder}
        background={background}
        value={text}
        onChangeText={setText}
        customTextInputStyle={styles.text}
      />
      <View style={styles.send}>
        <ClickableIcon
          icon={SendIcon}
          size={32}
          color={text ? colors.PRIMARY : colors.GRAY_02}
          onPress={send}
          accessibilityLabel={strings('send')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { paddingEnd: 32 },
  send: { position: 'absolute', bottom: 20, end: 8 },
});
