import { type ReactElement, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import type { RouteName } from '@/app/core/navigation';
import type { ElasticListing, LocationInput } from '@/app/domain';
import { PagedList, type PagedListProps, type PagedRows } from '../lists';
import { ListingSkeletons } from './ListingSkeletons';
import { ListingSummary } from './ListingSummary';

interface RowOptions {
  backTo?: RouteName;
  position?: LocationInput | null;
}

/**
 * Returns the props for a `PagedList` of listings. When the user opens a listing, its "next" and "previous"
 * buttons follow this list.
 */
export function useListingListProps(
  list: PagedRows<ElasticListing>,
  { backTo, position }: RowOptions = {},
): PagedListProps<ElasticListing> {
  const { rows } = list;
  const renderRow = useCallback(
    (listing: ElasticListing) => (
      <ListingSummary
        listing={listing}
        single
        listings={rows}
        backTo={backTo}
        currentLocation={position ? { latitude: position.lat, longitude: position.lng } : undefined}
      />
    ),
    [rows, backTo, position],
  );
  return { list, renderRow, placeholder: <ListingSkeletons /> };
}

interface ListingRowsProps {
  list: PagedRows<ElasticListing>;
  backTo?: RouteName;
  /** Shown if the list is empty. */
  empty?: ReactElement;
}

export const ListingRows = ({ list, backTo, empty }: ListingRowsProps) => (
  <PagedList {...useListingListProps(list, { backTo })} empty={empty} contentContainerStyle={styles.rows} />
);

const styles = StyleSheet.create({ rows: { paddingVertical: 8 } });
