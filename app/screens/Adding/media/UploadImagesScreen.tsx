import { useState } from 'react';
import { useAppNavigation } from '@/app/core/navigation';
import { ADDING_STEPS, REGA_ADDING_STEPS } from '@/app/state';
import { strings } from '@/app/texts';
import { AddingListingLayout } from '../AddingListingLayout';
import { isSendingMedia } from '../postedMedia';
import { useDraft, useDraftValue } from '../useDraft';
import { UploadListingMedia } from './UploadListingMedia';

export function UploadImagesScreen() {
  const { push } = useAppNavigation();
  const { flow } = useDraft();
  const isLicensed = useDraftValue((draft) => draft.isRegaAdding);
  const isSending = useDraftValue(isSendingMedia);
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
      onNext={() => push('SelectLocationScreen', { flow, ...taken })}
    >
      <UploadListingMedia setImageGeoLocation={setTaken} />
    </AddingListingLayout>
  );
}
