import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs when the calling screen leaves the stack, whichever way. */
export function useBackHandler(onLeave: () => void) {
  const navigation = useNavigation();
  const leave = useEffectEvent(onLeave);
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);
}
