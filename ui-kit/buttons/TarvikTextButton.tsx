import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { focusRingAroundText, Pressable, TarvikText, underline } from '../base';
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
  const color = pressed ? colors.PRIMARY : colors.GRAY_07;
  return (
    <Pressable
      ref={useToastObstacle()}
      {...focusRingAroundText}
      accessibilityRole="button"
      accessibilityLabel={title}
      hitSlop={10}
      disabled={disabled}
      onPress={onPress}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      style={[styles.link, containerStyle, disabled && styles.disabled]}
    >
      <TarvikText type="button" color={color} customStyle={underline(color)}>
        {title}
      </TarvikText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  disabled: { opacity: 0.5 },
});
