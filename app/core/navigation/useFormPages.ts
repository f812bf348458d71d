import { CommonActions, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { navigationRef, resetToMap, stack } from './navigationRef';
import type { RouteName } from './types';
import { hasUnsavedInput, latestInputChange } from './unsavedInput';

/**
 * The pages that come and go together, such as the steps of a wizard: the calling one, and those of
 * these names that led to it. The first name begins another form of the same kind.
 */
export function useFormPages(pages: readonly RouteName[]) {
  const { key } = useRoute();
  const isStep = ({ name = '' } = {}) => (pages as readonly string[]).includes(name);
  const isLaterStep = (page: { name?: string } = {}) => isStep(page) && page.name !== pages[0];

  const [own] = useState(() => {
    const routes = stack();
    const last = routes.findIndex((route) => route.key === key);
    let first = last;
    while (isLaterStep(routes[first]) && isStep(routes[first - 1])) first -= 1;
    return last < 0 ? [{ key }] : routes.slice(first, last + 1);
  });

  // Only whoever has left the page that sends can change what an earlier one holds.
  const changeWhenLeft = useRef(Number.POSITIVE_INFINITY);
  useEffect(
    () => () => {
      changeWhenLeft.current = latestInputChange();
    },
    [],
  );

  /**
   * Takes them from the stack. Who looks at one of them is led on, or else back to the page below;
   * who has gone to another page stays there, and so does a second form that was begun on an
   * earlier step. What was changed after the calling page was left has not been sent: then all
   * of them stay.
   */
  function end(leadOn?: () => void) {
    if (hasUnsavedInput(own, changeWhenLeft.current)) {
      return toast({ type: 'info', body: strings('sent_before_correction') });
    }
    const isOwn = (route: { key: string }) => own.some(({ key }) => key === route.key);
    const last = stack().findLastIndex(isOwn);
    const over = stack()[last + 1];
    if (last < 0 || isLaterStep(over)) return;
    if (!over) leadOn?.();
    const routes = stack().filter((route) => !isOwn(route));
    if (!routes.length) return resetToMap();
    navigationRef.dispatch((state) => CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
  }
  return { end };
}
