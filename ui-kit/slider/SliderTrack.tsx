import Slider from '@react-native-community/slider';
import { colors } from '../theme';

export interface SliderTrackProps {
  label?: string;
  value: number;
  min: number;
  max?: number;
  step: number;
  disabled?: boolean;
  inverted?: boolean;
  onChange: (value: number) => void;
}

export function SliderTrack({
  label,
  value,
  min,
  max,
  step,
  disabled,
  inverted,
  onChange,
}: SliderTrackProps) {
  return (
    <Slider
      accessibilityLabel={label}
      minimumValue={min}
      maximumValue={max}
      step={step}
      value={value}
      onValueChange={onChange}
      disabled={disabled}
      inverted={inverted}
      thumbTintColor={colors.PRIMARY}
      minimumTrackTintColor={colors.PRIMARY_04}
      maximumTrackTintColor={colors.GRAY_02}
      // The native slider keeps room for its thumb on both sides.
      style={{ height: 30, marginHorizontal: -7 }}
    />
  );
}
