import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { notFoundToast } from '@/app/core/helpers';
import { canReturnTo, type RouteName, useAppNavigation } from '@/app/core/navigation';

interface Leaving {
  tell?: () => void;
  backTo?: RouteName;
}

/** For a page whose subject does not exist. */
export function useLeaveWhenNotFound(isMissing: boolean, { tell = notFoundToast, backTo }: Leaving = {}) {
  const navigation = useAppNavigation();
  // A covered screen waits: going back now would close the one on top.
  const isFocused = useIsFocused();
  const leave = useEffectEvent(() => {
    tell();
    if (!backTo && navigation.canGoBack()) return navigation.goBack();
    // Any of them opens without params, as the map does.
    const place = (backTo ?? 'MapScreen') as 'MapScreen';
    if (canReturnTo(place)) navigation.navigate(place);
    // Left beneath the new page, this one would lead its user away again on the way back.
    else navigation.replace(place);
  });
  useEffect(() => {
    if (isMissing && isFocused) leave();
  }, [isMissing, isFocused]);
}
