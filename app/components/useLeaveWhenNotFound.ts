import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { notFoundToast } from '@/app/core/helpers';
import { type RouteName, returningTo, useAppNavigation } from '@/app/core/navigation';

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
    const place = backTo as 'MapScreen' | undefined;
    if (place && returningTo(place, undefined).pop) navigation.navigate(place);
    else if (!place && navigation.canGoBack()) navigation.goBack();
    // Beneath another page this one would lead its user away each time.
    else navigation.replace(place ?? 'MapScreen');
  });
  useEffect(() => {
    if (isMissing && isFocused) leave();
  }, [isMissing, isFocused]);
}
