import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useWindowScale } from '@/platform/window';

/**
 * Returns the heights of the status bar and the navigation bar as the app sees them: before `FitToWindow`
 * scales the app. The heights can differ between the displays of a foldable phone.
 */
export function useAppWindowInsets() {
  const scale = useWindowScale();
  const { top, bottom } = use(SafeAreaInsetsContext) ?? { top: 0, bottom: 0 };
  return { top: top / scale, bottom: bottom / scale };
}
