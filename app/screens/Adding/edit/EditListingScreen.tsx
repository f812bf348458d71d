/*
 * Loads a listing into the draft, shows it in four tabs and saves the changes. The screen waits
 * for `useFilledDraft` and shows a loader or an error until the draft has values, so `EditForm`
 * and its hooks start with a filled draft. The tabs share that draft with the screens for adding a
 * listing. Saving first validates the two tabs with entry fields, then submits the draft together
 * with the location picker.
 */
import { useEffect, useRef } from 'react';
import { requireResult } from '@/app/api/createWithoutDuplicates';
import { getById } from '@/app/api/listing';
import { AppLayout, SubmitButton } from '@/app/components';
import { useFetchSavedFormValues } from '@/app/components/form';
import { LoadingOrError } from '@/app/components/lists';
import { noop } from '@/app/core/helpers';
import { useAppRoute, useMarkUnsavedInput } from '@/app/core/navigation';
import { checkAndRequestPermission } from '@/app/core/permissions';
import type { ShownListing } from '@/app/domain';
import { emptyNewListing } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, FieldLock, FormBody, Loader, spacing, type TabViewHandle, TarvikTabView } from '@/ui-kit';
import { EntryFirstFields } from '../fields/EntryFirstFields';
import { EntrySecondFields } from '../fields/EntrySecondFields';
import { useListingFormFields } from '../fields/useDraftFields';
import { useInputValidation } from '../fields/useInputValidation';
import { SelectListingLocation } from '../location/SelectListingLocation';
import { useListingLocationPicker } from '../location/useListingLocationPicker';
import { UploadListingMedia } from '../media/UploadListingMedia';
import { getAddingListingConfig } from '../operations';
import { isUploadingMedia } from '../uploadedMedia';
import { useListingDraftAccessor, useListingDraftValue } from '../useListingDraft';
import { createDraftFromListing } from './createDraftFromListing';
import { getUpdateListingMutationKey, useSubmitEditsAndOpenListing } from './useSubmitEditsAndOpenListing';

/**
 * Fills the draft with the listing's values once the category's fields have loaded. Clears the draft when the
 * screen closes.
 */
function useFilledDraft(listing: ShownListing) {
  const draft = useListingDraftAccessor();
  // The category's fields serve as the sign that the draft is filled, so values without them would
  // leave the screen on its loader.
  const isFilled = useListingDraftValue((values) => Boolean(values.categoryFields));
  const { stored, request } = useFetchSavedFormValues(
    getUpdateListingMutationKey(listing.id),
    async () => {
      // Both requests run at the same time, and if either fails, the whole load fails. No
      // half-filled form is shown.
      const [config, current] = await Promise.all([
        getAddingListingConfig(listing.category),
        getById(listing.id),
      ]);
      // The listing is fetched again because the copy in the route params may be out of date. That
      // copy is used if the fetch returns nothing.
      return createDraftFromListing(current ?? listing, requireResult(config?.category_fields));
    },
    'listing_not_loaded',
  );

  // The permission request is a side matter: if it fails, the error is ignored and the form still
  // works. `void` keeps the cleanup from returning a value.
  useEffect(() => {
    checkAndRequestPermission('android.permission.ACCESS_FINE_LOCATION', true).catch(noop);
    return () => void draft.change(emptyNewListing());
  }, [draft]);
  useEffect(() => {
    // Without the `isFilled` check, a new `stored` object would overwrite what the user has typed.
    if (stored && !isFilled) draft.set(stored);
  }, [stored, isFilled, draft]);

  return { isFilled, request };
}

function EditForm({ listing }: { listing: ShownListing }) {
  const tabs = useRef<TabViewHandle>(null);
  const [first, second] = [useListingFormFields(1), useListingFormFields(2)];
  // One validator covers both pages, so errors can be shown in either tab. The registries are
  // looked up by page number, 1 or 2, not by tab index.
  const { validate, errors, fieldRegistries } = useInputValidation(
    [...first, ...second],
    listing.category,
    false,
  );
  // While photos or videos are uploading, the save button shows that it is busy, but the fields
  // stay unlocked. They are locked by `isSaving`.
  const isSending = useListingDraftValue(isUploadingMedia);
  const locationPicker = useListingLocationPicker();
  const {
    submit: save,
    isPending,
    isSending: isSaving,
  } = useSubmitEditsAndOpenListing(listing.id, locationPicker);
  // Passes the whole draft rather than one value, so that changes from every tab are covered.
  useMarkUnsavedInput(useListingDraftValue((draft) => draft));

  function checkAndSave() {
    // `find` stops at the first invalid page, so page 2 isn't validated while page 1 has errors.
    // Pages count from 1 and tabs from 0: an invalid page 2 opens the tab with index 1.
    const invalidPage = ([1, 2] as const).find((page) => !validate(page));
    if (invalidPage) tabs.current?.jumpToIndex(invalidPage - 1);
    else save();
  }

  return (
    <>
      <FieldLock isLocked={isSaving}>
        <TarvikTabView
          ref={tabs}
          // Swiping between tabs is disabled, because the map and the sliders need horizontal gestures.
          swipeEnabled={false}
          items={[
            {
              title: strings('features'),
              component: (
                <FormBody scrollViewRef={fieldRegistries[1].scrollViewRef} contentContainerStyle={spacing.p4}>
                  <EntryFirstFields fields={first} errors={errors} fieldRegistry={fieldRegistries[1]} />
                </FormBody>
              ),
            },
            {
              title: strings('listing'),
              component: (
                <FormBody scrollViewRef={fieldRegistries[2].scrollViewRef} contentContainerStyle={spacing.p4}>
                  <EntrySecondFields fields={second} errors={errors} fieldRegistry={fieldRegistries[2]} />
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
            {
              title: strings('address'),
              component: <SelectListingLocation locationPicker={locationPicker} />,
            },
          ]}
        />
      </FieldLock>
      <SubmitButton title={strings('save')} loading={isSending || isPending} onPress={checkAndSave} />
    </>
  );
}

/**
 * The draft is filled and cleared from here, not from `EditForm`, because the form isn't mounted
 * until the draft is filled.
 */
export function EditListingScreen() {
  const { listing } = useAppRoute<'EditListingScreen'>().params;
  const { isFilled, request } = useFilledDraft(listing);
  const loader = <Loader overlay />;
  return (
    <AppLayout headerText={strings('edit_listing')} backgroundColor={colors.GRAY_01}>
      {isFilled ? (
        <EditForm listing={listing} />
      ) : (
        <LoadingOrError request={request} placeholder={loader} empty={loader} />
      )}
    </AppLayout>
  );
}
