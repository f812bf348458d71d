import { memo, useCallback, useMemo } from 'react';
import { ecensGATracker } from '@/app/api/analytics';
import { ListingSummary } from '@/app/components/listing';
import { ListEnd } from '@/app/components/lists';
import { getCategoryForAnalytics } from '@/app/core/analytics';
import { appStore, useAppSelector } from '@/app/core/store';
import type { LocationInput } from '@/app/domain';
import { BookableProjectHighlight, ProjectsList } from '@/app/screens/Projects';
import { projectsForSale } from '@/app/state';
import { List, type ListProps } from '@/ui-kit';
import { type DisplayEntry, ordinaryRows, PROJECTS_STRIP, toDisplayEntries } from './displayEntries';
import { SovListingsHighlight } from './SovListingsHighlight';
import { useListRequest } from './useListRequest';

const keyOf = ({ key }: DisplayEntry) => key;
const viewability = { itemVisiblePercentThreshold: 50, minimumViewTime: 1000 };

// Daily rent as a whole has its name among the daily categories only.
function reportViewed({ viewableItems }: { viewableItems: { item: DisplayEntry }[] }) {
  const { category } = appStore.getState().filter;
  const names = getCategoryForAnalytics(category) ?? getCategoryForAnalytics(category, 'daily_rent');
  const listings = viewableItems.flatMap(({ item }) => item.listing ?? []);
  ecensGATracker().logViewItemList(
    listings,
    [names?.ga_listing_type, names?.ga_property_category].filter(Boolean).join('_'),
  );
}

const SearchEnd = () => <ListEnd request={useListRequest()} />;

export interface FoundRowsProps {
  position?: LocationInput | null;
  onEnd: () => void;
  drags: Pick<ListProps<DisplayEntry>, 'onScroll' | 'onScrollBeginDrag' | 'onScrollEndDrag'>;
}

/**
 * The search goes through several states with each page. The rows are drawn anew for none of
 * them: only for other listings.
 */
export const FoundRows = memo(function FoundRows({ position, onEnd, drags }: FoundRowsProps) {
  const list = useAppSelector((state) => state.listing.list);
  const sovTotal = useAppSelector((state) => state.listing.sovTotal);
  const search = useAppSelector((state) => state.listing.searches);
  const hasProjects = useAppSelector((state) => Boolean(projectsForSale(state)?.length));

  const entries = useMemo(
    () => toDisplayEntries(ordinaryRows(list, sovTotal), { hasFeatured: sovTotal > 1, hasProjects }),
    [list, sovTotal, hasProjects],
  );
  const renderEntry = useCallback(
    ({ item }: { item: DisplayEntry }) => {
      if (item.key === PROJECTS_STRIP) return <BookableProjectHighlight />;
      if (!item.listing) return <SovListingsHighlight />;
      const currentLocation = position ? { latitude: position.lat, longitude: position.lng } : undefined;
      return <ListingSummary listing={item.listing} showDistance currentLocation={currentLocation} />;
    },
    [position],
  );

  return (
    <List
      // Another search begins at its top. Rows that are only exchanged would keep the
      // place in the old ones, and ask for the second page at once.
      key={search}
      data={entries}
      renderItem={renderEntry}
      keyExtractor={keyOf}
      onEndReached={onEnd}
      onEndReachedThreshold={0.5}
      onViewableItemsChanged={reportViewed}
      viewabilityConfig={viewability}
      scrollEventThrottle={16}
      {...drags}
      ListHeaderComponent={ProjectsList}
      ListFooterComponent={SearchEnd}
    />
  );
});
