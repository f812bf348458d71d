import { appConfig } from '@/app/core/config';
import {
  currentEntry,
  navigationRef,
  useCloseOnLinkOrPushMessage,
  useGetIsCurrentScreen,
  useIsScreenCovered,
} from '@/app/core/navigation';
import { assertPermissionsOrShowMessage } from '@/app/core/permissions';
import { refetchFailedQueries } from '@/app/core/queryClient';
import { setAuthFailureHandler } from '@/app/core/request';
import { appStore } from '@/app/core/store';
import { resetAuthState } from '@/app/state';
import { strings } from '@/app/texts';
import { connectBackButton } from '@/platform/back';
import { setAppCallbacks, toast } from '@/ui-kit';

const stack = {
  canGoBack: () => navigationRef.isReady() && navigationRef.canGoBack(),
  goBack: () => {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  },
};

/**
 * Passes functions to `platform`, `ui-kit`, and `app/core` that they can't import themselves, for example to
 * go back or to sign the user out.
 */
export function registerAppCallbacks() {
  connectBackButton(stack);
  setAppCallbacks({
    goBack: stack.goBack,
    getCurrentRouteKey: () => currentEntry()?.key,
    useGetIsCurrentScreen,
    useIsScreenCovered,
    useCloseOnLinkOrPushMessage: (close) =>
      useCloseOnLinkOrPushMessage(close, { staysOpenWithUnsavedInput: true }),
    getImageHeaders: () => ({ Referer: appConfig.imageReferer }),
    assertPermissionGranted: (permission, status) => assertPermissionsOrShowMessage([permission], [status]),
  });

  // Sign out only if the server rejected the current token. Several requests can fail with the same token,
  // and a late response for an old token must not end a newer session.
  setAuthFailureHandler((token, isUserWaiting) => {
    const isCurrentToken = token === appConfig.tokens.auth.current;
    if (isCurrentToken) appStore.dispatch(resetAuthState());
    if (isUserWaiting) toast({ type: 'error', body: strings('session_ended_not_sent') });
    else if (isCurrentToken) toast({ type: 'info', body: strings('error_invalid_token') });
    // Refetch the failed queries: with the new token if the user has signed in again, otherwise as a guest.
    // `setTimeout` is needed because the query that has just been rejected isn't marked as failed yet.
    if (!isUserWaiting) setTimeout(refetchFailedQueries);
  });
}
