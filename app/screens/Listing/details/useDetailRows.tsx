import type { ReactNode } from 'react';
import { useListingCategory } from '@/app/components/listing';
import { appConfig } from '@/app/core/config';
import { copy } from '@/app/core/helpers';
import { getListingDetails, insertExtendedAreaDetails, mapFieldsToSvgs } from '@/app/domain';
import { fromToNow, strings } from '@/app/texts';
import type { ShownListing } from '../types';
import { ListingSTCDetails } from './ListingSTCDetails';
import { useExtendedListing } from './useExtendedListing';
import { useViews } from './useViews';

interface Row {
  field: string;
  label: string;
  value?: ReactNode;
  onPress?: () => void;
}

export function useDetailRows(listing: ShownListing) {
  const { id, category, last_update, ad_license_number } = listing;
  const keys = useListingCategory(category)?.fields ?? [];
  const views = useViews(id);
  const { fields, areaExtendedFields, otherExtendedFields, fieldsLoading } = useExtendedListing({
    categoryId: category,
    listingId: id,
  });
  const { areaFields, otherFields } = getListingDetails(listing, appConfig.lang, keys);

  const rows: Row[] = [];
  if (listing.stc_coverage) {
    const value = <ListingSTCDetails listing={listing} />;
    rows.push({ field: 'stc_coverage', label: strings('mobile_networks'), value });
  }
  rows.push(...insertExtendedAreaDetails<Row>(areaFields, areaExtendedFields));
  rows.push(...otherFields.filter(({ value }) => value));
  if (listing.has_extended_details && !otherExtendedFields.length) {
    rows.push({ field: 'more_features', label: strings('more_features') });
  }
  // What an owner has switched on is told by a check mark.
  const switches = fields.filter(({ type }) => type === 'radio').map((definition): string => definition.id);
  rows.push(
    ...otherExtendedFields.map((row) => (switches.includes(row.field) ? { ...row, value: true } : row)),
  );
  rows.push({ field: 'id', label: strings('listing_id'), value: id, onPress: () => copy(id) });
  if (ad_license_number) {
    rows.push({ field: 'ad_license_number', label: strings('ad_license_number'), value: ad_license_number });
  }
  rows.push(
    {
      field: 'last_update',
      label: strings('last_updated_at'),
      value: last_update ? fromToNow(last_update * 1000) : '',
    },
    { field: 'views', label: strings('fil_views_count'), value: views },
  );

  return {
    rows: rows.map((row) => ({ ...row, Icon: mapFieldsToSvgs[row.field] })),
    fieldsLoading,
    hasExtendedRows: areaExtendedFields.length + otherExtendedFields.length > 0,
  };
}
