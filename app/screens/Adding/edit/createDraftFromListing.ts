import { createRegionAround } from '@/app/core/helpers';
import {
  type DraftCategory,
  firstPageFields,
  type ListingField,
  type ShownListing,
  secondPageFields,
} from '@/app/domain';
import type { NewListingState } from '@/app/state';

const SPAN = 0.005;
const commissionKeys = ['commission_type', 'commission_percentage', 'commission_amount'];

// Returns the form value for a stored value. Null becomes the field's default. Undefined means that the
// listing lacks the field. It stays undefined, so that the field is sent only if the user changes it.
const getFieldValue = ({ default: standard }: ListingField, storedValue: unknown) =>
  storedValue === null ? standard : storedValue;

export function createDraftFromListing(
  listing: ShownListing,
  categoryFields: DraftCategory,
): Partial<NewListingState> {
  const { location, address, imgs, videos } = listing;
  const record = listing as unknown as Record<string, unknown>;
  const visibleFields = [...firstPageFields, ...secondPageFields].filter(({ id }) =>
    categoryFields.fields.includes(id),
  );
  const setCommissionKeys = commissionKeys.filter((key) => record[key]);
  const uploaded = { edit: true, isUploading: false };
  const lastVideo = videos?.at(-1);
  return {
    ...Object.fromEntries(visibleFields.map((field) => [field.id, getFieldValue(field, record[field.id])])),
    ...Object.fromEntries(setCommissionKeys.map((key) => [key, record[key]])),
    haveCommission: setCommissionKeys.length > 0,
    haveInstallments: visibleFields.some(({ id }) => id.startsWith('price_') && record[id]),
    imgs: (imgs ?? []).map((name) => ({ ...uploaded, mime: 'image/jpeg', name })),
    imgs_desc: (listing.imgs_desc ?? []).map((caption) => caption ?? undefined),
    videos: lastVideo
      ? [
          {
            ...uploaded,
            mime: 'video/mp4',
            name: lastVideo.video,
            thumbnail: lastVideo.thumbnail ?? undefined,
          },
        ]
      : [],
    virtual_tour_link: listing.virtual_tour_link ?? undefined,
    show_parcel_info: listing.show_parcel_info ?? undefined,
    region: createRegionAround(location, SPAN),
    location: { lat: location.lat, lng: location.lng },
    address: address ?? null,
    category: categoryFields.id,
    categoryFields,
  };
}
