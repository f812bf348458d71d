import { StyleSheet, View } from 'react-native';
import type { getBoostingOptions } from '@/app/api/listing';
import { formatRiyals } from '@/app/domain';
import { BaseTarvikPressable, colors, rounded, TarvikText } from '@/ui-kit';

export type BoostingOption = NonNullable<Awaited<ReturnType<typeof getBoostingOptions>>>[number];

const optionColors = [colors.BLUE, colors.PRIMARY, colors.YELLOW];
const getOptionColor = (position: number) => optionColors[position] ?? colors.PRIMARY;

interface BoostOptionCardProps {
  option: BoostingOption;
  position: number;
  onPress: () => void;
}

export function BoostOptionCard({ option: { text, sub, price }, position, onPress }: BoostOptionCardProps) {
  const [label, value] = (sub ?? '').split(':');
  return (
    <BaseTarvikPressable accessibilityRole="button" onPress={onPress} style={styles.card}>
      <View style={styles.texts}>
        <TarvikText type="body-1" fontWeight="medium">
          {text}
        </TarvikText>
        <TarvikText type="body-3" fontWeight="bold" color={colors.GRAY_05}>
          {`${label} :`}
        </TarvikText>
        <TarvikText type="body-3" color={colors.GRAY_05}>
          {value?.trim()}
        </TarvikText>
      </View>
      <View style={[styles.price, { backgroundColor: getOptionColor(position) }]}>
        <TarvikText type="body-1" fontWeight="bold" color={colors.WHITE} textAlign="center">
          {formatRiyals(price)}
        </TarvikText>
      </View>
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'stretch',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.GRAY_02,
    backgroundColor: colors.WHITE,
    ...rounded.md,
  },
  texts: { flex: 1, gap: 2, padding: 12 },
  price: { width: 110, justifyContent: 'center', padding: 8 },
});
