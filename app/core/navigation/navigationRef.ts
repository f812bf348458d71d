import { createNavigationContainerRef } from '@react-navigation/native';
import type { ParamsArgument, RouteName, RouteParams } from './types';

/** For code outside screens: the forced sign-out, links, push messages. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

export const currentEntry = () =>
  navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-1) : undefined;

export const currentScreen = () => (currentEntry()?.name as RouteName | undefined) ?? 'SplashScreen';

/**
 * The stack goes back to an entry that it already holds instead of adding a second copy. Without
 * new params that entry keeps the ones it has.
 */
export function returningTo(params: unknown) {
  return { pop: true, merge: params === undefined };
}

export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  if (!navigationRef.isReady()) return;
  const go = navigationRef.navigate as (name: string, params: unknown, options: object) => void;
  go(name, params, returningTo(params));
}

export function resetToMap() {
  if (navigationRef.isReady()) navigationRef.reset({ index: 0, routes: [{ name: 'MapScreen' }] });
}
