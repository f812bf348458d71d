import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppNavigation } from '@/app/core/navigation';

/**
 * Leaves a screen that has nothing more to do. Those that stay in the stack leave one by one, each
 * when it comes to the front again.
 */
export function useLeaving(isOver: boolean) {
  const navigation = useAppNavigation();
  useIsFocused();

  // After every drawing, and by the stack as it is now: the form that finished the screen's work
  // may have opened its target already, which must not be taken away.
  useEffect(() => {
    if (!isOver) return;
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.navigate('MapScreen');
  });
}
