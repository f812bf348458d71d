import { useEffect, useRef, useState } from 'react';
import { useSubmit } from '@/app/components';
import { defaultRegion } from '@/app/core/config';
import { noop, regionAround } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { checkAndRequestPermission } from '@/app/core/permissions';
import { appStore } from '@/app/core/store';
import { ADDING_STEPS, REGA_ADDING_STEPS, updateNewListingRegion } from '@/app/state';
import { strings } from '@/app/texts';
import { VerticalConfirmationDialog } from '@/ui-kit';
import { AddingListingLayout } from '../AddingListingLayout';
import { useDraft, useDraftValue, useIsLicensing } from '../useDraft';
import { SelectListingLocation } from './SelectListingLocation';
import { usePin, type Verdict } from './usePin';

const PHOTO_SPAN = 0.008;

// A draft that has its place shows it. A new one begins where its photo was taken, or where the
// user last looked for listings.
function useOpeningRegion() {
  const { params = {} } = useAppRoute<'SelectLocationScreen'>();
  const draft = useDraft();
  const open = useRef(() => {
    checkAndRequestPermission('android.permission.ACCESS_FINE_LOCATION').catch(noop);
    if (draft.read().location) return;
    const { lat, lng } = params;
    const region =
      lat && lng
        ? regionAround({ lat: Number(lat), lng: Number(lng) }, PHOTO_SPAN)
        : (params.region ?? appStore.getState().filter.region ?? defaultRegion);
    draft.change(updateNewListingRegion({ region }));
  });
  useEffect(() => open.current(), []);
}

export function SelectLocationScreen() {
  useOpeningRegion();
  const { push } = useAppNavigation();
  const { flow } = useDraft();
  const isRegaAdding = useDraftValue((draft) => draft.isRegaAdding);
  const pin = usePin();
  const [found, setFound] = useState<Verdict>();
  const [isAsking, setIsAsking] = useState(false);

  function goOn(verdict: Verdict) {
    setIsAsking(false);
    pin.keep(verdict);
    if (isRegaAdding) push('AddRegaPriceScreen');
    else push('EntryFirstScreen', { flow });
  }

  const { submit: judge, isPending } = useSubmit('judgeListingPlace', async () => {
    const verdict = await pin.judge();
    if (!verdict) return;
    if (!verdict.names.district) return goOn(verdict);
    setFound(verdict);
    setIsAsking(true);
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
      onNext={judge}
      disableNext={useIsLicensing()}
    >
      <SelectListingLocation pin={pin} />
      <VerticalConfirmationDialog
        visible={isAsking}
        dismissable
        onDismiss={() => setIsAsking(false)}
        title={strings('ad_location_confirmation')}
        description={strings('ad_location_district', { district: found?.names.district })}
        positiveText={strings('yes')}
        onPositive={() => found && goOn(found)}
        neutralText={strings('no')}
      />
    </AddingListingLayout>
  );
}
