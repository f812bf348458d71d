import ListIcon from 'lucide-react-native/icons/list';
import { ExpandingButton } from '@/app/components/map';
import { getCategoryForAnalytics, logUserAction, toAnalyticsCategoryParams } from '@/app/core/analytics';
import { currentScreen, useAppNavigation } from '@/app/core/navigation';
import { appStore, useAppSelector } from '@/app/core/store';
import { setUserSearchesMode } from '@/app/state';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';

export function ListingListIcon({ iconSize }: { iconSize: number }) {
  const { navigate } = useAppNavigation();
  const isMapMoving = useAppSelector((state) => state.general.isMapMoving);

  const press = () => {
    if (currentScreen() === 'UserSearchesScreen') {
      appStore.dispatch(setUserSearchesMode('list'));
      return;
    }
    const { category, mapMode } = appStore.getState().filter;
    logUserAction('click_interaction', {
      target: 'listings_list_view',
      ...toAnalyticsCategoryParams(getCategoryForAnalytics(category, mapMode)),
    });
    navigate('ListingListScreen');
  };

  return (
    <ExpandingButton
      label={strings('show_list')}
      isExpanded={!isMapMoving}
      color={colors.GRAY_07}
      backgroundColor={colors.WHITE}
      onPress={press}
    >
      <ListIcon size={iconSize} color={colors.GRAY_06} strokeWidth={1.75} />
    </ExpandingButton>
  );
}
