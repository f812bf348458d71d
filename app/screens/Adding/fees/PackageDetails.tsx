import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { numberWithCommas } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, rounded, TarvikText } from '@/ui-kit';

export const PackageDetails = ({ features, value }: { features: string[]; value: number }) => (
  <View style={styles.card}>
    <TarvikText type="subtitle-3" isHeading>
      {strings('package_details')}
    </TarvikText>
    {features.map((feature) => (
      <View key={feature} style={styles.feature}>
        <CircleCheck size={16} color={colors.PRIMARY} />
        <TarvikText type="body-2" customStyle={styles.text}>
          {feature}
        </TarvikText>
      </View>
    ))}
    <TarvikText fontWeight="regular">
      {`${strings('price')} : ${numberWithCommas(value)} ${strings('sar')}`}
    </TarvikText>
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...rounded.md,
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.GRAY_02,
    backgroundColor: colors.WHITE,
  },
  feature: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
