import MapIconDrawing from 'lucide-react-native/icons/map';
import { getCategoryForAnalytics, logUserAction, toAnalyticsCategoryParams } from '@/app/core/analytics';
import { currentScreen, useAppNavigation } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { setUserSearchesMode } from '@/app/state';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';
import { ExpandingButton } from './ExpandingButton';

/** Shows a button that leads from a list back to the map. */
export function MapIcon({ iconSize, isExpanded }: { iconSize: number; isExpanded: boolean }) {
  const { navigate } = useAppNavigation();

  const press = () => {
    if (currentScreen() === 'UserSearchesScreen') {
      appStore.dispatch(setUserSearchesMode('map'));
      return;
    }
    const { category, mapMode } = appStore.getState().filter;
    logUserAction('click_interaction', {
      target: 'listings_map_view',
      ...toAnalyticsCategoryParams(getCategoryForAnalytics(category, mapMode)),
    });
    navigate('MapScreen');
  };

  return (
    <ExpandingButton
      label={strings('show_map')}
      isExpanded={isExpanded}
      color={colors.WHITE}
      backgroundColor={colors.GRAY_07}
      onPress={press}
    >
      <MapIconDrawing size={iconSize} color={colors.WHITE} strokeWidth={1.75} />
    </ExpandingButton>
  );
}
