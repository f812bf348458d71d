import { type ReactElement, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import type { RouteName } from '@/app/core/navigation';
import type { ElasticListing } from '@/app/domain';
import { List } from '@/ui-kit';
import { ListingSummary } from './ListingSummary';
import { ListEnd, type ListRequest, MissingRows } from './ListRequest';

interface ListingRowsProps {
  listings: ElasticListing[];
  request: ListRequest;
  loadMore: () => void;
  backTo?: RouteName;
  /** Shown when there is nothing to list. */
  empty?: ReactElement;
}

const keyOf = ({ id }: ElasticListing) => String(id);

/** A paged list of its own: an opened listing steps through these rows. */
export function ListingRows({ listings, request, loadMore, backTo, empty }: ListingRowsProps) {
  const renderRow = useCallback(
    ({ item }: { item: ElasticListing }) => (
      <ListingSummary listing={item} single listings={listings} backTo={backTo} />
    ),
    [listings, backTo],
  );
  const isMissing = request.isFetching || request.isError || request.isPaused;

  return (
    <List
      data={listings}
      renderItem={renderRow}
      keyExtractor={keyOf}
      contentContainerStyle={styles.rows}
      onEndReached={request.isError ? request.retry : loadMore}
      onEndReachedThreshold={0.5}
      ListEmptyComponent={isMissing ? <MissingRows request={request} /> : empty}
      ListFooterComponent={listings.length ? <ListEnd request={request} /> : null}
    />
  );
}

const styles = StyleSheet.create({ rows: { paddingVertical: 8 } });
