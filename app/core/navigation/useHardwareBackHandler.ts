import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { onHardwareBack } from '@/platform/back';

/**
 * The handler stays registered while its screen is mounted, covered or not: it must test for
 * itself that its screen is the current one. Answering nothing counts as handled.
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

  useEffect(() => onHardwareBack(() => !keyboardShown.current && (handler?.() ?? true)), [handler]);
}
