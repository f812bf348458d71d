import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { onBackButton } from '@/platform/back';

/**
 * Handles the hardware back button while the screen is mounted, even if another screen covers it: the handler
 * must check that its screen is the current one. Returning `undefined` counts as handled.
 */
export function useHardwareBackHandler(handler?: () => boolean | undefined) {
  const keyboardShown = useRef(false);

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => {
        keyboardShown.current = true;
      }),
      Keyboard.addListener('keyboardDidHide', () => {
        keyboardShown.current = false;
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  useEffect(() => onBackButton(() => !keyboardShown.current && (handler?.() ?? true)), [handler]);
}
