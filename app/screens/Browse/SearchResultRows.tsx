import { memo, useCallback, useMemo } from 'react';
import { ecensGATracker } from '@/app/api/analytics';
import { ListingSummary } from '@/app/components/listing';
import { PagedListFooter } from '@/app/components/lists';
import { getCategoryForAnalytics } from '@/app/core/analytics';
import { appStore, useAppSelector } from '@/app/core/store';
import type { LocationInput } from '@/app/domain';
import { BookableProjectHighlight, ProjectsList } from '@/app/screens/Projects';
import { selectProjectsInForSaleMode } from '@/app/state';
import { List, type ListProps } from '@/ui-kit';
import { buildResultRows, PROJECTS_STRIP, type ResultRow, removeListingsOfPromotedStrip } from './resultRows';
import { SovListingsHighlight } from './SovListingsHighlight';
import { useSearchRequestState } from './useSearchRequestState';

const getRowKey = ({ key }: ResultRow) => key;
const viewability = { itemVisiblePercentThreshold: 50, minimumViewTime: 1000 };

function logViewedListings({ viewableItems }: { viewableItems: { item: ResultRow }[] }) {
  const { category } = appStore.getState().filter;
  // Searches the booking categories too, because only they contain the category for all daily rentals.
  const names = getCategoryForAnalytics(category) ?? getCategoryForAnalytics(category, 'daily_rent');
  const listings = viewableItems.flatMap(({ item }) => item.listing ?? []);
  ecensGATracker().logViewItemList(
    listings,
    [names?.ga_listing_type, names?.ga_property_category].filter(Boolean).join('_'),
  );
}

const SearchEnd = () => <PagedListFooter request={useSearchRequestState()} />;

export interface SearchResultRowsProps {
  position?: LocationInput | null;
  onLoadMore: () => void;
  scrollHandlers: Pick<ListProps<ResultRow>, 'onScroll' | 'onScrollBeginDrag' | 'onScrollEndDrag'>;
}

/**
 * Shows the search results. Memoized, because the search state changes several times while a page of results
 * loads, but the rows change only with the listings.
 */
export const SearchResultRows = memo(function SearchResultRows({
  position,
  onLoadMore,
  scrollHandlers,
}: SearchResultRowsProps) {
  const list = useAppSelector((state) => state.listing.list);
  const sovTotal = useAppSelector((state) => state.listing.sovTotal);
  const search = useAppSelector((state) => state.listing.searches);
  const hasProjects = useAppSelector((state) => Boolean(selectProjectsInForSaleMode(state)?.length));

  const entries = useMemo(
    () =>
      buildResultRows(removeListingsOfPromotedStrip(list, sovTotal), {
        hasFeatured: sovTotal > 1,
        hasProjects,
      }),
    [list, sovTotal, hasProjects],
  );
  const renderEntry = useCallback(
    ({ item }: { item: ResultRow }) => {
      if (item.key === PROJECTS_STRIP) return <BookableProjectHighlight />;
      if (!item.listing) return <SovListingsHighlight />;
      const currentLocation = position ? { latitude: position.lat, longitude: position.lng } : undefined;
      return <ListingSummary listing={item.listing} showDistance currentLocation={currentLocation} />;
    },
    [position],
  );

  return (
    <List
      // A new search starts at the top of the list. Without a new key, the list would keep its scroll
      // position and load the second page at once.
      key={search}
      data={entries}
      renderItem={renderEntry}
      keyExtractor={getRowKey}
      onEndReached={onLoadMore}
      onEndReachedThreshold={0.5}
      onViewableItemsChanged={logViewedListings}
      viewabilityConfig={viewability}
      scrollEventThrottle={16}
      {...scrollHandlers}
      ListHeaderComponent={ProjectsList}
      ListFooterComponent={SearchEnd}
    />
  );
});
