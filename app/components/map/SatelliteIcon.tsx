import Satellite from 'lucide-react-native/icons/satellite';
import { getCategoryForAnalytics, logUserAction, toAnalyticsCategoryParams } from '@/app/core/analytics';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import { setMapType } from '@/app/state';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';
import { MapButton } from './MapButton';

interface SatelliteIconProps {
  width?: number;
  height?: number;
  iconSize: number;
  visible?: boolean;
  edge?: 'start' | 'end';
}

/**
 * Shows a button that switches all maps between the standard and the satellite view, except for maps with
 * their own `mapType`.
 */
export function SatelliteIcon({ iconSize, ...button }: SatelliteIconProps) {
  const dispatch = useAppDispatch();
  const isSatellite = useAppSelector((state) => state.general.mapType === 'satellite');

  const toggle = () => {
    dispatch(setMapType({ mapType: isSatellite ? 'standard' : 'satellite' }));
    logUserAction('click_interaction', {
      target: isSatellite ? 'map_default' : 'map_satellite',
      ...toAnalyticsCategoryParams(getCategoryForAnalytics(appStore.getState().filter.category)),
    });
  };

  return (
    <MapButton {...button} label={strings('satellite')} onPress={toggle}>
      <Satellite size={iconSize} color={isSatellite ? colors.PRIMARY : colors.GRAY} strokeWidth={1.75} />
    </MapButton>
  );
}
