import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppNavigation } from '@/app/core/navigation';

/**
 * Closes the current screen when `isDone` is true. A screen below other screens closes when the user returns
 * to it.
 */
export function useLeaveScreenWhen(isDone: boolean) {
  const navigation = useAppNavigation();
  useIsFocused();

  // Closes this screen. Tries again after every render, because `goBack` and `navigate` do nothing while
  // another screen is on top. `useIsFocused` causes a render when the user returns.
  useEffect(() => {
    if (!isDone) return;
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.navigate('MapScreen');
  });
}
