import type { ReactNode } from 'react';
import { useExtendedDetails, useListingCategory, useViews } from '@/app/components/listing';
import { appConfig } from '@/app/core/config';
import { copy } from '@/app/core/helpers';
import {
  getListingDetails,
  insertExtendedAreaDetails,
  mapFieldsToSvgs,
  type ShownListing,
} from '@/app/domain';
import { fromToNow, strings } from '@/app/texts';
import { ListingSTCDetails } from './ListingSTCDetails';
import { useLateRows } from './useLateRows';

interface Row {
  field: string;
  label: string;
  value?: ReactNode;
  onPress?: () => void;
}

/** Stands where further rows are still being loaded: this row and those below it are drawn empty. */
export const AWAITED = 'awaited';

// What the owner has told beyond the listing's own fields.
function useExtendedRows(listing: ShownListing) {
  const { id, category, has_extended_details } = listing;
  const extended = useExtendedDetails({ categoryId: category, listingId: id });
  const { fields, fieldsLoading, areaExtendedFields, otherExtendedFields } = extended;
  const { isWaiting, isLate, request } = useLateRows(fieldsLoading && Boolean(has_extended_details));

  // What an owner has switched on is told by a check mark.
  const switches = fields.filter(({ type }) => type === 'radio').map((definition): string => definition.id);
  const areas: Row[] = isLate ? [] : areaExtendedFields;
  const others: Row[] = isLate
    ? []
    : otherExtendedFields.map((row) => (switches.includes(row.field) ? { ...row, value: true } : row));

  const isMissing = !areas.length && !others.length;
  function showMore() {
    request();
    if (!areaExtendedFields.length && !otherExtendedFields.length) extended.refetch();
  }
  return { areas, others, isWaiting, isLoading: fieldsLoading, showMore: isMissing ? showMore : undefined };
}

const isSame = (one: Row) => (other: Row) =>
  one.label === other.label && String(one.value) === String(other.value);

export function useDetailRows(listing: ShownListing, hidesPrice = false) {
  const { id, category, last_update, ad_license_number } = listing;
  const keys = useListingCategory(category)?.fields ?? [];
  const views = useViews(id);
  const extended = useExtendedRows(listing);
  const { areaFields, otherFields } = getListingDetails(listing, appConfig.lang, keys);

  const rows: Row[] = [];
  if (listing.stc_coverage) {
    const value = <ListingSTCDetails listing={listing} />;
    rows.push({ field: 'stc_coverage', label: strings('mobile_networks'), value });
  }
  const areas = extended.isWaiting ? [{ field: AWAITED, label: '' }] : extended.areas;
  const told = areaFields.filter(({ field }) => !(hidesPrice && field === 'meter_price'));
  rows.push(...insertExtendedAreaDetails<Row>(told, areas));
  rows.push(...otherFields.filter(({ value }) => value));
  if (listing.has_extended_details && !extended.others.length) {
    rows.push({ field: 'more_features', label: strings('more_features'), onPress: extended.showMore });
  }
  // Some of it repeats the listing's own fields.
  rows.push(...extended.others.filter((row) => !rows.some(isSame(row))));
  // One that is still to be published has neither number nor readers.
  const isPublished = Boolean(id);
  if (isPublished) {
    rows.push({ field: 'id', label: strings('listing_id'), value: id, onPress: () => copy(id) });
  }
  if (ad_license_number) {
    rows.push({ field: 'ad_license_number', label: strings('ad_license_number'), value: ad_license_number });
  }
  if (isPublished) {
    rows.push(
      {
        field: 'last_update',
        label: strings('last_updated_at'),
        value: last_update ? fromToNow(last_update * 1000) : '',
      },
      { field: 'views', label: strings('fil_views_count'), value: views },
    );
  }

  return {
    rows: rows.map((row) => ({ ...row, Icon: mapFieldsToSvgs[row.field] })),
    isLoadingMore: extended.isLoading,
  };
}
