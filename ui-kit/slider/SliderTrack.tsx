import Slider from '@react-native-community/slider';
import { useRef } from 'react';
import { useIsFieldLocked } from '../base';
import { colors } from '../theme';

export interface SliderTrackProps {
  label?: string;
  value: number;
  min: number;
  max?: number;
  step: number;
  disabled?: boolean;
  inverted?: boolean;
  /** `filled` colors the thumb and the track before the thumb. `rest` colors the track after the thumb. */
  tint?: { filled: string; rest: string };
  onChange: (value: number) => void;
  /** Called when the user starts to move the thumb. */
  onSlidingStart?: () => void;
  onSlidingComplete?: (value: number) => void;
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
  onSlidingStart,
  onSlidingComplete,
}: SliderTrackProps) {
  const isLocked = useIsFieldLocked();
  const isSliding = useRef(false);
  return (
    <Slider
      accessibilityLabel={label}
      minimumValue={min}
      maximumValue={max}
      step={step}
      value={value}
      onValueChange={(newValue) => {
        onChange(newValue);
        // Screen readers and keyboards change the value without a drag, so the new value is final.
        if (!isSliding.current) onSlidingComplete?.(newValue);
      }}
      disabled={isLocked || disabled}
      inverted={inverted}
      onSlidingStart={() => {
        isSliding.current = true;
        onSlidingStart?.();
      }}
      onSlidingComplete={(newValue) => {
        isSliding.current = false;
        onSlidingComplete?.(newValue);
      }}
      thumbTintColor={tint?.filled ?? colors.PRIMARY}
      minimumTrackTintColor={tint?.filled ?? colors.PRIMARY_04}
      maximumTrackTintColor={tint?.rest ?? colors.GRAY_02}
      // Removes the space that the native slider reserves for its thumb on both sides.
      style={{ height: 30, marginHorizontal: -7 }}
    />
  );
}
