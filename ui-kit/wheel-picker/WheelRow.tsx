import { memo } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { PlainPressable, TarvikText } from '../base';
import { colors } from '../theme';

export const ROW_HEIGHT = 40;

interface WheelRowProps {
  index: number;
  label: string;
  /** Distance to the selected row in the middle of the wheel, in rows. 0 for the selected row itself. */
  distance: number;
  onPress: (index: number) => void;
}

export const WheelRow = memo(function WheelRow({ index, label, distance, onPress }: WheelRowProps) {
  const isSelected = distance === 0;
  return (
    <PlainPressable
      disabled={isSelected}
      onPress={() => onPress(index)}
      // Keyboards and screen readers use the whole wheel instead of single rows.
      accessible={false}
      tabIndex={-1}
      style={[styles.row, { top: (index + 2) * ROW_HEIGHT }]}
    >
      <TarvikText
        type={isSelected ? 'subtitle-1' : 'subtitle-3'}
        color={isSelected ? colors.PRIMARY : colors.GRAY_05}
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
    // Browsers use this style instead of `snapToOffsets`.
    scrollSnapAlign: 'center',
    start: 0,
  } as ViewStyle,
});
