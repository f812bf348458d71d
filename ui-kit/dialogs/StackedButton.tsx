import { StyleSheet } from 'react-native';
import { BaseTarvikPressable, TarvikText } from '../base';
import { colors, Dimensions, step } from '../theme';

interface StackedButtonProps {
  text?: string;
  color: string;
  onPress?: () => void;
  disabled?: boolean;
  fitOnOneLine?: boolean;
  testID?: string;
}

/** Button as wide as the dialog, with a separator line above. */
export function StackedButton({ text, color, onPress, disabled, fitOnOneLine, testID }: StackedButtonProps) {
  return (
    <BaseTarvikPressable
      testID={testID}
      accessibilityLabel={text}
      disabled={disabled}
      onPress={onPress}
      containerStyle={[styles.frame, disabled && styles.disabled]}
      style={styles.button}
    >
      <TarvikText fontWeight="regular" color={color} numberOfLines={fitOnOneLine ? 1 : undefined}>
        {text}
      </TarvikText>
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  frame: {
    borderColor: colors.GRAY_02,
    borderTopWidth: 1,
    minHeight: Dimensions.fieldHeight,
    width: 280,
  },
  button: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', padding: step(2) },
  disabled: { opacity: 0.5 },
});
