import { appConfig } from '@/app/core/config';
import {
  currentEntry,
  navigationRef,
  useCloseOnNavigation,
  useIsCovered,
  useIsCurrentScreen,
} from '@/app/core/navigation';
import { explainDeniedPermissions } from '@/app/core/permissions';
import { refetchFailed } from '@/app/core/queryClient';
import { setAuthFailureHandler } from '@/app/core/request';
import { appStore } from '@/app/core/store';
import { resetAuthState } from '@/app/state';
import { strings } from '@/app/texts';
import { connectStack } from '@/platform/back';
import { setKitHandle, toast } from '@/ui-kit';

const stack = {
  canGoBack: () => navigationRef.isReady() && navigationRef.canGoBack(),
  goBack: () => {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  },
};

/** What the lower layers need of the store and of the stack, which they don't know. */
export function connectLayers() {
  connectStack(stack);
  setKitHandle({
    goBack: stack.goBack,
    currentPage: () => currentEntry()?.key,
    useIsCurrentScreen,
    useIsCovered,
    useCloseOnNavigation: (close) => useCloseOnNavigation(close, { holdsText: true }),
    checkPermission: (permission, status) => explainDeniedPermissions([permission], [status]),
  });

  // Only the login that was refused is over, and once: several requests may be refused together,
  // and a late refusal says nothing about a newer login.
  setAuthFailureHandler((token, wasOrder) => {
    const isOver = token === appConfig.tokens.auth.current;
    if (isOver) appStore.dispatch(resetAuthState());
    if (wasOrder) toast({ type: 'error', body: strings('session_ended_not_sent') });
    else if (isOver) toast({ type: 'info', body: strings('error_invalid_token') });
    // What was asked with it is asked again, by the new login or a guest.
    if (!wasOrder) setTimeout(refetchFailed);
  });
}
