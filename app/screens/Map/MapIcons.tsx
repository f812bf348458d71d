import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/app/core/store';
import { LicensingRequestsInfo, useLicensingRequests } from '@/app/screens/Licensing';
import { DailyRentBar } from '@/app/screens/Search';
import { statusBarHeight } from '@/platform/window';
import { getSize } from '@/ui-kit';
import { GenericBanner } from './controls/GenericBanner';
import { MapCategories } from './controls/MapCategories';
import { MapCounterIcon } from './controls/MapCounterIcon';
import { MapMode } from './controls/MapMode';
import { MapSearchButton } from './controls/MapSearchButton';
import { PrivateListingIcon } from './controls/PrivateListingIcon';
import { SearchNotice } from './controls/SearchNotice';
import { SideButtons } from './controls/SideButtons';
import { useIsCountryView } from './useIsCountryView';

const STATUS_BAR = statusBarHeight() ?? 0;
const TOP = STATUS_BAR + 125;
const STEP = getSize(10, 48).height;
const NOTES = getSize(10, 110).height;

/**
 * All that floats over the search map. The search itself follows the filter. In the country
 * view nothing covers a region's circle.
 */
export const MapIcons = memo(function MapIcons() {
  const mapMode = useAppSelector((state) => state.filter.mapMode);
  const isDailyRentMode = mapMode === 'daily_rent';
  const isCountryView = useIsCountryView();
  const requests = useLicensingRequests();
  const showsRequests =
    requests.length > 0 && !isCountryView && !isDailyRentMode && mapMode !== 'user_searches';
  const banner = (
    <GenericBanner
      top={TOP + (showsRequests ? NOTES : 10)}
      iconTop={TOP + 2 * STEP}
      isDailyRentMode={isDailyRentMode}
    />
  );

  return (
    <View style={styles.overlay} pointerEvents="box-none">
      <MapMode />
      <View style={styles.row} pointerEvents="box-none">
        <MapSearchButton />
        <View style={styles.strip}>
          <MapCategories />
        </View>
      </View>
      {showsRequests && <LicensingRequestsInfo requests={requests} style={styles.requests} />}
      {isDailyRentMode && <DailyRentBar>{!isCountryView && banner}</DailyRentBar>}
      {!isDailyRentMode && !isCountryView && banner}
      {!isCountryView && <PrivateListingIcon top={TOP + 3 * STEP} />}
      <SideButtons />
      <SearchNotice />
      <MapCounterIcon />
    </View>
  );
});

const styles = StyleSheet.create({
  // Hidden buttons wait beside the screen: they must not make it wider.
  overlay: { ...StyleSheet.absoluteFill, overflow: 'hidden', paddingTop: STATUS_BAR + 8 },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 8, paddingStart: 10, gap: 4 },
  strip: { flex: 1 },
  requests: { width: '80%', marginStart: 10, marginTop: 4 },
});
