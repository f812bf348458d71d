import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { focusAroundText, Pressable, TarvikText } from '../base';
import { colors } from '../theme';
import { useToastObstacle } from '../toasts/obstacles';

interface TarvikTextButtonProps {
  title?: string;
  onPress?: () => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function TarvikTextButton({ title, onPress, disabled, containerStyle }: TarvikTextButtonProps) {
  const [pressed, setPressed] = useState(false);
  return (
    <Pressable
      ref={useToastObstacle()}
      {...focusAroundText}
      accessibilityRole="button"
      accessibilityLabel={title}
      hitSlop={10}
      disabled={disabled}
      onPress={onPress}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      style={[styles.link, containerStyle, disabled && styles.disabled]}
    >
      <TarvikText type="button" color={pressed ? colors.PRIMARY : undefined} customStyle={styles.title}>
        {title}
      </TarvikText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  disabled: { opacity: 0.5 },
  title: { textDecorationLine: 'underline' },
});
