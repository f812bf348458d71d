import { useEffect } from 'react';
import { currentScreen, navigate, openFromOutside } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { restoreDraftAfterCamera } from '@/app/state';

/** Leads back to the page whose camera has outlived the app. */
export function useDraftAtCamera() {
  const isAppReady = useAppSelector((state) => state.general.isAppReady);
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the draft waits for its user
  useEffect(() => {
    if (!isAppReady) return;
    restoreDraftAfterCamera().then((page) => {
      // Whoever has moved on by then finds the draft where it was begun.
      if (page && currentScreen() === 'MapScreen')
        openFromOutside(() => navigate(page.name as 'UploadImagesScreen', page.params));
    });
  }, [isAppReady, userId]);
}
