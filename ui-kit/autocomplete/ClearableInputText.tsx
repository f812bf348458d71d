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
  // Kept free while there is no text: Android selects all once more when a focused field changes its
  // width, and the second letter would replace the first.
  clear: { marginHorizontal: step(1), width: 24 },
});
