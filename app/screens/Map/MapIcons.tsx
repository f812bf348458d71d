import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/app/core/store';
import { LicensingRequestsInfo, useFirstLicensingRequests } from '@/app/screens/Licensing';
import { DailyRentBar } from '@/app/screens/Search';
import { getStatusBarHeight } from '@/platform/window';
import { getSize } from '@/ui-kit';
import { GenericBanner } from './controls/GenericBanner';
import { MapCategories } from './controls/MapCategories';
import { MapCounterIcon } from './controls/MapCounterIcon';
import { MapMode } from './controls/MapMode';
import { MapSearchButton } from './controls/MapSearchButton';
import { MapSideButtons } from './controls/MapSideButtons';
import { PrivateListingIcon } from './controls/PrivateListingIcon';
import { SearchStatusNotice } from './controls/SearchStatusNotice';
import { useIsCountryView } from './useIsCountryView';

const STATUS_BAR = getStatusBarHeight() ?? 0;
const TOP = STATUS_BAR + 125;
const BUTTON_HEIGHT = getSize(10, 48).height;
const NOTES_HEIGHT = getSize(10, 110).height;

/**
 * Shows the controls over the map. Most of them are hidden in the country view, where they would cover the
 * circles of the regions.
 */
export const MapIcons = memo(function MapIcons() {
  const mapMode = useAppSelector((state) => state.filter.mapMode);
  const isDailyRentMode = mapMode === 'daily_rent';
  const isCountryView = useIsCountryView();
  const requests = useFirstLicensingRequests();
  const showsRequests =
    requests.length > 0 && !isCountryView && !isDailyRentMode && mapMode !== 'user_searches';
  const banner = (
    <GenericBanner
      top={TOP + (showsRequests ? NOTES_HEIGHT : 10)}
      iconTop={TOP + 2 * BUTTON_HEIGHT}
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
      {!isCountryView && <PrivateListingIcon top={TOP + 3 * BUTTON_HEIGHT} />}
      <MapSideButtons />
      <SearchStatusNotice />
      <MapCounterIcon />
    </View>
  );
});

const styles = StyleSheet.create({
  // Clips hidden buttons, which are positioned outside the screen and would make it wider.
  overlay: { ...StyleSheet.absoluteFill, overflow: 'hidden', paddingTop: STATUS_BAR + 8 },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 8, paddingStart: 10, gap: 4 },
  strip: { flex: 1 },
  requests: { width: '80%', marginStart: 10, marginTop: 4 },
});
