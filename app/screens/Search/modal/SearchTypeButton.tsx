import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { BaseTarvikPressable, colors, getSize, rounded, TarvikText } from '@/ui-kit';

interface SearchTypeButtonProps {
  title: string;
  icon: ReactNode;
  isSelected?: boolean;
  onPress: () => void;
}

export function SearchTypeButton({ title, icon, isSelected = false, onPress }: SearchTypeButtonProps) {
  return (
    <BaseTarvikPressable
      containerStyle={[styles.tile, isSelected && styles.selected]}
      style={styles.content}
      accessibilityRole="tab"
      aria-selected={isSelected}
      accessibilityLabel={title}
      onPress={onPress}
    >
      {icon}
      <TarvikText
        type="body-3"
        fontWeight={isSelected ? 'regular' : 'light'}
        textAlign="center"
        numberOfLines={2}
        adjustsFontSizeToFit={false}
        maxFontSizeMultiplier={1.1}
        customStyle={styles.title}
      >
        {title}
      </TarvikText>
    </BaseTarvikPressable>
  );
}

const { width, height } = getSize(75, 70);

const styles = StyleSheet.create({
  // A minimum height, because titles with two lines need more space on small phones. The other tiles in the
  // row grow too.
  tile: { width, minHeight: height, borderWidth: 2, borderColor: colors.GRAY_02, ...rounded.md },
  selected: { borderColor: colors.PRIMARY },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2, padding: 2 },
  title: { fontSize: 12, lineHeight: 16 },
});
