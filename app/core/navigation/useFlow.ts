import { CommonActions, StackActions, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { navigationRef, resetToMap, stack } from './navigationRef';
import type { RouteName } from './types';

/**
 * The pages that come and go together, such as the steps of a wizard: the calling one, and those of
 * these names that led to it. The first name begins another flow of the same kind.
 */
export function useFlow(pages: readonly RouteName[]) {
  const { key } = useRoute();
  const isStep = ({ name = '' } = {}) => (pages as readonly string[]).includes(name);
  const isLaterStep = (page: { name?: string } = {}) => isStep(page) && page.name !== pages[0];

  const [own] = useState(() => {
    const routes = stack();
    const last = routes.findIndex((route) => route.key === key);
    let first = last;
    while (isLaterStep(routes[first]) && isStep(routes[first - 1])) first -= 1;
    return last < 0 ? [key] : routes.slice(first, last + 1).map((route) => route.key);
  });

  /**
   * Takes them from the stack. Who looks at one of them is led on, or else back to the page below;
   * who has gone to another page stays there, and so does a second form that was begun on an
   * earlier step.
   */
  function end(leadOn?: () => void) {
    const routes = stack();
    const isOwn = routes.map((route) => own.includes(route.key));
    const start = isOwn.indexOf(true);
    const over = routes[isOwn.lastIndexOf(true) + 1];
    if (start < 0 || isLaterStep(over)) return;
    if (over) {
      const left = routes.filter((_, place) => !isOwn[place]);
      return navigationRef.dispatch((state) =>
        CommonActions.reset({ ...state, routes: left, index: left.length - 1 }),
      );
    }
    if (leadOn) leadOn();
    else if (start) navigationRef.dispatch(StackActions.pop(routes.length - start));
    else resetToMap();
  }
  return { end };
}
