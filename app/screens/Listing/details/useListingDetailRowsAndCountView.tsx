import type { ReactNode } from 'react';
import {
  useCachedCategory,
  useExtendedDetails,
  useListingViewCountAndCountView,
} from '@/app/components/listing';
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
import { useShowLateRowsOnRequest } from './useShowLateRowsOnRequest';

interface Row {
  field: string;
  label: string;
  value?: ReactNode;
  onPress?: () => void;
}

/**
 * Value of `field` that marks the placeholder row for the extended details. While these details load, the
 * placeholder and all rows below it are shown empty.
 */
export const PENDING_ROWS_FIELD = 'awaited';

// Returns the rows of the extended details, which an owner can add to a listing.
function useExtendedRows(listing: ShownListing) {
  const { id, category, has_extended_details } = listing;
  const extended = useExtendedDetails({ categoryId: category, listingId: id });
  const { fields, fieldsLoading, areaExtendedFields, otherExtendedFields } = extended;
  const { isWaiting, isLate, showLateRows } = useShowLateRowsOnRequest(
    fieldsLoading && Boolean(has_extended_details),
  );

  // On/off fields. Their rows show a check mark instead of a value.
  const toggleFields = fields
    .filter(({ type }) => type === 'radio')
    .map((definition): string => definition.id);
  const areas: Row[] = isLate ? [] : areaExtendedFields;
  const others: Row[] = isLate
    ? []
    : otherExtendedFields.map((row) => (toggleFields.includes(row.field) ? { ...row, value: true } : row));

  const isMissing = !areas.length && !others.length;
  function showMore() {
    showLateRows();
    if (!areaExtendedFields.length && !otherExtendedFields.length) extended.refetch();
  }
  return { areas, others, isWaiting, isLoading: fieldsLoading, showMore: isMissing ? showMore : undefined };
}

const isSameRow = (row: Row) => (other: Row) =>
  row.label === other.label && String(row.value) === String(other.value);

export function useListingDetailRowsAndCountView(listing: ShownListing, hideMeterPrice = false) {
  const { id, category, last_update, ad_license_number } = listing;
  const keys = useCachedCategory(category)?.fields ?? [];
  const views = useListingViewCountAndCountView(id);
  const extended = useExtendedRows(listing);
  const { areaFields, otherFields } = getListingDetails(listing, appConfig.lang, keys);

  const rows: Row[] = [];
  if (listing.stc_coverage) {
    const value = <ListingSTCDetails listing={listing} />;
    rows.push({ field: 'stc_coverage', label: strings('mobile_networks'), value });
  }
  const areas = extended.isWaiting ? [{ field: PENDING_ROWS_FIELD, label: '' }] : extended.areas;
  const visibleAreaFields = areaFields.filter(({ field }) => !(hideMeterPrice && field === 'meter_price'));
  rows.push(...insertExtendedAreaDetails<Row>(visibleAreaFields, areas));
  rows.push(...otherFields.filter(({ value }) => value));
  if (listing.has_extended_details && !extended.others.length) {
    rows.push({ field: 'more_features', label: strings('more_features'), onPress: extended.showMore });
  }
  // Skips extended details that repeat one of the listing's own fields.
  rows.push(...extended.others.filter((row) => !rows.some(isSameRow(row))));
  // A listing that isn't published yet has no id and no views.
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
