import { type RefObject, useEffect } from 'react';
import { Platform, type TextInput } from 'react-native';

// Time until Android has opened a modal, in milliseconds.
const MODAL_OPENING_TIME = 300;

/**
 * Focuses a text input when it appears. Returns the value for React Native's `autoFocus`, which is used only
 * in browsers: on Android, the keyboard would stay closed if the input is in a modal that is still opening.
 */
export function useAutoFocus(input: RefObject<TextInput | null>, autoFocus?: boolean) {
  const isDelayed = autoFocus && Platform.OS !== 'web';
  useEffect(() => {
    if (!isDelayed) return;
    const timer = setTimeout(() => input.current?.focus(), MODAL_OPENING_TIME);
    return () => clearTimeout(timer);
  }, [input, isDelayed]);
  return autoFocus && !isDelayed;
}
