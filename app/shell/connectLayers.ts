import { appConfig } from '@/app/core/config';
import {
  currentEntry,
  navigationRef,
  resetToMap,
  useCalledAway,
  useIsCovered,
  useIsCurrentScreen,
} from '@/app/core/navigation';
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
    useCalledAway,
  });

  // Only the login that was refused is signed out, and once: several requests may
  // be refused together, and a late refusal says nothing about a newer login.
  setAuthFailureHandler((token) => {
    if (token !== appConfig.tokens.auth.current) return;
    resetToMap();
    appStore.dispatch(resetAuthState());
    toast({ type: 'info', body: strings('logout_successful') });
  });
}
