import { createNavigationContainerRef, StackActions } from '@react-navigation/native';
import type { NavigateArguments, RouteName, RouteParams } from './types';
import { hasUnsavedInput } from './unsavedInput';

/** Gives access to the navigation from outside screens: for forced sign-out, links, and push messages. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** Returns the routes in the navigation stack. The current one is last. */
export const getStackRoutes = () =>
  (navigationRef.isReady() ? navigationRef.getRootState()?.routes : undefined) ?? [];

export const currentEntry = () => getStackRoutes().at(-1);

export const currentScreen = () => (currentEntry()?.name as RouteName | undefined) ?? 'SplashScreen';

const keysOpenedFromOutside = new Set<string | undefined>();

/**
 * Calls `open`, which opens a screen from a link or push message. Afterwards, `navigate` and `resetToMap`
 * don't remove the screens below the new one if any of them has unsaved input.
 */
export function openAndKeepInputBelowDeepLink(open: () => unknown) {
  const previousKey = currentEntry()?.key;
  open();
  const currentKey = currentEntry()?.key;
  if (currentKey !== previousKey) keysOpenedFromOutside.add(currentKey);
}

/**
 * Calls `replace`, which replaces the current screen. If a link or push message has opened the current
 * screen, `navigate` and `resetToMap` keep the screens with unsaved input below it. They also keep these
 * screens below the new screen.
 */
export function replaceAndKeepInputBelowDeepLink(replace: () => unknown) {
  const previousKey = currentEntry()?.key;
  replace();
  if (keysOpenedFromOutside.has(previousKey)) keysOpenedFromOutside.add(currentEntry()?.key);
}

/**
 * Returns the index of the lowest screen in the stack to which `navigate` may go back. Usually this is the
 * first screen. But if a link or push message has opened a screen above unsaved input, `navigate` must not go
 * back further than the opened screen: the input would be lost.
 */
function findLowestReachableIndex() {
  const routes = getStackRoutes();
  const index = routes.findLastIndex(({ key }) => keysOpenedFromOutside.has(key));
  return index > 0 && hasUnsavedInput(routes.slice(0, index)) ? index : 0;
}

/** Returns whether `navigate` can go back to a screen with this name instead of adding a new one. */
export const canPopToScreen = (screenName: string) =>
  getStackRoutes().findLastIndex((route) => route.name === screenName) >= findLowestReachableIndex();

/**
 * Returns options that make React Navigation go back to a screen already in the stack instead of adding a
 * second one. Without new params, that screen keeps its current params.
 */
export const getPopAndMergeOptions = (screenName: string, params: unknown) => ({
  pop: canPopToScreen(screenName),
  merge: params === undefined,
});

function navigateIfReady(name: string, params: unknown, options: object) {
  if (navigationRef.isReady()) (navigationRef.navigate as typeof navigateIfReady)(name, params, options);
}

export function navigate<Name extends RouteName>(name: Name, ...[params]: NavigateArguments<Name>) {
  navigateIfReady(name, params, getPopAndMergeOptions(name, params));
}

/**
 * Opens a screen for a link or a chat, and keeps all screens that are already open. `navigate` could go back
 * to an older screen instead, and close the screens above it. Exception: opening the map closes all other
 * screens, unless one has unsaved input.
 */
export function openOnTop<Name extends RouteName>(name: Name, ...[params]: NavigateArguments<Name>) {
  const currentRoute = currentEntry();
  if (currentRoute?.name === name && JSON.stringify(currentRoute.params) === JSON.stringify(params)) return;
  if (name === 'MapScreen' && !hasUnsavedInput(getStackRoutes())) openMapAsRoot();
  // `push` instead of `navigate`, which would reuse the current screen for the new params and lose its
  // unsaved input.
  else if (currentRoute && hasUnsavedInput([currentRoute]))
    navigationRef.dispatch(StackActions.push(name, params));
  else navigateIfReady(name, params, { merge: params === undefined });
}

/** Returns the route key of the nearest screen with this name below the current screen. */
export const findRouteKeyBelowCurrentScreen = (screenName: RouteName) =>
  getStackRoutes()
    .slice(0, -1)
    .findLast((route) => route.name === screenName)?.key;

/**
 * Replaces the whole stack with the map. After a change of user, this removes the previous user's screens.
 */
export function openMapAsRoot() {
  if (navigationRef.isReady()) navigationRef.reset({ index: 0, routes: [{ name: 'MapScreen' }] });
}

/** Opens several screens on top of the current one, as if the user had opened them one after another. */
export function openAllOnTop(screens: { name: string; params?: object }[]) {
  const routes: typeof screens = [...getStackRoutes(), ...screens];
  if (navigationRef.isReady()) navigationRef.reset({ index: routes.length - 1, routes });
}

/**
 * Goes back to the map. If a link has opened a screen while the user had unsaved input, goes back only to the
 * screen where the user was before. Otherwise the input would be lost.
 */
export function resetToMap() {
  const lowestReachableIndex = findLowestReachableIndex();
  if (!lowestReachableIndex) return openMapAsRoot();
  const routes = getStackRoutes();
  const mapIndex = routes.findLastIndex(({ name }) => name === 'MapScreen');
  const countAbove = routes.length - 1 - Math.max(mapIndex, lowestReachableIndex - 1);
  if (countAbove) navigationRef.dispatch(StackActions.pop(countAbove));
}
