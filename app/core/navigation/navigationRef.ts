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

// What links and messages have opened above the page that the user was on.
const openedAbove = new Set<string | undefined>();

/** For links and messages: whatever lies below stays there, with what was typed on it. */
export function openAbove<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  const former = currentEntry()?.key;
  go(name, params, { merge: params === undefined });
  const opened = currentEntry()?.key;
  if (opened !== former) openedAbove.add(opened);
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

/** For another user: nothing of the former one's pages stays. */
export function startAtMap() {
  if (navigationRef.isReady()) navigationRef.reset({ index: 0, routes: [{ name: 'MapScreen' }] });
}

/** Back to the map, or to the page that a link has led away from: something may be typed there. */
export function resetToMap() {
  const routes = (navigationRef.isReady() && navigationRef.getRootState()?.routes) || [];
  const opened = routes.findLastIndex(({ key }) => openedAbove.has(key));
  if (opened < 1) return startAtMap();
  const map = routes.findLastIndex(({ name }) => name === 'MapScreen');
  const target = Math.max(map, opened - 1);
  if (target < routes.length - 1) navigationRef.dispatch(StackActions.pop(routes.length - 1 - target));
}
