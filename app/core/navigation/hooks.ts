import { NavigationRouteContext, useRoute } from '@react-navigation/native';
import { useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { currentScreen, navigationRef, stack } from './navigationRef';
import type { RouteName, RouteParams } from './types';
import { markUnsavedInput } from './unsavedInput';

export function useAppRoute<Name extends RouteName>() {
  return useRoute() as { key: string; name: Name; params: RouteParams[Name] };
}

const subscribe = (redraw: () => void) => navigationRef.addListener('state', redraw);

export function useCurrentScreen(): RouteName {
  return useSyncExternalStore(subscribe, currentScreen, currentScreen);
}

/** Whether the screen is somewhere in the stack, on top or covered. */
export function useIsOpen(screen: RouteName): boolean {
  const isOpen = () => stack().some(({ name }) => name === screen);
  return useSyncExternalStore(subscribe, isOpen, isOpen);
}

/** For what is typed outside a form: it counts for as long as it is not what the page began with. */
export function useUnsavedInput(value: unknown) {
  const pageKey = useContext(NavigationRouteContext)?.key;
  const [first] = useState(value);
  useEffect(
    () => (pageKey && value !== first ? markUnsavedInput(pageKey) : undefined),
    [value, first, pageKey],
  );
}
