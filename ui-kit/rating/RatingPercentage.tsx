import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TarvikText } from '../base';
import { clampNumber } from '../fields';
import { colors, getBackgroundColor, getStorybookRtl, step } from '../theme';
import { TarvikStarRating } from './TarvikStarRating';

interface RatingPercentageProps {
  label?: string;
  value: number;
  background?: string;
  containerStyle?: StyleProp<ViewStyle>;
  forceRtlStorybook?: boolean;
}

export function RatingPercentage({
  label,
  value,
  background,
  containerStyle,
  forceRtlStorybook,
}: RatingPercentageProps) {
  const row = getStorybookRtl(forceRtlStorybook);
  return (
    <View style={[styles.row, row, containerStyle]}>
      <TarvikText type="button" fontWeight="light" color={colors.GRAY_05} customStyle={styles.label}>
        {label}
      </TarvikText>
      <View style={[styles.panel, row, getBackgroundColor(background)]}>
        <TarvikStarRating value={value} forceRtlStorybook={forceRtlStorybook} />
        <TarvikText type="button" fontWeight="medium" color={colors.GRAY_05}>
          {`${clampNumber(value, 0, 100)}%`}
        </TarvikText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingVertical: step(1.5) },
  label: { flex: 1 },
  panel: {
    alignItems: 'center',
    borderRadius: 5,
    height: 30,
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    width: 164,
  },
});
