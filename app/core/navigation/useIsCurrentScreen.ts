import { NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { currentEntry } from './navigationRef';

/**
 * Covered screens stay mounted: what acts on a key or a message asks first. Parts that stand
 * beside the stack belong to whatever screen is on top.
 */
export function useIsCurrentScreen() {
  const key = useContext(NavigationRouteContext)?.key;
  return useCallback(() => {
    const current = currentEntry();
    return !key || !current || current.key === key;
  }, [key]);
}
