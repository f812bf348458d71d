import { CommonActions, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { getStackRoutes, navigationRef, resetToMap } from './navigationRef';
import type { RouteName } from './types';
import { getInputChangeCount, hasUnsavedInput } from './unsavedInput';

/**
 * Returns `end`, which closes all screens of a multi-step form at once: the calling screen and the earlier
 * steps directly below it in the stack. If the same form was also opened earlier, its older screens stay
 * open. `screenNames` lists the steps of the form, starting with the first step.
 */
export function useCloseFormScreens(screenNames: readonly RouteName[]) {
  const { key } = useRoute();
  const isFormStep = ({ name = '' } = {}) => (screenNames as readonly string[]).includes(name);
  const isLaterStep = (route: { name?: string } = {}) => isFormStep(route) && route.name !== screenNames[0];

  const [formRoutes] = useState(() => {
    const routes = getStackRoutes();
    const last = routes.findIndex((route) => route.key === key);
    let first = last;
    while (isLaterStep(routes[first]) && isFormStep(routes[first - 1])) first -= 1;
    return last < 0 ? [{ key }] : routes.slice(first, last + 1);
  });

  // The result of `getInputChangeCount` when this screen was closed. Input that the user changes later, in an
  // earlier step of the form, is a correction, and `end` must not discard it. While this screen is open, the
  // user can't reach the earlier steps. The value is infinite then, so that no input counts as a correction.
  const changeAtUnmount = useRef(Number.POSITIVE_INFINITY);
  useEffect(
    () => () => {
      changeAtUnmount.current = getInputChangeCount();
    },
    [],
  );

  /**
   * Removes the form's screens from the stack. Call this after submitting.
   * - If the user is still on the form, `openNext` runs first.
   * - If the user has opened another screen since, that screen stays open and `openNext` doesn't run.
   * - If the user has gone back to an earlier step and corrected it, or started a second form from there, all
   *   screens stay open.
   */
  function end(openNext?: () => void) {
    if (hasUnsavedInput(formRoutes, changeAtUnmount.current)) {
      return toast({ type: 'info', body: strings('sent_before_correction') });
    }
    const isFormRoute = (route: { key: string }) => formRoutes.some(({ key }) => key === route.key);
    const last = getStackRoutes().findLastIndex(isFormRoute);
    const routeAbove = getStackRoutes()[last + 1];
    if (last < 0 || isLaterStep(routeAbove)) return;
    if (!routeAbove) openNext?.();
    const routes = getStackRoutes().filter((route) => !isFormRoute(route));
    if (!routes.length) return resetToMap();
    navigationRef.dispatch((state) => CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
  }
  return { end };
}
