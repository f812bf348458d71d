import CircleX from 'lucide-react-native/icons/circle-x';
import Search from 'lucide-react-native/icons/search';
import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { ClickableIcon } from '../base';
import { kitText } from '../handle';
import { InternalTextInput } from '../text-input';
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
      onChangeText={(text) => onChangeText(text)}
      background="gray"
      endIcon={{ icon: Search }}
      afterText={
        value.trim() ? (
          <View style={styles.clear}>
            <ClickableIcon
              icon={CircleX}
              size={24}
              color={colors.GRAY_03}
              accessibilityLabel={kitText('clear')}
              onPress={() => {
                onChangeText('');
                input.current?.focus();
              }}
            />
          </View>
        ) : null
      }
      customStyle={styles.box}
      forceRtlStorybook={forceRtlStorybook}
    />
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: step(4), marginHorizontal: step(3) },
  clear: { marginHorizontal: step(1) },
});
