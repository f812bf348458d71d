import { NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { currentEntry } from './navigationRef';

/**
 * Returns a function that checks whether the calling screen is on top of the stack. Covered screens stay
 * mounted, so check this before handling a key press or a message. For components outside the stack the
 * result is always true.
 */
export function useGetIsCurrentScreen() {
  const key = useContext(NavigationRouteContext)?.key;
  return useCallback(() => {
    const current = currentEntry();
    return !key || !current || current.key === key;
  }, [key]);
}
