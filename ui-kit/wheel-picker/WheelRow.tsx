import { memo } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { PlainPressable, TarvikText } from '../base';
import { colors } from '../theme';

export const ROW_HEIGHT = 40;

interface WheelRowProps {
  index: number;
  label: string;
  /** In rows, from the middle one. */
  distance: number;
  onPress: (index: number) => void;
}

export const WheelRow = memo(function WheelRow({ index, label, distance, onPress }: WheelRowProps) {
  const isChosen = distance === 0;
  return (
    <PlainPressable
      disabled={isChosen}
      onPress={() => onPress(index)}
      // Keyboards and screen readers use the wheel as a whole.
      accessible={false}
      tabIndex={-1}
      style={[styles.row, { top: (index + 2) * ROW_HEIGHT }]}
    >
      <TarvikText
        type={isChosen ? 'subtitle-1' : 'subtitle-3'}
        color={isChosen ? colors.PRIMARY : colors.GRAY_05}
        textAlign="center"
        numberOfLines={1}
        customStyle={{ opacity: Math.max(0.2, 1 - 0.4 * distance) }}
      >
        {label}
      </TarvikText>
    </PlainPressable>
  );
});

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    end: 0,
    height: ROW_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 4,
    position: 'absolute',
    // Browsers snap by this instead of `snapToInterval`.
    scrollSnapAlign: 'center',
    start: 0,
  } as ViewStyle,
});
