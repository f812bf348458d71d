import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TarvikFieldTitle } from '../fields';
import { getBackgroundColor, getStorybookRtl, step } from '../theme';
import { TarvikStarRating } from './TarvikStarRating';

const PERCENT_PER_STAR = 20;

interface TarvikRatingInputProps {
  /** Initial number of stars, 1 to 5. */
  value?: number;
  onChange: (stars: number) => void;
  label?: string;
  starSize?: number;
  background?: string;
  containerStyle?: StyleProp<ViewStyle>;
  forceRtlStorybook?: boolean;
}

export function TarvikRatingInput({
  value = 0,
  onChange,
  label,
  starSize = 30,
  background,
  containerStyle,
  forceRtlStorybook,
}: TarvikRatingInputProps) {
  const [percentage, setPercentage] = useState(value * PERCENT_PER_STAR);
  return (
    <View style={[styles.field, containerStyle]}>
      <TarvikFieldTitle title={label} style={styles.label} forceRtlStorybook={forceRtlStorybook} />
      <View style={[styles.panel, getBackgroundColor(background), getStorybookRtl(forceRtlStorybook)]}>
        <TarvikStarRating
          value={percentage}
          starSize={starSize}
          accessibilityLabel={label}
          containerStyle={styles.stars}
          forceRtlStorybook={forceRtlStorybook}
          onPress={(index) => {
            setPercentage((index + 1) * PERCENT_PER_STAR);
            onChange(index + 1);
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { paddingVertical: step(1.5) },
  label: { flex: 1, paddingHorizontal: 10 },
  panel: {
    alignItems: 'center',
    borderRadius: 5,
    justifyContent: 'space-between',
    paddingHorizontal: 10,
  },
  stars: { gap: step(2) },
});
