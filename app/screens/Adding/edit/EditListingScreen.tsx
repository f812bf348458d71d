import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { AppLayout, SubmitButton } from '@/app/components';
import { MissingRows, requestOf } from '@/app/components/lists';
import { noop } from '@/app/core/helpers';
import { useAppRoute } from '@/app/core/navigation';
import { checkAndRequestPermission } from '@/app/core/permissions';
import type { ShownListing } from '@/app/screens/Listing';
import { emptyNewListing, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, FormBody, Loader, spacing, type TabViewHandle, TarvikTabView } from '@/ui-kit';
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
import { useSaveListing } from './useSaveListing';

/** Fills the listing's own draft once the form of its category is known. It goes with the page. */
function useFilledDraft(listing: ShownListing) {
  const draft = useDraft();
  const { user } = useUser();
  const isFilled = useDraftValue((values) => Boolean(values.categoryFields));
  const query = useQuery({
    queryKey: ['getAddingListingConfig', listing.category, user?.user_id],
    queryFn: () => getAddingListingConfig(listing.category),
    gcTime: 0,
  });
  const categoryFields = query.data?.category_fields;

  useEffect(() => {
    checkAndRequestPermission('android.permission.ACCESS_FINE_LOCATION', true).catch(noop);
    return () => void draft.change(emptyNewListing());
  }, [draft]);
  useEffect(() => {
    if (categoryFields && !isFilled) draft.set(draftFrom(listing, categoryFields));
  }, [categoryFields, isFilled, listing, draft]);

  return { isFilled, request: requestOf(query) };
}

function EditForm({ listing }: { listing: ShownListing }) {
  const tabs = useRef<TabViewHandle>(null);
  const [first, second] = [usePageFields(1), usePageFields(2)];
  const { check, errors } = useInputValidation([...first, ...second], listing.category, false);
  const isSending = useDraftValue(isSendingMedia);
  const pin = usePin();
  const { order: save, isPending } = useSaveListing(listing.id, pin);

  function checkAndSave() {
    const [error] = check();
    if (error) tabs.current?.jumpToIndex(error.page - 1);
    else save();
  }

  return (
    <>
      <TarvikTabView
        ref={tabs}
        // The map and the sliders are moved sideways too.
        swipeEnabled={false}
        items={[
          {
            title: strings('ad'),
            component: (
              <FormBody contentContainerStyle={spacing.p4}>
                <EntryFirstFields fields={first} errors={errors} />
              </FormBody>
            ),
          },
          {
            title: strings('listing'),
            component: (
              <FormBody contentContainerStyle={spacing.p4}>
                <EntrySecondFields fields={second} errors={errors} />
              </FormBody>
            ),
          },
          { title: strings('images'), component: <UploadListingMedia /> },
          { title: strings('address'), component: <SelectListingLocation pin={pin} /> },
        ]}
      />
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
        <MissingRows
          request={request}
          notLoaded={strings('listing_not_loaded')}
          placeholder={loader}
          empty={loader}
        />
      )}
    </AppLayout>
  );
}
