import { useQuery } from '@tanstack/react-query';
import Heart from 'lucide-react-native/icons/heart';
import LandPlot from 'lucide-react-native/icons/land-plot';
import Newspaper from 'lucide-react-native/icons/newspaper';
import { StyleSheet, View } from 'react-native';
import { MapButton, MyLocationIcon, SatelliteIcon } from '@/app/components/map';
import { logUserAction } from '@/app/core/analytics';
import { useAppNavigation } from '@/app/core/navigation';
import { getFromStorage } from '@/app/core/storage';
import { useAppSelector } from '@/app/core/store';
import { showFeedButtonKey } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, getSize } from '@/ui-kit';
import { ListingListIcon } from './ListingListIcon';
import { STCConnectionAvailabilityIcon } from './STCConnectionAvailabilityIcon';
import { useGoToMyLocation } from './useGoToMyLocation';

const MAX_CLOSE_SPAN = 2;
const LAND_CATEGORIES = [2, 15];
const ICON_SIZE = 30;

function useButtonStates() {
  const isCloseView = useAppSelector(
    ({ filter: { region } }) => region !== null && region.latitudeDelta < MAX_CLOSE_SPAN,
  );
  const isCalloutClosed = useAppSelector((state) => !state.general.callout.open);
  const isLand = useAppSelector((state) => LAND_CATEGORIES.includes(state.filter.category));
  const coverage = useAppSelector((state) => state.filter.stcData);
  const { data: showsFeed } = useQuery({
    queryKey: ['getShowFeed'],
    queryFn: () => getFromStorage(showFeedButtonKey),
    networkMode: 'always',
  });
  const isCovered = Boolean(coverage.fiber || coverage.fourth_generation || coverage.fifth_generation);
  return {
    coverage,
    showsLandCalculator: isLand && isCloseView,
    showsCoverage: isCovered && isCalloutClosed && isCloseView,
    showsFeed: Boolean(showsFeed) && isCalloutClosed && isCloseView,
    showsOthers: isCalloutClosed && isCloseView,
  };
}

function LandAreaCalculatorIcon() {
  const { navigate } = useAppNavigation();
  return (
    <MapButton label={strings('land_area')} onPress={() => navigate('LandAreaCalculatorScreen')}>
      <LandPlot size={ICON_SIZE} color={colors.GRAY_05} strokeWidth={1.75} />
    </MapButton>
  );
}

function FavoritesIcon({ visible }: { visible: boolean }) {
  const { navigate } = useAppNavigation();
  const open = () => {
    logUserAction('click_interaction', { target: 'open_favorites_list' });
    navigate('MyFavoritesScreen');
  };
  return (
    <MapButton label={strings('favorites')} visible={visible} onPress={open}>
      <Heart size={ICON_SIZE} color={colors.GRAY_05} strokeWidth={1.75} />
    </MapButton>
  );
}

function UserFeedIcon() {
  const { navigate } = useAppNavigation();
  return (
    <MapButton label={strings('user_feed')} onPress={() => navigate('UserFeedScreen')}>
      <Newspaper size={ICON_SIZE} color={colors.GRAY_05} strokeWidth={1.75} />
    </MapButton>
  );
}

/** Shows the map buttons in the lower corners. Most are hidden when zoomed out or while a callout is open. */
export function MapSideButtons() {
  const buttonStates = useButtonStates();
  const goToMyLocation = useGoToMyLocation();
  return (
    <>
      <View style={[styles.column, styles.atEnd]} pointerEvents="box-none">
        {buttonStates.showsLandCalculator && <LandAreaCalculatorIcon />}
        <FavoritesIcon visible={buttonStates.showsOthers} />
        <STCConnectionAvailabilityIcon
          coverage={buttonStates.coverage}
          visible={buttonStates.showsCoverage}
        />
        {buttonStates.showsFeed && <UserFeedIcon />}
      </View>
      <View style={[styles.column, styles.atStart]} pointerEvents="box-none">
        <SatelliteIcon edge="start" iconSize={ICON_SIZE} visible={buttonStates.showsOthers} />
        <MyLocationIcon
          edge="start"
          iconSize={ICON_SIZE}
          visible={buttonStates.showsOthers}
          onPress={goToMyLocation}
        />
        <ListingListIcon iconSize={ICON_SIZE} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  column: { position: 'absolute', bottom: getSize(100, 1).width, alignItems: 'center' },
  atEnd: { end: 10 },
  atStart: { start: 10, alignItems: 'flex-start' },
});
