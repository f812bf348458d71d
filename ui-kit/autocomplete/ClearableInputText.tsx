import CircleX from 'lucide-react-native/icons/circle-x';
import Search from 'lucide-react-native/icons/search';
import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { ClickableIcon } from '../base';
import { kitText } from '../handle';
import { InternalTextInput, openKeyboard } from '../text-input';
import { colors, step } from '../theme';

interface ClearableInputTextProps {
  value: string;
  onChangeText: (text: string) => void;
  forceRtlStorybook?: boolean;
}

export function ClearableInputText({ value, onChangeText, forceRtlStorybook }: ClearableInputTextProps) {
  const input = useRef<TextInput>(null);
  return (
    <InternalTextInput
      ref={input}
      accessibilityLabel={kitText('search')}
      value={value}
      selectTextOnFocus
      onChangeText={(text) => onChangeText(text)}
      background="gray"
      endIcon={{ icon: Search }}
      afterText={
        <View style={styles.clear}>
          {value.trim() ? (
            <ClickableIcon
              icon={CircleX}
              size={24}
              color={colors.GRAY_03}
              accessibilityLabel={kitText('clear')}
              onPress={() => {
                onChangeText('');
                openKeyboard(input.current);
              }}
            />
          ) : null}
        </View>
      }
      customStyle={styles.box}
      forceRtlStorybook={forceRtlStorybook}
    />
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: step(4), marginHorizontal: step(3) },
  // Reserves space for the clear button, which appears with the first letter. If the text field became
  // narrower at that moment, Android would select the letter, and the next letter would replace it.
  clear: { marginHorizontal: step(1), width: 24 },
});
