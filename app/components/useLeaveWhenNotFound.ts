import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { notFoundToast } from '@/app/core/helpers';
import { type RouteName, useAppNavigation } from '@/app/core/navigation';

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
    if (backTo) (navigation.navigate as (name: string) => void)(backTo);
    else if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace('MapScreen');
  });
  useEffect(() => {
    if (isMissing && isFocused) leave();
  }, [isMissing, isFocused]);
}
