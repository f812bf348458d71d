import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import { createContext, useContext, useMemo } from 'react';
import { delay } from '../session';
import { currentEntry, keepBelowNext, navigate, resetToMap, returningTo } from './navigationRef';
import type { ParamsArgument, RouteName } from './types';
import { useIsCurrentScreen } from './useIsCurrentScreen';

/** How the calling part opens a page: a drawer closes first, and opens none once it is closed. */
export const LeadOn = createContext(<Result>(go: () => Result): Result | undefined => go());

/** The way back from there is the map. It takes a moment to stand; whoever has gone on from it stays there. */
async function openFromMap<Name extends RouteName>(
  rest: number,
  name: Name,
  ...params: ParamsArgument<Name>
) {
  resetToMap();
  const map = currentEntry()?.key;
  if (rest) await delay(rest);
  if (currentEntry()?.key === map) navigate(name, ...params);
}

/** Leads on from the calling page, and only while that is shown: nobody who has left it is taken elsewhere. */
export function useAppNavigation() {
  const { dispatch, goBack, canGoBack } = useNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  const leadOn = useContext(LeadOn);

  return useMemo(() => {
    const fromHere = <Go extends (...args: never[]) => unknown>(go: Go) =>
      ((...args) => (isCurrentScreen() ? leadOn(() => go(...args)) : undefined)) as Go;
    const open = (create: (name: string, params?: object) => Parameters<typeof dispatch>[0]) =>
      fromHere(<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) =>
        dispatch(create(name, params)),
      );
    return {
      navigate: open((name, params) => CommonActions.navigate(name, params, returningTo(name, params))),
      push: open(StackActions.push),
      replace: fromHere(<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) => {
        keepBelowNext(() => dispatch(StackActions.replace(name, params)));
      }),
      goBack: fromHere(goBack),
      canGoBack,
      resetToMap: fromHere(resetToMap),
      openFromMap: fromHere(openFromMap),
    };
  }, [dispatch, goBack, canGoBack, isCurrentScreen, leadOn]);
}
