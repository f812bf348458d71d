import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { notFoundToast } from '@/app/core/helpers';
import { canPopToScreen, type RouteName, useAppNavigation } from '@/app/core/navigation';

interface LeaveOptions {
  showMessage?: () => void;
  backTo?: RouteName;
}

/** Shows a message and leaves the screen if the requested content doesn't exist. */
export function useLeaveWhenNotFound(
  isMissing: boolean,
  { showMessage = notFoundToast, backTo }: LeaveOptions = {},
) {
  const navigation = useAppNavigation();
  // Wait while another screen is on top. Going back now would close that screen instead.
  const isFocused = useIsFocused();
  const leave = useEffectEvent(() => {
    showMessage();
    if (!backTo && navigation.canGoBack()) return navigation.goBack();
    // The type cast lets TypeScript accept the calls below without params. It is safe, because every screen
    // that is passed as `backTo` can be opened without params.
    const targetScreen = (backTo ?? 'MapScreen') as 'MapScreen';
    if (canPopToScreen(targetScreen)) navigation.navigate(targetScreen);
    // Replace this screen. If it stayed in the stack, going back to it would lead the user away again.
    else navigation.replace(targetScreen);
  });
  useEffect(() => {
    if (isMissing && isFocused) leave();
  }, [isMissing, isFocused]);
}
