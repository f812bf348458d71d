import { useNavigation, useRoute } from '@react-navigation/native';
import { useMemo, useSyncExternalStore } from 'react';
import { currentScreen, navigationRef, returningTo } from './navigationRef';
import type { AppNavigation, RouteName, RouteParams } from './types';

export function useAppNavigation(): AppNavigation {
  const navigation = useNavigation();
  return useMemo(() => {
    const go = navigation.navigate as unknown as (name: string, params: unknown, options: object) => void;
    return {
      ...(navigation as unknown as AppNavigation),
      navigate: (name: string, params?: unknown) => go(name, params, returningTo(params)),
    } as AppNavigation;
  }, [navigation]);
}

export function useAppRoute<Name extends RouteName>() {
  return useRoute() as { key: string; name: Name; params: RouteParams[Name] };
}

const subscribe = (redraw: () => void) => navigationRef.addListener('state', redraw);

export function useCurrentScreen(): RouteName {
  return useSyncExternalStore(subscribe, currentScreen, currentScreen);
}

/** Whether the screen is somewhere in the stack, on top or covered. */
export function useIsOpen(screen: RouteName): boolean {
  const isOpen = () =>
    navigationRef.isReady() &&
    Boolean(navigationRef.getRootState()?.routes.some(({ name }) => name === screen));
  return useSyncExternalStore(subscribe, isOpen, isOpen);
}
