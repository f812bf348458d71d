import { type CSSProperties, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsLocked } from '../base';
import { clampNumber } from '../fields';
import { colors, transparentColor } from '../theme';
import type { SliderTrackProps } from './SliderTrack';

const THUMB = 20;

/** The browser's own range field takes pointer and keyboard; it lies unseen over the drawing. */
export function SliderTrack({
  label,
  value,
  min,
  max = 100,
  step,
  disabled,
  inverted,
  tint,
  onChange,
  onHold,
  onRelease,
}: SliderTrackProps) {
  const isLocked = useIsLocked();
  const [focused, setFocused] = useState(false);
  const isHeld = useRef(false);
  const share = max > min ? (clampNumber(value, min, max) - min) / (max - min) : 0;
  const filledTint = tint && { backgroundColor: tint.filled };
  return (
    <View style={[styles.box, inverted && styles.inverted]}>
      <View style={[styles.track, styles.rest, tint && { backgroundColor: tint.rest }]} />
      <View style={[styles.track, styles.filled, filledTint, { width: `${share * 100}%` }]} />
      <View pointerEvents="none" style={styles.rail}>
        <View style={[styles.thumb, filledTint, focused && styles.focused, { start: `${share * 100}%` }]} />
      </View>
      <input
        type="range"
        aria-label={label}
        min={min}
        max={max}
        step={step}
        value={value}
        disabled={disabled}
        aria-disabled={isLocked}
        onPointerDown={() => {
          isHeld.current = true;
          onHold?.();
        }}
        onChange={(event) => {
          if (isLocked) return;
          const chosen = Number(event.target.value);
          onChange(chosen);
          // A key moves it at once.
          if (!isHeld.current) onRelease?.(chosen);
        }}
        onPointerUp={(event) => {
          isHeld.current = false;
          onRelease?.(Number(event.currentTarget.value));
        }}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={inputStyle}
      />
    </View>
  );
}

const inputStyle: CSSProperties = {
  cursor: 'pointer',
  height: '100%',
  inset: 0,
  margin: 0,
  opacity: 0,
  position: 'absolute',
  width: '100%',
};

const styles = StyleSheet.create({
  box: { height: 30, justifyContent: 'center' },
  inverted: { transform: [{ scaleX: -1 }] },
  track: { borderRadius: 2, height: 4, position: 'absolute', start: 0 },
  rest: { backgroundColor: colors.GRAY_02, end: 0 },
  filled: { backgroundColor: colors.PRIMARY_04 },
  rail: { height: THUMB, marginEnd: THUMB },
  thumb: {
    backgroundColor: colors.PRIMARY,
    borderRadius: THUMB / 2,
    height: THUMB,
    position: 'absolute',
    width: THUMB,
  },
  focused: { boxShadow: `0 0 0 6px ${transparentColor(colors.PRIMARY, 0.2)}` },
});
