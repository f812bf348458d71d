import { useEffect } from 'react';
import { fromOutside, navigate } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { takeUpDraft } from '@/app/state';

/** Leads back to the page whose camera has outlived the app. */
export function useDraftAtCamera() {
  const isAppReady = useAppSelector((state) => state.general.isAppReady);
  useEffect(() => {
    if (!isAppReady) return;
    takeUpDraft().then((page) => {
      if (page) fromOutside(() => navigate(page.name as 'UploadImagesScreen', page.params));
    });
  }, [isAppReady]);
}
