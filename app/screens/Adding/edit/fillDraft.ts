import { regionAround } from '@/app/core/helpers';
import { appStore } from '@/app/core/store';
import { firstPageFields, type ListingField, secondPageFields } from '@/app/domain';
import type { ShownListing } from '@/app/screens/Listing';
import {
  addImages,
  addVideos,
  type DraftCategory,
  emptyNewListing,
  flowStarted,
  setCategory,
  setCategoryFields,
  updateFieldValue,
  updateListingAddress,
  updateListingLocation,
  updateNewListingRegion,
} from '@/app/state';

const SPAN = 0.005;
const commission = ['commission_type', 'commission_percentage', 'commission_amount'];

// What the record lacks stays unset: it is sent only when touched. Of all choices the taps among the
// features alone can be taken back: a rent always has its period.
const filledWith = ({ type, page, default: standard }: ListingField, stored: unknown) =>
  stored === null && !(type === 'taps' && page === 1) ? standard : stored;

function valuesOf(listing: ShownListing, { fields: keys }: DraftCategory) {
  const record = listing as unknown as Record<string, unknown>;
  const shown = [...firstPageFields, ...secondPageFields].filter(({ id }) => keys.includes(id));
  const agreed = commission.filter((key) => record[key]);
  return {
    ...Object.fromEntries(shown.map((field) => [field.id, filledWith(field, record[field.id])])),
    ...Object.fromEntries(agreed.map((key) => [key, record[key]])),
    haveCommission: agreed.length > 0,
    haveInstallments: shown.some(({ id }) => id.startsWith('price_') && record[id]),
    imgs_desc: (listing.imgs_desc ?? []).map((caption) => caption ?? undefined),
    show_parcel_info: listing.show_parcel_info ?? undefined,
    virtual_tour_link: listing.virtual_tour_link ?? undefined,
  };
}

/** Puts a published listing in the draft's place. */
export function fillDraft(listing: ShownListing, categoryFields: DraftCategory) {
  const { dispatch } = appStore;
  const { id, location, address, imgs, videos } = listing;
  const stored = { edit: true, isUploading: false };
  dispatch(emptyNewListing());
  dispatch(flowStarted('edit'));
  dispatch(updateNewListingRegion({ region: regionAround(location, SPAN) }));
  dispatch(updateListingLocation({ location: { lat: location.lat, lng: location.lng } }));
  dispatch(updateListingAddress({ address: address ?? null }));
  dispatch(addImages({ imgs: (imgs ?? []).map((name) => ({ ...stored, mime: 'image/jpeg', name })) }));
  const film = videos?.at(-1);
  if (film) {
    const { video: name, thumbnail } = film;
    dispatch(
      addVideos({ videos: [{ ...stored, mime: 'video/mp4', name, thumbnail: thumbnail ?? undefined }] }),
    );
  }
  // The category drops what its form does not show: the values come after it.
  dispatch(setCategory({ category: categoryFields.id }));
  dispatch(setCategoryFields({ categoryFields }));
  for (const [field, value] of Object.entries(valuesOf(listing, categoryFields))) {
    dispatch(updateFieldValue({ field, value }));
  }
  dispatch(updateFieldValue({ field: 'editedId', value: id }));
}
