import { useEffect } from 'react';
import { currentScreen, openAllOnTop, openFromOutside } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { restoreDraft, storeFormInBackground } from '@/app/state';

/** Reopens the form for a listing if Android ended the app while the user was away. */
export function useReopenDraft() {
  const isAppReady = useAppSelector((state) => state.general.isAppReady);
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  useEffect(storeFormInBackground, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again after sign-in, because a draft belongs to a user
  useEffect(() => {
    if (!isAppReady) return;
    restoreDraft().then((steps) => {
      // If the user has already left the map, don't navigate. The form shows the draft when the user opens
      // it.
      if (steps.length && currentScreen() === 'MapScreen') openFromOutside(() => openAllOnTop(steps));
    });
  }, [isAppReady, userId]);
}
