import { StyleSheet } from 'react-native';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, rounded, TarvikText, transparentColor } from '@/ui-kit';

interface CoverBadgeProps {
  isCover: boolean;
  onPress: () => void;
}

export function CoverBadge({ isCover, onPress }: CoverBadgeProps) {
  return (
    <BaseTarvikPressable
      accessibilityRole="button"
      disabled={isCover}
      onPress={onPress}
      hitSlop={6}
      containerStyle={[styles.badge, isCover ? styles.cover : styles.other]}
      style={styles.text}
    >
      <TarvikText type="body-3" fontWeight="regular" color={isCover ? colors.WHITE : colors.GRAY_07}>
        {strings(isCover ? 'image_cover' : 'make_image_cover')}
      </TarvikText>
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  badge: { ...rounded.sm, position: 'absolute', top: 8, start: 8, borderWidth: 1 },
  cover: { borderColor: colors.PRIMARY, backgroundColor: colors.PRIMARY_07 },
  other: {
    borderStyle: 'dashed',
    borderColor: colors.GRAY_05,
    backgroundColor: transparentColor(colors.WHITE, 0.9),
  },
  text: { paddingHorizontal: 10, paddingVertical: 6 },
});
