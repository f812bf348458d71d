import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import { createContext, useContext, useMemo } from 'react';
import { delayWithinSession } from '../session';
import {
  currentEntry,
  getPopAndMergeOptions,
  navigate,
  replaceAndKeepInputBelowDeepLink,
  resetToMap,
} from './navigationRef';
import type { NavigateArguments, RouteName } from './types';
import { useGetIsCurrentScreen } from './useGetIsCurrentScreen';

/**
 * Wraps the navigation calls of the components inside. A drawer uses this to close before the app navigates,
 * and to ignore calls after it was closed.
 */
export const NavigationInterceptor = createContext(<Result>(go: () => Result): Result | undefined => go());

/**
 * Goes back to the map and opens a screen from there. Waits in between so that the map can render, and stops
 * if the user opens another screen meanwhile.
 */
async function openFromMap<Name extends RouteName>(
  delayInMs: number,
  name: Name,
  ...params: NavigateArguments<Name>
) {
  resetToMap();
  const mapKey = currentEntry()?.key;
  if (delayInMs) await delayWithinSession(delayInMs);
  if (currentEntry()?.key === mapKey) navigate(name, ...params);
}

/**
 * Returns navigation functions for the calling screen. They do nothing while another screen is on top, so
 * that a late response doesn't take the user elsewhere.
 */
export function useAppNavigation() {
  const { dispatch, goBack, canGoBack } = useNavigation();
  const isCurrentScreen = useGetIsCurrentScreen();
  const intercept = useContext(NavigationInterceptor);

  return useMemo(() => {
    const ifStillCurrent = <Go extends (...args: never[]) => unknown>(navigateAway: Go) =>
      ((...args) => (isCurrentScreen() ? intercept(() => navigateAway(...args)) : undefined)) as Go;
    const createOpener = (create: (name: string, params?: object) => Parameters<typeof dispatch>[0]) =>
      ifStillCurrent(<Name extends RouteName>(name: Name, ...[params]: NavigateArguments<Name>) =>
        dispatch(create(name, params)),
      );
    return {
      navigate: createOpener((name, params) =>
        CommonActions.navigate(name, params, getPopAndMergeOptions(name, params)),
      ),
      push: createOpener(StackActions.push),
      replace: ifStillCurrent(<Name extends RouteName>(name: Name, ...[params]: NavigateArguments<Name>) => {
        replaceAndKeepInputBelowDeepLink(() => dispatch(StackActions.replace(name, params)));
      }),
      goBack: ifStillCurrent(goBack),
      canGoBack,
      resetToMap: ifStillCurrent(resetToMap),
      openFromMap: ifStillCurrent(openFromMap),
    };
  }, [dispatch, goBack, canGoBack, isCurrentScreen, intercept]);
}
