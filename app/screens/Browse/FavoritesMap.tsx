import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseMapView } from '@/app/components/map';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import type { ElasticListing } from '@/app/domain';
import { CustomCallout, ListingMarkers } from '@/app/screens/Map';
import { useChangeRegion } from '@/app/screens/Search';
import { closeCallout } from '@/app/state';
import { Loader } from '@/ui-kit';

/**
 * Shows favorites on a map. This map and the search map share their region: after the user has moved one of
 * the two maps, the other map shows the same region.
 */
export function FavoritesMap({ listings, isLoading }: { listings: ElasticListing[]; isLoading: boolean }) {
  const dispatch = useAppDispatch();
  const region = useAppSelector((state) => state.filter.region);
  const { onRegionChangeComplete } = useChangeRegion();

  // The search map and the favorites map share the callout. Close the callout, so that neither map opens with
  // the other map's callout.
  useEffect(() => {
    dispatch(closeCallout());
    return () => {
      dispatch(closeCallout());
    };
  }, [dispatch]);

  return (
    <View style={styles.map}>
      <BaseMapView
        style={StyleSheet.absoluteFill}
        initialRegion={region}
        mapType="standard"
        showsUserLocation
        rotateEnabled={false}
        maxZoomLevel={17}
        onPress={() => dispatch(closeCallout())}
        onRegionChangeComplete={onRegionChangeComplete}
      >
        <ListingMarkers listingsProp={listings} />
      </BaseMapView>
      {isLoading && <Loader overlay />}
      <CustomCallout />
    </View>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
