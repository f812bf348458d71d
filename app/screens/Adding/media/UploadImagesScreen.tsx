import { useState } from 'react';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { ADDING_STEPS, REGA_ADDING_STEPS } from '@/app/state';
import { strings } from '@/app/texts';
import { AddingListingLayout } from '../AddingListingLayout';
import { isSendingMedia } from '../postedMedia';
import { UploadListingMedia } from './UploadListingMedia';

export function UploadImagesScreen() {
  const { navigate, goBack } = useAppNavigation();
  const isLicensed = useAppSelector((state) => state.newListing.isRegaAdding);
  const isSending = useAppSelector((state) => isSendingMedia(state.newListing));
  const [taken, setTaken] = useState<{ lat: number; lng: number }>();
  return (
    <AddingListingLayout
      headerText={strings('selected_images')}
      progress={
        isLicensed
          ? { currentPage: 3, totalPages: REGA_ADDING_STEPS }
          : { currentPage: 4, totalPages: ADDING_STEPS }
      }
      frameLayout
      contentContainerStyle={null}
      isScreenLoading={isSending}
      onPrev={goBack}
      onNext={() => navigate('SelectLocationScreen', taken)}
    >
      <UploadListingMedia setImageGeoLocation={setTaken} />
    </AddingListingLayout>
  );
}
