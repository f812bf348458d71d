import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { colors, rounded, TarvikText, transparentColor } from '@/ui-kit';

interface ReachPercentageProps {
  text: 'radius_view_percentage' | 'district_view_percentage' | 'city_view_percentage';
  /** The campaign's estimated visibility in the area, from 0 to 1. */
  fraction?: number | null;
}

export function ReachPercentage({ text, fraction }: ReachPercentageProps) {
  if (fraction === null || fraction === undefined) return null;
  return (
    <View style={styles.line}>
      <TarvikText type="body-3" color={colors.PRIMARY_07}>
        {/* Round: in floating-point arithmetic, 0.07 × 100 is slightly more than 7. */}
        {strings(text, { percentage: Number((fraction * 100).toFixed(2)) })}
      </TarvikText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    alignSelf: 'flex-start',
    paddingVertical: 6,
    paddingHorizontal: 12,
    backgroundColor: transparentColor(colors.PRIMARY_05, 0.1),
    ...rounded.sm,
  },
});
