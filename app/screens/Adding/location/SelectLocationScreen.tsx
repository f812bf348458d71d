import { useEffect, useRef, useState } from 'react';
import { useSubmit } from '@/app/components';
import { defaultMapRegion } from '@/app/core/config';
import { createRegionAround, noop } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { checkAndRequestPermission } from '@/app/core/permissions';
import { appStore } from '@/app/core/store';
import { ADDING_STEPS, REGA_ADDING_STEPS, updateNewListingRegion } from '@/app/state';
import { strings } from '@/app/texts';
import { VerticalConfirmationDialog } from '@/ui-kit';
import { AddingListingLayout } from '../AddingListingLayout';
import {
  useIsSendingLicensedListing,
  useListingDraftAccessor,
  useListingDraftValue,
} from '../useListingDraft';
import { SelectListingLocation } from './SelectListingLocation';
import { type PlaceCheck, useListingLocationPicker } from './useListingLocationPicker';

const PHOTO_SPAN = 0.008;

// Sets the region where the map starts. A draft with a location starts there. A new draft starts where its
// photo was taken, or at the region of the user's last search.
function useSetInitialRegion() {
  const { params = {} } = useAppRoute<'SelectLocationScreen'>();
  const draft = useListingDraftAccessor();
  const setInitialRegion = useRef(() => {
    checkAndRequestPermission('android.permission.ACCESS_FINE_LOCATION').catch(noop);
    if (draft.read().location) return;
    const { lat, lng } = params;
    const region =
      lat && lng
        ? createRegionAround({ lat: Number(lat), lng: Number(lng) }, PHOTO_SPAN)
        : (params.region ?? appStore.getState().filter.region ?? defaultMapRegion);
    draft.change(updateNewListingRegion({ region }));
  });
  useEffect(() => setInitialRegion.current(), []);
}

export function SelectLocationScreen() {
  useSetInitialRegion();
  const { push } = useAppNavigation();
  const { flow } = useListingDraftAccessor();
  const isRegaAdding = useListingDraftValue((draft) => draft.isRegaAdding);
  const locationPicker = useListingLocationPicker();
  const [foundPlace, setFoundPlace] = useState<PlaceCheck>();
  const [isConfirming, setIsConfirming] = useState(false);

  function confirmPlace(place: PlaceCheck) {
    setIsConfirming(false);
    locationPicker.savePlace(place);
    if (isRegaAdding) push('AddRegaPriceScreen');
    else push('EntryFirstScreen', { flow });
  }

  const { submit: checkPlace, isPending } = useSubmit('checkListingPlace', async () => {
    const place = await locationPicker.validatePlace();
    if (!place) return;
    if (!place.names.district) return confirmPlace(place);
    setFoundPlace(place);
    setIsConfirming(true);
  });

  return (
    <AddingListingLayout
      headerText={strings('choose_location')}
      progress={
        isRegaAdding
          ? { currentPage: 4, totalPages: REGA_ADDING_STEPS }
          : { currentPage: 5, totalPages: ADDING_STEPS }
      }
      frameLayout
      contentContainerStyle={null}
      isScreenLoading={isPending}
      onNext={checkPlace}
      disableNext={useIsSendingLicensedListing()}
    >
      <SelectListingLocation locationPicker={locationPicker} />
      <VerticalConfirmationDialog
        visible={isConfirming}
        dismissable
        onDismiss={() => setIsConfirming(false)}
        title={strings('ad_location_confirmation')}
        description={strings('ad_location_district', { district: foundPlace?.names.district })}
        positiveText={strings('yes')}
        onPositive={() => foundPlace && confirmPlace(foundPlace)}
        neutralText={strings('no')}
      />
    </AddingListingLayout>
  );
}
