import { StyleSheet } from 'react-native';
import { BaseTarvikPressable, colors, type IconDrawing, rounded, TarvikText } from '@/ui-kit';

interface PackageTileProps {
  icon?: IconDrawing;
  title: string;
  isChosen: boolean;
  onPress: () => void;
}

export const PackageTile = ({ icon: Icon, title, isChosen, onPress }: PackageTileProps) => (
  <BaseTarvikPressable
    accessibilityRole="radio"
    aria-checked={isChosen}
    accessibilityLabel={title}
    onPress={onPress}
    rippleColor={colors.PRIMARY_01}
    rippleForeground={false}
    containerStyle={[styles.tile, isChosen && styles.chosen]}
    style={styles.content}
  >
    {Icon && <Icon width={32} height={32} color={colors.PRIMARY} />}
    <TarvikText type="body-2" fontWeight="regular" textAlign="center" numberOfLines={2}>
      {title}
    </TarvikText>
  </BaseTarvikPressable>
);

const styles = StyleSheet.create({
  tile: {
    ...rounded.md,
    width: '31%',
    borderWidth: 1,
    borderColor: colors.GRAY_02,
    backgroundColor: colors.WHITE,
  },
  chosen: { borderWidth: 2, borderColor: colors.PRIMARY },
  content: { aspectRatio: 104 / 95, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 4 },
});
