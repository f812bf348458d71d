import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { colors, rounded, TarvikText, transparentColor } from '@/ui-kit';

interface ReachLineProps {
  text: 'radius_view_percentage' | 'district_view_percentage' | 'city_view_percentage';
  /** A fraction of 1. */
  share?: number | null;
}

export function ReachLine({ text, share }: ReachLineProps) {
  if (share === null || share === undefined) return null;
  return (
    <View style={styles.line}>
      <TarvikText type="body-3" color={colors.PRIMARY_07}>
        {/* In binary 0.07 × 100 is a little more than 7. */}
        {strings(text, { percentage: Number((share * 100).toFixed(2)) })}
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
