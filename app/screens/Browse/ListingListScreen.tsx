/*
 * Shows the listings found by the current search, with sorting, paging and a button to the map.
 * Search criteria, rows and totals live in the store; the components here select from it and
 * dispatch changes such as the next offset. `Results` chooses between rows and a placeholder, and
 * reaching the end of the rows leads to `loadNextPage`. The map button and the progress bar are
 * separate from the results, so they don't depend on whether rows are shown.
 */
import SearchX from 'lucide-react-native/icons/search-x';
import ZoomIn from 'lucide-react-native/icons/zoom-in';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout, BottomTabsFiller, useDelayedTrue } from '@/app/components';
import { ListingSkeletons } from '@/app/components/listing';
import {
  EmptyStateNotice,
  InlineRequestError,
  LoadingOrError,
  type RequestState,
} from '@/app/components/lists';
import { MapIcon, useExpandButtonOnScroll } from '@/app/components/map';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import { useListingSearchStatus } from '@/app/screens/Search';
import {
  defaultState,
  openGlobalModal,
  serializeSearchCriteria,
  updateFrom,
  useCurrentLocation,
} from '@/app/state';
import { strings } from '@/app/texts';
import { colors, getSize, ProgressBar, TopAppBar } from '@/ui-kit';
import { ListingListSearchButton } from './ListingListSearchButton';
import { removeListingsOfPromotedStrip } from './resultRows';
import { SearchResultRows, type SearchResultRowsProps } from './SearchResultRows';
import { SortControl } from './SortControl';
import { useSearchRequestState } from './useSearchRequestState';

function NothingFound() {
  const dispatch = useAppDispatch();
  return (
    <EmptyStateNotice
      icon={SearchX}
      title={strings('error_no_ads_all')}
      action={{
        title: strings('change_search'),
        onPress: () => dispatch(openGlobalModal({ type: 'search' })),
      }}
    />
  );
}

/**
 * Called when the user nears the end of the rows. It reads the store at that moment, so its counts
 * are current even though the callback was created earlier.
 */
function loadNextPage({ isFetching, isError, retry }: RequestState) {
  const { list, sovTotal, total } = appStore.getState().listing;
  // The offset counts rows without those of the promoted strip. With 20 such rows and a total of
  // 45, the next page starts at 20; with 45 rows nothing more is requested.
  const from = removeListingsOfPromotedStrip(list, sovTotal).length;
  // A running request blocks further ones, so reaching the end repeatedly doesn't ask for the same
  // page twice.
  if (isFetching) return;
  // After an error the failed request is repeated instead of a new offset being set.
  if (isError) retry();
  else if (total && total > from) appStore.dispatch(updateFrom({ from }));
}

function Results({ scrollHandlers }: Pick<SearchResultRowsProps, 'scrollHandlers'>) {
  const hasRows = useAppSelector(
    ({ listing }) => removeListingsOfPromotedStrip(listing.list, listing.sovTotal).length > 0,
  );
  // An offset above 0 means that more rows of the same search are loading. The rows already shown
  // then stay in place.
  const isFirstPage = useAppSelector((state) => state.filter.from === 0);
  const { hasResults, isTooWide } = useListingSearchStatus();
  // Ignores the sort order: sorting doesn't change which listings are found.
  const searchKey = useAppSelector(({ filter }) =>
    serializeSearchCriteria({ ...filter, sort: defaultState.sort }),
  );
  // Remembers the last search that had results. While a new search is loading, the key differs
  // from this one, which is how `Results` recognizes outdated rows. A ref is enough, since writing
  // it during render needs no further render.
  const shownSearchKey = useRef<string>(undefined);
  if (hasResults) shownSearchKey.current = searchKey;
  const { currentLocation } = useCurrentLocation();
  const request = useSearchRequestState();
  // `loadMore` keeps its identity across renders, and the ref gives it the latest request state.
  // Without the ref it would keep seeing the state of the first render.
  const latestRequest = useRef(request);
  latestRequest.current = request;
  const loadMore = useCallback(() => loadNextPage(latestRequest.current), []);

  // Show a placeholder instead of the previous search's rows until the response arrives.
  if (!hasRows || (isFirstPage && shownSearchKey.current !== searchKey)) {
    return (
      <View style={styles.missing}>
        <LoadingOrError
          request={request}
          placeholder={<ListingSkeletons />}
          empty={
            isTooWide ? (
              <EmptyStateNotice icon={ZoomIn} title={strings('error_zoom_in_to_see_ads_list')} />
            ) : (
              <NothingFound />
            )
          }
        />
      </View>
    );
  }
  // Rows can exist although the first page's request failed, for example when a repeated search
  // fails. The error then appears above them instead of replacing them.
  return (
    <>
      {isFirstPage && !request.isFetching && <InlineRequestError request={request} />}
      <SearchResultRows position={currentLocation} onLoadMore={loadMore} scrollHandlers={scrollHandlers} />
    </>
  );
}

function SearchProgress() {
  const isLoading = useAppSelector((state) => state.general.isLoading);
  // The hook is called on each render, before the condition decides what to draw. The bar appears
  // only once the delayed value is true, so a short request needn't make it flash.
  return useDelayedTrue(isLoading) && <ProgressBar indeterminate background="gray" />;
}

/**
 * The map button lies over the results. `box-none` lets touches beside the button reach the list
 * below it.
 */
export function ListingListScreen() {
  const { isWide, handlers } = useExpandButtonOnScroll();
  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={<TopAppBar text={strings('listing_list')} right={<ListingListSearchButton />} />}
    >
      <SortControl />
      <Results scrollHandlers={handlers} />
      <View style={styles.map} pointerEvents="box-none">
        <MapIcon iconSize={30} isExpanded={isWide} />
      </View>
      <SearchProgress />
      <BottomTabsFiller />
    </AppLayout>
  );
}

/**
 * `start` follows the layout direction: the button is on the left in left-to-right layouts and on
 * the right in right-to-left ones.
 */
const styles = StyleSheet.create({
  missing: { flex: 1, overflow: 'hidden' },
  map: { position: 'absolute', bottom: getSize(100, 1).width, start: getSize(10, 1).width, zIndex: 2 },
});
