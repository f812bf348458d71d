import SearchX from 'lucide-react-native/icons/search-x';
import ZoomIn from 'lucide-react-native/icons/zoom-in';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout, BottomTabsFiller, useLasting } from '@/app/components';
import { ListingSkeletons } from '@/app/components/listing';
import { FailedRequest, ListNotice, type ListRequest, NotLoaded } from '@/app/components/lists';
import { MapIcon, useWideButton } from '@/app/components/map';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import { useSearchState } from '@/app/screens/Search';
import { defaultState, openGlobalModal, searched, updateFrom, useCurrentLocation } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, getSize, ProgressBar, TopAppBar } from '@/ui-kit';
import { ordinaryRows } from './displayEntries';
import { FoundRows, type FoundRowsProps } from './FoundRows';
import { ListingListSearchButton } from './ListingListSearchButton';
import { SortControl } from './SortControl';
import { useListRequest } from './useListRequest';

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
  const { isAnswered, isTooWide } = useSearchState();
  // In another order they are the same listings still.
  const sought = useAppSelector(({ filter }) => searched({ ...filter, sort: defaultState.sort }));
  const shown = useRef<string>(undefined);
  if (isAnswered) shown.current = sought;
  const { currentLocation } = useCurrentLocation();
  const request = useListRequest();
  const latest = useRef(request);
  latest.current = request;
  const loadMore = useCallback(() => nextPage(latest.current), []);

  // Until the answer is there the rows are still those of the search before.
  if (!hasRows || (isFirstPage && shown.current !== sought)) {
    return (
      <View style={styles.missing}>
        <NotLoaded
          request={request}
          placeholder={<ListingSkeletons />}
          empty={
            isTooWide ? (
              <ListNotice icon={ZoomIn} title={strings('error_zoom_in_to_see_ads_list')} />
            ) : (
              <NothingFound />
            )
          }
        />
      </View>
    );
  }
  return (
    <>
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
  missing: { flex: 1, overflow: 'hidden' },
  map: { position: 'absolute', bottom: getSize(100, 1).width, start: getSize(10, 1).width, zIndex: 2 },
});
