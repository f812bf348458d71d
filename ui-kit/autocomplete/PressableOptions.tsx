import { StyleSheet } from 'react-native';
import { PlainPressable, TarvikText } from '../base';
import { type FieldOption, getOptionLabel } from '../fields';
import { colors, step } from '../theme';

interface PressableOptionsProps {
  option: FieldOption;
  isHighlighted: boolean;
  onPress: () => void;
}

export function PressableOptions({ option, isHighlighted, onPress }: PressableOptionsProps) {
  const label = getOptionLabel(option);
  return (
    <PlainPressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <TarvikText
        type="subtitle-3"
        fontWeight="light"
        color={isHighlighted ? colors.PRIMARY : colors.GRAY_05}
      >
        {label}
      </TarvikText>
    </PlainPressable>
  );
}

const styles = StyleSheet.create({
  row: {
    borderBottomColor: colors.GRAY_02,
    borderBottomWidth: 1,
    minHeight: 46,
    justifyContent: 'center',
    paddingHorizontal: step(5),
  },
  pressed: { backgroundColor: colors.PRIMARY_01 },
});
