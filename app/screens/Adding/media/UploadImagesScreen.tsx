import { useState } from 'react';
import { useAppNavigation } from '@/app/core/navigation';
import { ADDING_STEPS, REGA_ADDING_STEPS } from '@/app/state';
import { strings } from '@/app/texts';
import { AddingListingLayout } from '../AddingListingLayout';
import { isUploadingMedia } from '../uploadedMedia';
import { useListingDraftAccessor, useListingDraftValue } from '../useListingDraft';
import { UploadListingMedia } from './UploadListingMedia';

export function UploadImagesScreen() {
  const { push } = useAppNavigation();
  const { flow } = useListingDraftAccessor();
  const isLicensed = useListingDraftValue((draft) => draft.isRegaAdding);
  const isSending = useListingDraftValue(isUploadingMedia);
  const [photoLocation, setPhotoLocation] = useState<{ lat: number; lng: number }>();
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
      onNext={() => push('SelectLocationScreen', { flow, ...photoLocation })}
    >
      <UploadListingMedia setImageGeoLocation={setPhotoLocation} />
    </AddingListingLayout>
  );
}
