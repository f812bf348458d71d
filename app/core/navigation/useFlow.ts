import { CommonActions, StackActions, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { navigationRef, resetToMap } from './navigationRef';
import type { RouteName } from './types';

const stack = () => (navigationRef.isReady() ? navigationRef.getRootState()?.routes : undefined) ?? [];

/**
 * The pages that come and go together, such as the steps of a wizard: the calling one, and the
 * others of these names around it. The first name begins another flow of the same kind.
 */
export function useFlow(pages: readonly RouteName[]) {
  const { key } = useRoute();
  const isStep = ({ name = '' } = {}) => (pages as readonly string[]).includes(name);
  const isLaterStep = (page: { name?: string } = {}) => isStep(page) && page.name !== pages[0];

  const [first] = useState(() => {
    const routes = stack();
    let place = routes.findIndex((route) => route.key === key);
    while (isLaterStep(routes[place]) && isStep(routes[place - 1])) place -= 1;
    return routes[place]?.key ?? key;
  });

  /**
   * Takes them from the stack. Who looks at one of them is led on, or else back to the page below;
   * who has gone to another page stays there.
   */
  function end(leadOn?: () => void) {
    const routes = stack();
    const start = routes.findIndex((route) => route.key === first);
    if (start < 0) return;
    const above = routes.slice(start + 1);
    const next = above.findIndex((route) => !isLaterStep(route));
    if (next >= 0) {
      const left = [...routes.slice(0, start), ...above.slice(next)];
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
