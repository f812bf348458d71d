import { regionAround } from '@/app/core/helpers';
import {
  type DraftCategory,
  firstPageFields,
  type ListingField,
  type ShownListing,
  secondPageFields,
} from '@/app/domain';
import type { NewListingState } from '@/app/state';

const SPAN = 0.005;
const commission = ['commission_type', 'commission_percentage', 'commission_amount'];

// What the record lacks stays unset: it is sent only when touched.
const filledWith = ({ default: standard }: ListingField, stored: unknown) =>
  stored === null ? standard : stored;

/** A published listing, as the pages of the form hold one. */
export function draftFrom(listing: ShownListing, categoryFields: DraftCategory): Partial<NewListingState> {
  const { location, address, imgs, videos } = listing;
  const record = listing as unknown as Record<string, unknown>;
  const shown = [...firstPageFields, ...secondPageFields].filter(({ id }) =>
    categoryFields.fields.includes(id),
  );
  const agreed = commission.filter((key) => record[key]);
  const stored = { edit: true, isUploading: false };
  const film = videos?.at(-1);
  return {
    ...Object.fromEntries(shown.map((field) => [field.id, filledWith(field, record[field.id])])),
    ...Object.fromEntries(agreed.map((key) => [key, record[key]])),
    haveCommission: agreed.length > 0,
    haveInstallments: shown.some(({ id }) => id.startsWith('price_') && record[id]),
    imgs: (imgs ?? []).map((name) => ({ ...stored, mime: 'image/jpeg', name })),
    imgs_desc: (listing.imgs_desc ?? []).map((caption) => caption ?? undefined),
    videos: film
      ? [{ ...stored, mime: 'video/mp4', name: film.video, thumbnail: film.thumbnail ?? undefined }]
      : [],
    virtual_tour_link: listing.virtual_tour_link ?? undefined,
    show_parcel_info: listing.show_parcel_info ?? undefined,
    region: regionAround(location, SPAN),
    location: { lat: location.lat, lng: location.lng },
    address: address ?? null,
    category: categoryFields.id,
    categoryFields,
  };
}
