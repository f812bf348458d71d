import { useEffect } from 'react';
import { currentScreen, navigate, openFromOutside } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { restoreDraftAfterCamera } from '@/app/state';

/** Reopens the screen that had opened the camera, if Android ended the app while the camera was open. */
export function useReopenDraftAfterCamera() {
  const isAppReady = useAppSelector((state) => state.general.isAppReady);
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again after sign-in, because a draft belongs to a user
  useEffect(() => {
    if (!isAppReady) return;
    restoreDraftAfterCamera().then((screen) => {
      // If the user has already left the map, don't navigate. The form shows the draft when the user opens
      // it.
      if (screen && currentScreen() === 'MapScreen')
        openFromOutside(() => navigate(screen.name as 'UploadImagesScreen', screen.params));
    });
  }, [isAppReady, userId]);
}
