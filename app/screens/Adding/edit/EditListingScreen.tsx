import { useEffect, useRef } from 'react';
import { requireResult } from '@/app/api/createOnce';
import { getById } from '@/app/api/listing';
import { AppLayout, SubmitButton } from '@/app/components';
import { useStored } from '@/app/components/form';
import { NotLoaded } from '@/app/components/lists';
import { noop } from '@/app/core/helpers';
import { useAppRoute, useUnsavedInput } from '@/app/core/navigation';
import { checkAndRequestPermission } from '@/app/core/permissions';
import type { ShownListing } from '@/app/domain';
import { emptyNewListing } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, FieldLock, FormBody, Loader, spacing, type TabViewHandle, TarvikTabView } from '@/ui-kit';
import { EntryFirstFields } from '../fields/EntryFirstFields';
import { EntrySecondFields } from '../fields/EntrySecondFields';
import { usePageFields } from '../fields/useDraftFields';
import { useInputValidation } from '../fields/useInputValidation';
import { SelectListingLocation } from '../location/SelectListingLocation';
import { usePin } from '../location/usePin';
import { UploadListingMedia } from '../media/UploadListingMedia';
import { getAddingListingConfig } from '../operations';
import { isSendingMedia } from '../postedMedia';
import { useDraft, useDraftValue } from '../useDraft';
import { draftFrom } from './draftFrom';
import { changeOfListing, useSaveListing } from './useSaveListing';

/** Fills the listing's own draft once the form of its category is known. It goes with the page. */
function useFilledDraft(listing: ShownListing) {
  const draft = useDraft();
  const isFilled = useDraftValue((values) => Boolean(values.categoryFields));
  const { stored, request } = useStored(
    changeOfListing(listing.id),
    async () => {
      const [config, current] = await Promise.all([
        getAddingListingConfig(listing.category),
        getById(listing.id),
      ]);
      return draftFrom(current ?? listing, requireResult(config?.category_fields));
    },
    'listing_not_loaded',
  );

  useEffect(() => {
    checkAndRequestPermission('android.permission.ACCESS_FINE_LOCATION', true).catch(noop);
    return () => void draft.change(emptyNewListing());
  }, [draft]);
  useEffect(() => {
    if (stored && !isFilled) draft.set(stored);
  }, [stored, isFilled, draft]);

  return { isFilled, request };
}

function EditForm({ listing }: { listing: ShownListing }) {
  const tabs = useRef<TabViewHandle>(null);
  const [first, second] = [usePageFields(1), usePageFields(2)];
  const { validate, errors, spots } = useInputValidation([...first, ...second], listing.category, false);
  const isSending = useDraftValue(isSendingMedia);
  const pin = usePin();
  const { submit: save, isPending, isSending: isSaving } = useSaveListing(listing.id, pin);
  useUnsavedInput(useDraftValue((draft) => draft));

  function checkAndSave() {
    const wrong = ([1, 2] as const).find((page) => !validate(page));
    if (wrong) tabs.current?.jumpToIndex(wrong - 1);
    else save();
  }

  return (
    <>
      <FieldLock isLocked={isSaving}>
        <TarvikTabView
          ref={tabs}
          // The map and the sliders are moved sideways too.
          swipeEnabled={false}
          items={[
            {
              title: strings('features'),
              component: (
                <FormBody scrollViewRef={spots[1].scroll} contentContainerStyle={spacing.p4}>
                  <EntryFirstFields fields={first} errors={errors} spots={spots[1]} />
                </FormBody>
              ),
            },
            {
              title: strings('listing'),
              component: (
                <FormBody scrollViewRef={spots[2].scroll} contentContainerStyle={spacing.p4}>
                  <EntrySecondFields fields={second} errors={errors} spots={spots[2]} />
                </FormBody>
              ),
            },
            {
              title: strings('images'),
              component: (
                <FormBody fixed>
                  <UploadListingMedia />
                </FormBody>
              ),
            },
            { title: strings('address'), component: <SelectListingLocation pin={pin} /> },
          ]}
        />
      </FieldLock>
      <SubmitButton title={strings('save')} loading={isSending || isPending} onPress={checkAndSave} />
    </>
  );
}

export function EditListingScreen() {
  const { listing } = useAppRoute<'EditListingScreen'>().params;
  const { isFilled, request } = useFilledDraft(listing);
  const loader = <Loader overlay />;
  return (
    <AppLayout headerText={strings('edit_listing')} backgroundColor={colors.GRAY_01}>
      {isFilled ? (
        <EditForm listing={listing} />
      ) : (
        <NotLoaded request={request} placeholder={loader} empty={loader} />
      )}
    </AppLayout>
  );
}
