import { categoryParams, getCategoryForAnalytics, logUserAction } from '@/app/core/analytics';
import { isInsideSaudi, regionAround } from '@/app/core/helpers';
import { useIsCurrentScreen } from '@/app/core/navigation';
import { appStore, useAppDispatch } from '@/app/core/store';
import { updateGoToLocation, useCurrentLocation } from '@/app/state';
import { strings } from '@/app/texts';
import { hideErrorToast, toast } from '@/ui-kit';

export function useGoToMyLocation() {
  const dispatch = useAppDispatch();
  const isCurrentScreen = useIsCurrentScreen();
  const { fetchLocation } = useCurrentLocation({ askForLocation: true, enabled: false });

  return async () => {
    hideErrorToast();
    const category = getCategoryForAnalytics(appStore.getState().filter.category);
    logUserAction('click_interaction', {
      target: 'go_to_my_location',
      ...categoryParams(category),
    });
    const { region } = appStore.getState().filter;
    const { data: position } = await fetchLocation();
    // Whoever has left or moved the map meanwhile is looking at something else.
    if (!position || !isCurrentScreen() || appStore.getState().filter.region !== region) return;
    if (!isInsideSaudi(position.lat, position.lng)) {
      toast({ type: 'error', body: strings('cannot_search_outside_saudi') });
    }
    dispatch(updateGoToLocation({ goToLocation: regionAround(position, 0.02) }));
  };
}
