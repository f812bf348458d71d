import { StyleSheet } from 'react-native';
import { strings } from '@/app/texts';
import { colors, getSize, rounded, TarvikButton, TarvikShadow, TarvikText } from '@/ui-kit';

interface ReserveUnitCardProps {
  isLoading: boolean;
  disabled: boolean;
  onPress: () => void;
}

export const ReserveUnitCard = ({ isLoading, disabled, onPress }: ReserveUnitCardProps) => (
  <TarvikShadow size="sm" containerStyle={styles.card}>
    <TarvikText type="caption-1" color={colors.GRAY_06} containerStyle={styles.caption}>
      {strings('project_booking_caption')}
    </TarvikText>
    <TarvikButton
      title={strings('reserve_project_unit')}
      loading={isLoading}
      disabled={disabled}
      containerStyle={styles.button}
      onPress={onPress}
    />
  </TarvikShadow>
);

const { width, height } = getSize(336, 70);

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    bottom: getSize(360, 80).height,
    alignSelf: 'center',
    width,
    minHeight: height,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: colors.WHITE,
    ...rounded.md,
  },
  caption: { flex: 1, lineHeight: 15 },
  button: { minWidth: getSize(120).width },
});
