import { useEffect, useEffectEvent } from 'react';
import { useAppNavigation } from './hooks';

/** Runs when the calling screen leaves the stack, whichever way. */
export function useBackHandler(onLeave: () => void) {
  const navigation = useAppNavigation();
  const leave = useEffectEvent(onLeave);
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);
}
