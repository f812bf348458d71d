import SearchX from 'lucide-react-native/icons/search-x';
import { memo, useCallback, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ecensGATracker } from '@/app/api/analytics';
import { AppLayout, BottomTabsFiller, useLasting } from '@/app/components';
import {
  FailedRequest,
  ListEnd,
  ListingSummary,
  ListNotice,
  type ListRequest,
  MissingRows,
} from '@/app/components/listing';
import { MapIcon } from '@/app/components/map';
import { getCategoryForAnalytics } from '@/app/core/analytics';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import type { LocationInput } from '@/app/domain';
import { useSearchState } from '@/app/screens/Search';
import { openGlobalModal, type SearchSort, updateFrom, updateSort, useCurrentLocation } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, getSize, List, ProgressBar, TarvikButtonsGroup, TopAppBar } from '@/ui-kit';
import { type DisplayEntry, ordinaryRows, toDisplayEntries } from './displayEntries';
import { ListingListSearchButton } from './ListingListSearchButton';
import { SovListingsHighlight } from './SovListingsHighlight';

const sorts = [
  { value: 0, label: 'sort_latest', query: { refresh: 'desc' } },
  { value: 1, label: 'sort_price', query: { price: 'asc' } },
  { value: 2, label: 'sort_nearest', query: { distance: 'asc' } },
] as const;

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

function SortControl() {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => state.filter.sort.value);
  const options = useMemo(() => sorts.map((sort) => ({ ...sort, label: strings(sort.label) })), []);

  const choose = (value: unknown) => {
    if (value === chosen) return;
    const sort: SearchSort = options.find((option) => option.value === value) ?? { value: null };
    dispatch(updateSort({ sort }));
  };

  return (
    <View style={styles.sorts}>
      <TarvikButtonsGroup
        items={options}
        value={chosen}
        togglable
        onChangeSelection={({ value }) => choose(value)}
      />
    </View>
  );
}

function NothingFound() {
  const dispatch = useAppDispatch();
  return (
    <ListNotice
      icon={SearchX}
      title={strings('error_no_ads_all')}
      action={{
        title: strings('change_search'),
        onPress: () => dispatch(openGlobalModal({ type: 'search' })),
      }}
    />
  );
}

// The button back to the map shows its name while the user moves on down the list.
function useWideButton() {
  const [isWide, setIsWide] = useState(false);
  const [handlers] = useState(() => {
    let offset = 0;
    let isDragging = false;
    return {
      onScrollBeginDrag: () => {
        isDragging = true;
      },
      onScrollEndDrag: () => {
        isDragging = false;
      },
      onScroll: ({ nativeEvent }: { nativeEvent: { contentOffset: { y: number } } }) => {
        const { y } = nativeEvent.contentOffset;
        if (isDragging && y !== offset) setIsWide(y > offset);
        offset = y;
      },
    };
  });
  return { isWide, handlers };
}

type FoundRowsProps = {
  position?: LocationInput | null;
  onEnd: () => void;
  drags: ReturnType<typeof useWideButton>['handlers'];
};

// The search goes through several states with each page. The rows are drawn anew for none
// of them: only for other listings.
const FoundRows = memo(function FoundRows({ position, onEnd, drags }: FoundRowsProps) {
  const list = useAppSelector((state) => state.listing.list);
  const sovTotal = useAppSelector((state) => state.listing.sovTotal);
  const search = useAppSelector((state) => state.listing.searches);

  const entries = useMemo(
    () => toDisplayEntries(ordinaryRows(list, sovTotal), sovTotal > 1),
    [list, sovTotal],
  );
  const renderEntry = useCallback(
    ({ item }: { item: DisplayEntry }) => {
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
      ListFooterComponent={SearchEnd}
    />
  );
});

function useListRequest(): ListRequest {
  const { isFetching, isError, isPaused, searchAgain } = useSearchState();
  const retry = () => {
    if (!isFetching) searchAgain();
  };
  return { isFetching, isError, isPaused, retry };
}

const SearchEnd = () => <ListEnd request={useListRequest()} />;

function nextPage({ isFetching, isError, retry }: ListRequest) {
  const { list, sovTotal, total } = appStore.getState().listing;
  const from = ordinaryRows(list, sovTotal).length;
  if (isFetching) return;
  if (isError) retry();
  else if (total && total > from) appStore.dispatch(updateFrom({ from }));
}

function Results({ drags }: Pick<FoundRowsProps, 'drags'>) {
  const hasRows = useAppSelector(({ listing }) => ordinaryRows(listing.list, listing.sovTotal).length > 0);
  const isFirstPage = useAppSelector((state) => state.filter.from === 0);
  const { currentLocation } = useCurrentLocation();
  const request = useListRequest();
  const latest = useRef(request);
  latest.current = request;
  const loadMore = useCallback(() => nextPage(latest.current), []);

  const isMissing = request.isFetching || request.isError || request.isPaused;
  if (!hasRows) {
    return (
      <View style={styles.missing}>{isMissing ? <MissingRows request={request} /> : <NothingFound />}</View>
    );
  }
  return (
    <>
      {/* The rows are still those of the search before. */}
      {isFirstPage && !request.isFetching && <FailedRequest request={request} />}
      <FoundRows position={currentLocation} onEnd={loadMore} drags={drags} />
    </>
  );
}

function SearchProgress() {
  const isLoading = useAppSelector((state) => state.general.isLoading);
  return useLasting(isLoading) && <ProgressBar indeterminate background="gray" />;
}

export function ListingListScreen() {
  const { isWide, handlers } = useWideButton();
  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={<TopAppBar text={strings('listing_list')} right={<ListingListSearchButton />} />}
    >
      <SortControl />
      <Results drags={handlers} />
      <View style={styles.map} pointerEvents="box-none">
        <MapIcon iconSize={30} isExpanded={isWide} />
      </View>
      <SearchProgress />
      <BottomTabsFiller />
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  sorts: { paddingHorizontal: 16, paddingVertical: 8 },
  missing: { flex: 1, overflow: 'hidden' },
  map: { position: 'absolute', bottom: getSize(100, 1).width, start: getSize(10, 1).width, zIndex: 2 },
});
