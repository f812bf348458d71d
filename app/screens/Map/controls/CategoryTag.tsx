import { StyleSheet } from 'react-native';
import { BaseTarvikPressable, colors, TarvikText } from '@/ui-kit';

interface CategoryTagProps {
  name: string;
  isSelected: boolean;
  onPress: () => void;
}

export function CategoryTag({ name, isSelected, onPress }: CategoryTagProps) {
  return (
    <BaseTarvikPressable
      containerStyle={[styles.tag, isSelected && styles.selected]}
      style={styles.content}
      hitSlop={{ top: 20, bottom: 20 }}
      accessibilityRole="radio"
      aria-checked={isSelected}
      accessibilityLabel={name}
      onPress={onPress}
    >
      <TarvikText
        type="caption-1"
        fontWeight={isSelected ? 'semiBold' : 'regular'}
        color={isSelected ? colors.PRIMARY_07 : colors.GRAY_07}
      >
        {name}
      </TarvikText>
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  tag: {
    minHeight: 32,
    marginHorizontal: 3,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.WHITE,
    backgroundColor: colors.WHITE,
  },
  selected: { borderColor: colors.PRIMARY, backgroundColor: colors.PRIMARY_01 },
  content: { flex: 1, paddingHorizontal: 12, justifyContent: 'center' },
});
