import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TarvikText } from '../base';
import { colors, getBackgroundColor, getStorybookRtl, radius, step } from '../theme';
import { TarvikStarRating } from './TarvikStarRating';

interface UserRatingCardProps {
  value: number;
  date?: string;
  comment?: string;
  background?: string;
  containerStyle?: StyleProp<ViewStyle>;
  forceRtlStorybook?: boolean;
}

export function UserRatingCard({
  value,
  date,
  comment,
  background,
  containerStyle,
  forceRtlStorybook,
}: UserRatingCardProps) {
  return (
    <View style={[styles.card, getBackgroundColor(background), containerStyle]}>
      <View style={[styles.top, getStorybookRtl(forceRtlStorybook)]}>
        <TarvikStarRating value={value} containerStyle={styles.stars} forceRtlStorybook={forceRtlStorybook} />
        <TarvikText type="body-3" color={colors.GRAY_05}>
          {date}
        </TarvikText>
      </View>
      {comment ? (
        <TarvikText type="body-3" color={colors.GRAY_05}>
          {comment}
        </TarvikText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    borderRadius: radius.sm,
    marginBottom: 10,
    paddingHorizontal: step(3),
    paddingVertical: 14,
  },
  top: { alignItems: 'center', justifyContent: 'space-between' },
  stars: { marginVertical: step(1) },
});
