import SearchX from 'lucide-react-native/icons/search-x';
import { memo, useCallback, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ecensGATracker } from '@/app/api/analytics';
import { AppLayout, BottomTabsFiller } from '@/app/components';
import { ListEnd, ListingSummary, ListNotice, type ListRequest, MissingRows } from '@/app/components/listing';
import { MapIcon } from '@/app/components/map';
import { getCategoryForAnalytics } from '@/app/core/analytics';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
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
  const scroll = useRef({ offset: 0, isDragging: false }).current;
  return {
    isWide,
    handlers: {
      onScrollBeginDrag: () => {
        scroll.isDragging = true;
      },
      onScrollEndDrag: () => {
        scroll.isDragging = false;
      },
      onScroll: ({ nativeEvent }: { nativeEvent: { contentOffset: { y: number } } }) => {
        const { y } = nativeEvent.contentOffset;
        if (scroll.isDragging && y !== scroll.offset) setIsWide(y > scroll.offset);
        scroll.offset = y;
      },
    },
  };
}

export const ListingListScreen = memo(function ListingListScreen() {
  const dispatch = useAppDispatch();
  const list = useAppSelector((state) => state.listing.list);
  const sovTotal = useAppSelector((state) => state.listing.sovTotal);
  const search = useAppSelector((state) => state.listing.searches);
  const isLoading = useAppSelector((state) => state.general.isLoading);
  const { currentLocation } = useCurrentLocation();
  const { isFetching, isError, isPaused, searchAgain } = useSearchState();
  const { isWide, handlers } = useWideButton();

  const rows = useMemo(() => ordinaryRows(list, sovTotal), [list, sovTotal]);
  const entries = useMemo(() => toDisplayEntries(rows, sovTotal > 1), [rows, sovTotal]);
  const position = useMemo(
    () => currentLocation && { latitude: currentLocation.lat, longitude: currentLocation.lng },
    [currentLocation],
  );

  const renderEntry = useCallback(
    ({ item }: { item: DisplayEntry }) =>
      item.listing ? (
        <ListingSummary listing={item.listing} showDistance currentLocation={position ?? undefined} />
      ) : (
        <SovListingsHighlight />
      ),
    [position],
  );

  const retry = () => {
    if (!isFetching) searchAgain();
  };
  const loadMore = () => {
    const { total } = appStore.getState().listing;
    if (isFetching) return;
    if (isError) retry();
    else if (total && total > rows.length) dispatch(updateFrom({ from: rows.length }));
  };
  const request: ListRequest = { isFetching, isError, isPaused, retry };
  const isMissing = isFetching || isError || isPaused;

  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={<TopAppBar text={strings('listing_list')} right={<ListingListSearchButton />} />}
    >
      <SortControl />
      {rows.length ? (
        <List
          // Another search begins at its top. Rows that are only exchanged would keep the
          // place in the old ones, and ask for the second page at once.
          key={search}
          data={entries}
          renderItem={renderEntry}
          keyExtractor={keyOf}
          onEndReached={loadMore}
          onEndReachedThreshold={0.5}
          onViewableItemsChanged={reportViewed}
          viewabilityConfig={viewability}
          scrollEventThrottle={16}
          {...handlers}
          ListFooterComponent={<ListEnd request={request} />}
        />
      ) : (
        <View style={styles.missing}>{isMissing ? <MissingRows request={request} /> : <NothingFound />}</View>
      )}
      <View style={styles.map} pointerEvents="box-none">
        <MapIcon iconSize={30} isExpanded={isWide} />
      </View>
      {isLoading && <ProgressBar indeterminate background="gray" />}
      <BottomTabsFiller />
    </AppLayout>
  );
});

const styles = StyleSheet.create({
  sorts: { paddingHorizontal: 16, paddingVertical: 8 },
  missing: { flex: 1, overflow: 'hidden' },
  map: { position: 'absolute', bottom: getSize(100, 1).width, start: getSize(10, 1).width, zIndex: 2 },
});
