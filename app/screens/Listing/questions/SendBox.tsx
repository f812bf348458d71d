import CircleArrowUp from 'lucide-react-native/icons/circle-arrow-up';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUnsavedInput } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, type IconDrawing, Loader, TarvikTextArea } from '@/ui-kit';

const SendIcon: IconDrawing = ({ width, height, color }) => (
  <CircleArrowUp width={width} height={height} color={colors.WHITE} fill={color} strokeWidth={1.75} />
);

interface SendBoxProps {
  placeholder: string;
  /** What is to be changed. */
  former?: string;
  background?: string;
  isSending: boolean;
  /** Gets what is not blank. The text stays in the box until `onTaken` is called. */
  onSend: (text: string, onTaken: () => void) => void;
}

export function SendBox({ placeholder, former = '', background, isSending, onSend }: SendBoxProps) {
  const [text, setText] = useState(former);
  useUnsavedInput(text);

  const send = () => {
    if (!text.trim()) return;
    onSend(text, () => setText(former));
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
