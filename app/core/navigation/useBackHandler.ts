import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs `onLeave` when the calling screen is removed from the stack, for any reason. */
export function useBackHandler(onLeave: () => void) {
  const navigation = useNavigation();
  const leave = useEffectEvent(onLeave);
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);
}
