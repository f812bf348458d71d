import { createNavigationContainerRef, StackActions } from '@react-navigation/native';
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

function go(name: string, params: unknown, options: object) {
  if (navigationRef.isReady()) (navigationRef.navigate as typeof go)(name, params, options);
}

export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  go(name, params, returningTo(params));
}

/** For links and messages: whatever lies below stays there, with what was typed on it. */
export function openAbove<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  go(name, params, { merge: params === undefined });
}

/** The nearest page of that name below the current one. */
export const coveredPage = (name: RouteName) =>
  navigationRef.isReady()
    ? navigationRef
        .getRootState()
        ?.routes.slice(0, -1)
        .filter((route) => route.name === name)
        .at(-1)?.key
    : undefined;

/** The way back leads to the current page, also where another one of that name lies below it. */
export function openOver(name: RouteName) {
  if (navigationRef.isReady() && currentScreen() !== name) navigationRef.dispatch(StackActions.push(name));
}

export function resetToMap() {
  if (navigationRef.isReady()) navigationRef.reset({ index: 0, routes: [{ name: 'MapScreen' }] });
}
