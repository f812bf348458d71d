import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Whether a screen reader is on. Always false in browsers, because they don't tell. */
export function useIsScreenReaderEnabled() {
  const [isEnabled, setIsEnabled] = useState(false);
  useEffect(() => {
    if (Platform.OS === 'web') return;
    AccessibilityInfo.isScreenReaderEnabled().then((enabled) => {
      if (enabled) setIsEnabled(true);
    });
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsEnabled);
    return () => subscription.remove();
  }, []);
  return isEnabled;
}
