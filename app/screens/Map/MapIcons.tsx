import { useQuery } from '@tanstack/react-query';
import Handshake from 'lucide-react-native/icons/handshake';
import Heart from 'lucide-react-native/icons/heart';
import LandPlot from 'lucide-react-native/icons/land-plot';
import Newspaper from 'lucide-react-native/icons/newspaper';
import { memo } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useConfigurations } from '@/app/api/info';
import { MapButton, MyLocationIcon, SatelliteIcon } from '@/app/components/map';
import { getCategoryForAnalytics, logUserAction } from '@/app/core/analytics';
import { isInsideSaudi } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { getFromStorage } from '@/app/core/storage';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import { DailyRentBar } from '@/app/screens/Search';
import { updateGoToLocation, useCurrentLocation } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, getSize, toast } from '@/ui-kit';
import { CoverageButton } from './controls/CoverageButton';
import { GenericBanner } from './controls/GenericBanner';
import { ListingListIcon } from './controls/ListingListIcon';
import { MapCategories } from './controls/MapCategories';
import { MapCounter } from './controls/MapCounter';
import { MapMode } from './controls/MapMode';
import { MapSearchButton } from './controls/MapSearchButton';
import { SearchNotice } from './controls/SearchNotice';

const CLOSE_VIEW = 2;
const LAND_CATEGORIES = [2, 15];
const ICON = 22;

function useGoToMyLocation() {
  const dispatch = useAppDispatch();
  const { fetchLocation } = useCurrentLocation({ askForLocation: true, enabled: false });

  return async () => {
    const category = getCategoryForAnalytics(appStore.getState().filter.category);
    logUserAction('click_interaction', {
      target: 'go_to_my_location',
      property_category: category?.ga_property_category,
      listing_type: category?.ga_listing_type,
    });
    const { data: position } = await fetchLocation();
    if (!position) return;
    if (!isInsideSaudi(position.lat, position.lng)) {
      toast({ type: 'error', body: strings('cannot_search_outside_saudi') });
    }
    dispatch(
      updateGoToLocation({
        goToLocation: {
          latitude: position.lat,
          longitude: position.lng,
          latitudeDelta: 0.02,
          longitudeDelta: 0.02,
        },
      }),
    );
  };
}

function useButtonStates() {
  const isCloseView = useAppSelector(
    ({ filter: { region } }) => region !== null && region.latitudeDelta < CLOSE_VIEW,
  );
  const isCalloutClosed = useAppSelector((state) => !state.general.callout.open);
  const isLand = useAppSelector((state) => LAND_CATEGORIES.includes(state.filter.category));
  const coverage = useAppSelector((state) => state.filter.stcData);
  const { data: showsFeed } = useQuery({
    queryKey: ['getShowFeed'],
    queryFn: () => getFromStorage<boolean>('show_feed', false),
  });
  const isCovered = Boolean(coverage.fiber || coverage.fourth_generation || coverage.fifth_generation);
  return {
    coverage,
    showsLandCalculator: isLand && isCloseView,
    showsCoverage: isCovered && isCloseView,
    showsFeed: Boolean(showsFeed) && isCalloutClosed && isCloseView,
    showsOthers: isCalloutClosed && isCloseView,
  };
}

// All that floats over the search map. The search itself follows the filter.
export const MapIcons = memo(function MapIcons() {
  const { navigate } = useAppNavigation();
  const isDailyRentMode = useAppSelector((state) => state.filter.mapMode === 'daily_rent');
  const { privateListingsConfig } = useConfigurations();
  const goToMyLocation = useGoToMyLocation();
  const shows = useButtonStates();

  const openFavorites = () => {
    logUserAction('click_interaction', { target: 'open_favorites_list' });
    navigate('MyFavoritesScreen');
  };

  return (
    <View style={styles.overlay} pointerEvents="box-none">
      <MapMode />
      <View style={styles.row} pointerEvents="box-none">
        <MapSearchButton />
        <View style={styles.strip}>
          <MapCategories />
        </View>
      </View>
      {isDailyRentMode && <DailyRentBar />}
      {!isDailyRentMode && <GenericBanner top={TOP + 10} iconTop={TOP + 2 * STEP} />}
      {privateListingsConfig?.enabled && (
        <View style={styles.privateListings}>
          <MapButton label={strings('private_listings')} onPress={() => navigate('PrivateListingListScreen')}>
            <Handshake size={ICON} color={colors.PRIMARY_06} strokeWidth={1.75} />
          </MapButton>
        </View>
      )}
      <View style={[styles.column, styles.atEnd]} pointerEvents="box-none">
        {shows.showsLandCalculator && (
          <MapButton label={strings('land_area')} onPress={() => navigate('LandAreaCalculatorScreen')}>
            <LandPlot size={ICON} color={colors.GRAY_05} strokeWidth={1.75} />
          </MapButton>
        )}
        <MapButton label={strings('favorites')} visible={shows.showsOthers} onPress={openFavorites}>
          <Heart size={ICON} color={colors.GRAY_05} strokeWidth={1.75} />
        </MapButton>
        <CoverageButton coverage={shows.coverage} visible={shows.showsCoverage} />
        {shows.showsFeed && (
          <MapButton label={strings('user_feed')} onPress={() => navigate('UserFeedScreen')}>
            <Newspaper size={ICON} color={colors.GRAY_05} strokeWidth={1.75} />
          </MapButton>
        )}
      </View>
      <View style={[styles.column, styles.atStart]} pointerEvents="box-none">
        <SatelliteIcon edge="start" iconSize={ICON} visible={shows.showsOthers} />
        <MyLocationIcon edge="start" iconSize={ICON} visible={shows.showsOthers} onPress={goToMyLocation} />
        <ListingListIcon iconSize={30} />
      </View>
      <SearchNotice />
      <MapCounter />
    </View>
  );
});

const STATUS_BAR = StatusBar.currentHeight ?? 0;
const TOP = STATUS_BAR + 125;
const STEP = getSize(10, 48).height;

const styles = StyleSheet.create({
  // Hidden buttons wait beside the screen: they must not make it wider.
  overlay: { ...StyleSheet.absoluteFill, overflow: 'hidden', paddingTop: STATUS_BAR + 8 },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 8, paddingStart: 10, gap: 4 },
  strip: { flex: 1 },
  privateListings: { position: 'absolute', top: TOP + 3 * STEP, end: 12 },
  column: { position: 'absolute', bottom: getSize(100, 1).width, alignItems: 'center' },
  atEnd: { end: 10 },
  atStart: { start: 10, alignItems: 'flex-start' },
});
