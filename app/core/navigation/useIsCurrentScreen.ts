import { NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { navigationRef } from './navigationRef';

/**
 * Covered screens stay mounted: what acts on a key or a message asks first. Parts that stand
 * beside the stack belong to whatever screen is on top.
 */
export function useIsCurrentScreen() {
  const key = useContext(NavigationRouteContext)?.key;
  return useCallback(() => {
    if (!key || !navigationRef.isReady()) return true;
    return navigationRef.getRootState()?.routes.at(-1)?.key === key;
  }, [key]);
}
