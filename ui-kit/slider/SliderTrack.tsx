import Slider from '@react-native-community/slider';
import { useIsLocked } from '../base';
import { colors } from '../theme';

export interface SliderTrackProps {
  label?: string;
  value: number;
  min: number;
  max?: number;
  step: number;
  disabled?: boolean;
  inverted?: boolean;
  /** The part up to the value with its thumb, and the part after it. */
  tint?: { filled: string; rest: string };
  onChange: (value: number) => void;
  /** The user has taken hold of it, and has let go at a value. */
  onHold?: () => void;
  onRelease?: (value: number) => void;
}

export function SliderTrack({
  label,
  value,
  min,
  max,
  step,
  disabled,
  inverted,
  tint,
  onChange,
  onHold,
  onRelease,
}: SliderTrackProps) {
  const isLocked = useIsLocked();
  return (
    <Slider
      accessibilityLabel={label}
      minimumValue={min}
      maximumValue={max}
      step={step}
      value={value}
      onValueChange={onChange}
      disabled={isLocked || disabled}
      inverted={inverted}
      onSlidingStart={onHold}
      onSlidingComplete={onRelease}
      thumbTintColor={tint?.filled ?? colors.PRIMARY}
      minimumTrackTintColor={tint?.filled ?? colors.PRIMARY_04}
      maximumTrackTintColor={tint?.rest ?? colors.GRAY_02}
      // The native slider keeps room for its thumb on both sides.
      style={{ height: 30, marginHorizontal: -7 }}
    />
  );
}
