import { getCategoryForAnalytics, logUserAction, toAnalyticsCategoryParams } from '@/app/core/analytics';
import { createRegionAround, isInsideSaudi } from '@/app/core/helpers';
import { useGetIsCurrentScreen } from '@/app/core/navigation';
import { appStore, useAppDispatch } from '@/app/core/store';
import { updateGoToLocation, useCurrentLocation } from '@/app/state';
import { strings } from '@/app/texts';
import { hideErrorToast, toast } from '@/ui-kit';

export function useGoToMyLocation() {
  const dispatch = useAppDispatch();
  const isCurrentScreen = useGetIsCurrentScreen();
  const { fetchLocation } = useCurrentLocation({ askForLocation: true, enabled: false });

  return async () => {
    hideErrorToast();
    const category = getCategoryForAnalytics(appStore.getState().filter.category);
    logUserAction('click_interaction', {
      target: 'go_to_my_location',
      ...toAnalyticsCategoryParams(category),
    });
    const { region } = appStore.getState().filter;
    const { data: position } = await fetchLocation();
    // Doesn't move the map if the user has left this screen or moved the map while the position was loading.
    if (!position || !isCurrentScreen() || appStore.getState().filter.region !== region) return;
    if (!isInsideSaudi(position.lat, position.lng)) {
      toast({ type: 'error', body: strings('cannot_search_outside_saudi') });
    }
    dispatch(updateGoToLocation({ goToLocation: createRegionAround(position, 0.02) }));
  };
}
