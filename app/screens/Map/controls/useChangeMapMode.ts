import { categoryParams, getCategoryForAnalytics, logUserAction } from '@/app/core/analytics';
import { centerOf, getDistanceBetween } from '@/app/core/helpers';
import { appStore, useAppDispatch } from '@/app/core/store';
import { enterMapMode, resetBookableProjects, updateCity } from '@/app/state';

export type SearchMode = 'for_rent' | 'for_sale' | 'daily_rent';

const FAR = 100000;

// The map returns to the whole city, but neither from a place that was found by its name nor to
// a city that it has left: where the look-up of the new one fails, the filter still has the old.
function cityOnMap({ filter: { city, region, location }, general: { cities } }: AppState) {
  const known = cities.find(({ city_id }) => city_id === city.city_id);
  const middle = known && centerOf([known.bounds.northEast, known.bounds.southWest]);
  if (location || !region || !middle) return undefined;
  return getDistanceBetween({ latitude: middle.lat, longitude: middle.lng }, region) < FAR
    ? known
    : undefined;
}

export function useChangeMapMode() {
  const dispatch = useAppDispatch();

  return (mode: SearchMode) => {
    const state = appStore.getState();
    if (mode === state.filter.mapMode) return;
    const city = cityOnMap(state);

    dispatch(enterMapMode(mode));
    if (city) dispatch(updateCity(city));
    dispatch(resetBookableProjects());
    logUserAction('change_category', {
      ...categoryParams(getCategoryForAnalytics(appStore.getState().filter.category, mode)),
      source: 'nav',
    });
  };
}
