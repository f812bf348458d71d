import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseMapView } from '@/app/components/map';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import type { ElasticListing } from '@/app/domain';
import { CustomCallout, ListingMarkers } from '@/app/screens/Map';
import { useChangeRegion } from '@/app/screens/Search';
import { closeCallout } from '@/app/state';
import { Loader } from '@/ui-kit';

/** This map works on the search's own region: moving it moves the search map too. */
export function FavoritesMap({ listings, isLoading }: { listings: ElasticListing[]; isLoading: boolean }) {
  const dispatch = useAppDispatch();
  const region = useAppSelector((state) => state.filter.region);
  const { onRegionChangeComplete } = useChangeRegion();

  // The search map and this one share the card; neither should open with the other's.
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
        onRegionChangeComplete={(next, details) => onRegionChangeComplete(next, details)}
      >
        <ListingMarkers listingsProp={listings} />
      </BaseMapView>
      {isLoading && <Loader overlay />}
      <CustomCallout />
    </View>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
