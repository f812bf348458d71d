import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { InlineRequestError } from '@/app/components/lists';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { ListingListIcon, MapView } from '@/app/screens/Map';
import { closeCallout } from '@/app/state';
import { strings } from '@/app/texts';
import { noPadding } from '@/platform/map';
import { colors, getSize, rounded, TarvikShadow } from '@/ui-kit';
import { UserSearchCallout } from './UserSearchCallout';
import { UserSearchesList } from './UserSearchesList';
import { UserSearchesMarkers } from './UserSearchesMarkers';
import { useFetchUserSearches } from './useFetchUserSearches';

const ICON = getSize(38, 38).height;

const markers = <UserSearchesMarkers />;

function UserSearchesMap() {
  const { request } = useFetchUserSearches();
  const isMissing = !request.isFetching && (request.isError || request.isPaused);
  return (
    <View style={styles.page}>
      <MapView showMarkers={false} padding={noPadding}>
        {markers}
      </MapView>
      {isMissing && (
        <TarvikShadow size="sm" containerStyle={styles.notice}>
          <InlineRequestError request={request} />
        </TarvikShadow>
      )}
      <View style={styles.list} pointerEvents="box-none">
        <ListingListIcon iconSize={30} />
      </View>
      <UserSearchCallout bottom={4 * ICON} />
    </View>
  );
}

/**
 * Shows the requests of other users on a map or in a list. The chosen view is kept after the screen closes.
 */
export function UserSearchesScreen() {
  const dispatch = useAppDispatch();
  const mode = useAppSelector((state) => state.filter.userSearchesMode);
  useEffect(
    () => () => {
      dispatch(closeCallout());
    },
    [dispatch],
  );
  return (
    <AppLayout headerText={strings('user_searches')} backgroundColor={colors.GRAY_01}>
      {mode === 'map' ? <UserSearchesMap /> : <UserSearchesList />}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  notice: {
    position: 'absolute',
    top: 16,
    alignSelf: 'center',
    maxWidth: '90%',
    paddingHorizontal: 12,
    ...rounded.md,
    backgroundColor: colors.WHITE,
  },
  list: { position: 'absolute', bottom: getSize(70, 1).width, start: getSize(10, 1).width, zIndex: 2 },
});
