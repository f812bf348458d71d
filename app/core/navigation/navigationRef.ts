import { createNavigationContainerRef, StackActions } from '@react-navigation/native';
import type { ParamsArgument, RouteName, RouteParams } from './types';

/** For code outside screens: the forced sign-out, links, push messages. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

export const currentEntry = () =>
  navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-1) : undefined;

export const currentScreen = () => (currentEntry()?.name as RouteName | undefined) ?? 'SplashScreen';

/** The open pages, the current one last. */
export const stack = () => (navigationRef.isReady() ? navigationRef.getRootState()?.routes : undefined) ?? [];

const typedOn = new Set<string>();
/** Something was typed on the page: no link or message takes it from the stack. */
export const keepTyped = (page: string) => typedOn.add(page);

// What links and messages have opened above such a page.
const openedAbove = new Set<string | undefined>();

/** The page that the latest one of these has led away from. */
const leftPage = () => stack().findLastIndex(({ key }) => openedAbove.has(key)) - 1;

/** For links and messages: whatever lies below stays there, with what was typed on it. */
export function keepBelow(open: () => unknown) {
  const former = currentEntry()?.key;
  const isTyped = stack().some(({ key }) => typedOn.has(key));
  open();
  const opened = currentEntry()?.key;
  if (isTyped && opened !== former) openedAbove.add(opened);
}

/**
 * The stack goes back to an entry that it already holds instead of adding a second copy, unless a
 * page that a link has led away from would go with the others. Without new params that entry keeps
 * the ones it has.
 */
export function returningTo(name: string, params: unknown) {
  const entry = stack().findLastIndex((route) => route.name === name);
  return { pop: entry >= leftPage(), merge: params === undefined };
}

function go(name: string, params: unknown, options: object) {
  if (navigationRef.isReady()) (navigationRef.navigate as typeof go)(name, params, options);
}

export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  go(name, params, returningTo(name, params));
}

/** Above whatever the user is at, also where that page lies below. */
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

/** For another user: nothing of the former one's pages stays. */
export function startAtMap() {
  if (navigationRef.isReady()) navigationRef.reset({ index: 0, routes: [{ name: 'MapScreen' }] });
}

/** Back to the map, or to the typed text that a link has led away from. */
export function resetToMap() {
  const left = leftPage();
  if (left < 0) return startAtMap();
  const routes = stack();
  const map = routes.findLastIndex(({ name }) => name === 'MapScreen');
  const above = routes.length - 1 - Math.max(map, left);
  if (above) navigationRef.dispatch(StackActions.pop(above));
}
