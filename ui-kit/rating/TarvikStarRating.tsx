import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PlainPressable } from '../base';
import { kitText } from '../handle';
import { colors, getStorybookRtl, isRTL } from '../theme';
import { calculateStars, type StarState } from './calculateStars';
import { StarIcon } from './StarIcon';

interface TarvikStarRatingProps {
  /** 0 to 100. */
  value: number;
  /** Called with the index of the pressed star. The first star is 0. */
  onPress?: (index: number) => void;
  starSize?: number;
  /** For screen readers, if the stars can be pressed: what is being rated. */
  accessibilityLabel?: string;
  containerStyle?: StyleProp<ViewStyle>;
  forceRtlStorybook?: boolean;
}

export function TarvikStarRating({
  value,
  onPress,
  starSize = 20,
  accessibilityLabel,
  containerStyle,
  forceRtlStorybook,
}: TarvikStarRatingProps) {
  const [color, stars] = calculateStars(value);
  const isMirrored = !isRTL(forceRtlStorybook);

  const renderStar = (state: StarState) => (
    <>
      {state === 'full' ? null : <StarIcon size={starSize} color={colors.GRAY_02} />}
      {state === 'empty' ? null : (
        <View style={state === 'half' && [StyleSheet.absoluteFill, isMirrored && styles.mirrored]}>
          <StarIcon size={starSize} color={color} half={state === 'half'} />
        </View>
      )}
    </>
  );

  const row = [getStorybookRtl(forceRtlStorybook), containerStyle];
  const count = stars.reduce((sum, star) => sum + { full: 1, half: 0.5, empty: 0 }[star], 0);
  if (!onPress) {
    return (
      <View accessible role="img" aria-label={`${count} / 5`} style={row}>
        {stars.map((state, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a star is identified by its position
          <View key={index} testID={`star-${index}`}>
            {renderStar(state)}
          </View>
        ))}
      </View>
    );
  }
  return (
    <View role="radiogroup" aria-label={accessibilityLabel} style={row}>
      {stars.map((state, index) => (
        <PlainPressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a star is identified by its position
          key={index}
          testID={`star-${index}`}
          role="radio"
          aria-label={`${kitText('star')} ${index + 1}`}
          aria-checked={index + 1 === Math.ceil(count)}
          onPress={() => onPress(index)}
          hitSlop={4}
          style={({ pressed }) => pressed && styles.pressed}
        >
          {renderStar(state)}
        </PlainPressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  mirrored: { transform: [{ scaleX: -1 }] },
  pressed: { transform: [{ scale: 0.9 }] },
});
