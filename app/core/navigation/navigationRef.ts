import { createNavigationContainerRef, StackActions } from '@react-navigation/native';
import type { ParamsArgument, RouteName, RouteParams } from './types';
import { hasUnsavedInput } from './unsavedInput';

/** For code outside screens: the forced sign-out, links, push messages. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** The open pages, the current one last. */
export const stack = () => (navigationRef.isReady() ? navigationRef.getRootState()?.routes : undefined) ?? [];

export const currentEntry = () => stack().at(-1);

export const currentScreen = () => (currentEntry()?.name as RouteName | undefined) ?? 'SplashScreen';

const openedFromOutside = new Set<string | undefined>();

/** For links and messages: what was typed below the page that they open stays there. */
export function keepBelow(open: () => unknown) {
  const former = currentEntry()?.key;
  open();
  const opened = currentEntry()?.key;
  if (opened !== former) openedFromOutside.add(opened);
}

/** Whatever takes the place of such a page keeps it, too. */
export function keepBelowNext(replace: () => unknown) {
  const former = currentEntry()?.key;
  replace();
  if (openedFromOutside.has(former)) openedFromOutside.add(currentEntry()?.key);
}

/**
 * Where the pages begin that the latest link has opened above typed text. From there only the way
 * back leads to a page below: whatever else opens one opens it anew.
 */
function findFloor() {
  const routes = stack();
  const floor = routes.findLastIndex(({ key }) => openedFromOutside.has(key));
  return floor > 0 && hasUnsavedInput(routes.slice(0, floor)) ? floor : 0;
}

/** Whether a page of that name lies where more than the way back leads to it. */
export const canReturnTo = (name: string) =>
  stack().findLastIndex((route) => route.name === name) >= findFloor();

/**
 * The stack goes back to an entry that it already holds instead of adding a second copy. Without
 * new params that entry keeps the ones it has.
 */
export const returningTo = (name: string, params: unknown) => ({
  pop: canReturnTo(name),
  merge: params === undefined,
});

function go(name: string, params: unknown, options: object) {
  if (navigationRef.isReady()) (navigationRef.navigate as typeof go)(name, params, options);
}

export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  go(name, params, returningTo(name, params));
}

/**
 * For links and conversations: above whatever the user is at, also where that page lies below. Only
 * the map takes the place of all pages, unless something was typed on one.
 */
export function openOnTop<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  const here = currentEntry();
  if (here?.name === name && JSON.stringify(here.params) === JSON.stringify(params)) return;
  if (name === 'MapScreen' && !hasUnsavedInput(stack())) openMapAsRoot();
  // A page of that name would turn to the new subject, and lose what was typed about its own.
  else if (here && hasUnsavedInput([here])) navigationRef.dispatch(StackActions.push(name, params));
  else go(name, params, { merge: params === undefined });
}

/** The nearest page of that name below the current one. */
export const findRouteKeyBelow = (name: RouteName) =>
  stack()
    .slice(0, -1)
    .findLast((route) => route.name === name)?.key;

/** For another user: nothing of the former one's pages stays. */
export function openMapAsRoot() {
  if (navigationRef.isReady()) navigationRef.reset({ index: 0, routes: [{ name: 'MapScreen' }] });
}

/** Back to the map, or to the typed text that a link has led away from. */
export function resetToMap() {
  const floor = findFloor();
  if (!floor) return openMapAsRoot();
  const routes = stack();
  const map = routes.findLastIndex(({ name }) => name === 'MapScreen');
  const above = routes.length - 1 - Math.max(map, floor - 1);
  if (above) navigationRef.dispatch(StackActions.pop(above));
}
