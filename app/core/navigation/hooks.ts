import { NavigationRouteContext, useRoute } from '@react-navigation/native';
import { useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { currentScreen, getStackRoutes, navigationRef } from './navigationRef';
import type { RouteName, RouteParams } from './types';
import { markUnsavedInput } from './unsavedInput';

export function useAppRoute<Name extends RouteName>() {
  return useRoute() as { key: string; name: Name; params: RouteParams[Name] };
}

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange);

export function useCurrentScreen(): RouteName {
  return useSyncExternalStore(subscribe, currentScreen, currentScreen);
}

/** Returns whether the navigation stack contains the screen, on top or covered by others. */
export function useIsScreenInStack(screenName: RouteName): boolean {
  const isInStack = () => getStackRoutes().some(({ name }) => name === screenName);
  return useSyncExternalStore(subscribe, isInStack, isInStack);
}

/**
 * Marks the screen as having unsaved input while `value` differs from its first value. Only needed for inputs
 * outside `useForm`, which marks its own inputs.
 */
export function useMarkUnsavedInput(value: unknown) {
  const routeKey = useContext(NavigationRouteContext)?.key;
  const [initialValue] = useState(value);
  useEffect(
    () => (routeKey && value !== initialValue ? markUnsavedInput(routeKey) : undefined),
    [value, initialValue, routeKey],
  );
}
