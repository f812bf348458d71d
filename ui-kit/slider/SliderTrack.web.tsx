import { type CSSProperties, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsFieldLocked } from '../base';
import { clampNumber } from '../fields';
import { colors, transparentColor } from '../theme';
import type { SliderTrackProps } from './SliderTrack';

const THUMB = 20;

/** Slider for browsers. An invisible range input above the track handles the mouse, touch, and keyboard. */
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
  onSlidingStart,
  onSlidingComplete,
}: SliderTrackProps) {
  const isLocked = useIsFieldLocked();
  const [focused, setFocused] = useState(false);
  const isSliding = useRef(false);
  // Set while a finger may still scroll the page instead. The browser moves the thumb to the finger at once,
  // so `value` waits here until the finger moves sideways or is lifted.
  const undecidedTouch = useRef<{ x: number; y: number; value?: number }>(undefined);
  const filledShare = max > min ? (clampNumber(value, min, max) - min) / (max - min) : 0;
  const filledTint = tint && { backgroundColor: tint.filled };

  /** Returns the value that waited, if any. */
  function startSliding() {
    const touchedValue = undecidedTouch.current?.value;
    undecidedTouch.current = undefined;
    isSliding.current = true;
    onSlidingStart?.();
    if (touchedValue !== undefined) onChange(touchedValue);
    return touchedValue;
  }

  function stopSliding(finalValue: number) {
    isSliding.current = false;
    onSlidingComplete?.(finalValue);
  }

  return (
    <View style={[styles.box, inverted && styles.inverted]}>
      <View style={[styles.track, styles.rest, tint && { backgroundColor: tint.rest }]} />
      <View style={[styles.track, styles.filled, filledTint, { width: `${filledShare * 100}%` }]} />
      <View pointerEvents="none" style={styles.rail}>
        <View
          style={[styles.thumb, filledTint, focused && styles.focused, { start: `${filledShare * 100}%` }]}
        />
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
        onPointerDown={({ pointerType, clientX, clientY }) => {
          if (pointerType === 'touch') undecidedTouch.current = { x: clientX, y: clientY };
          else startSliding();
        }}
        onPointerMove={({ clientX, clientY }) => {
          const touch = undecidedTouch.current;
          if (touch && Math.abs(clientX - touch.x) > Math.abs(clientY - touch.y)) startSliding();
        }}
        onPointerCancel={({ currentTarget }) => {
          undecidedTouch.current = undefined;
          if (isSliding.current) stopSliding(Number(currentTarget.value));
        }}
        onChange={(event) => {
          if (isLocked) return;
          const newValue = Number(event.target.value);
          if (undecidedTouch.current) {
            undecidedTouch.current.value = newValue;
            return;
          }
          onChange(newValue);
          // A key press changes the value without a drag, so the new value is final.
          if (!isSliding.current) onSlidingComplete?.(newValue);
        }}
        onPointerUp={({ currentTarget }) => {
          const tappedValue = undecidedTouch.current && startSliding();
          stopSliding(tappedValue ?? Number(currentTarget.value));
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
