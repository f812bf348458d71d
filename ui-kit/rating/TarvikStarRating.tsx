import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PlainPressable } from '../base';
import { kitText } from '../handle';
import { colors, getStorybookRtl, isRTL } from '../theme';
import { calculateStars, type StarState } from './calculateStars';
import { StarDrawing } from './StarDrawing';

interface TarvikStarRatingProps {
  /** A percentage. */
  value: number;
  /** Called with the star's index from 0. */
  onPress?: (index: number) => void;
  starSize?: number;
  /** What is rated, for stars that are pressed. */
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

  const draw = (state: StarState) => (
    <>
      {state === 'full' ? null : <StarDrawing size={starSize} color={colors.GRAY_02} />}
      {state === 'empty' ? null : (
        <View style={state === 'half' && [StyleSheet.absoluteFill, isMirrored && styles.mirrored]}>
          <StarDrawing size={starSize} color={color} half={state === 'half'} />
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
          // biome-ignore lint/suspicious/noArrayIndexKey: a star is its position
          <View key={index} testID={`star-${index}`}>
            {draw(state)}
          </View>
        ))}
      </View>
    );
  }
  return (
    <View role="radiogroup" aria-label={accessibilityLabel} style={row}>
      {stars.map((state, index) => (
        <PlainPressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a star is its position
          key={index}
          testID={`star-${index}`}
          role="radio"
          aria-label={`${kitText('star')} ${index + 1}`}
          aria-checked={index + 1 === Math.ceil(count)}
          onPress={() => onPress(index)}
          hitSlop={4}
          style={({ pressed }) => pressed && styles.pressed}
        >
          {draw(state)}
        </PlainPressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  mirrored: { transform: [{ scaleX: -1 }] },
  pressed: { transform: [{ scale: 0.9 }] },
});
