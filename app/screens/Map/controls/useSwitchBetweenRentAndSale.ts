import { getCategoryForAnalytics, logUserAction, toAnalyticsCategoryParams } from '@/app/core/analytics';
import { centerOf, getDistanceBetween } from '@/app/core/helpers';
import { appStore, useAppDispatch } from '@/app/core/store';
import { resetBookableProjects, switchMapModeAndResetSearch, updateCity } from '@/app/state';

export type SearchMode = 'for_rent' | 'for_sale' | 'daily_rent';

const MAX_CITY_DISTANCE = 100000;

// Returns the city that the map shows, so that the map can zoom out to the whole city. Returns undefined if
// the user searched for a place by name, or if the filter's city is far from the map. The filter can contain
// an old city when looking up the new city has failed.
function getCityOnMap({ filter: { city, region, location }, general: { cities } }: RootState) {
  const cityRecord = cities.find(({ city_id }) => city_id === city.city_id);
  const center = cityRecord && centerOf([cityRecord.bounds.northEast, cityRecord.bounds.southWest]);
  if (location || !region || !center) return undefined;
  return getDistanceBetween({ latitude: center.lat, longitude: center.lng }, region) < MAX_CITY_DISTANCE
    ? cityRecord
    : undefined;
}

export function useSwitchBetweenRentAndSale() {
  const dispatch = useAppDispatch();

  return (mode: SearchMode) => {
    const state = appStore.getState();
    if (mode === state.filter.mapMode) return;
    const city = getCityOnMap(state);

    dispatch(switchMapModeAndResetSearch(mode));
    if (city) dispatch(updateCity(city));
    dispatch(resetBookableProjects());
    logUserAction('change_category', {
      ...toAnalyticsCategoryParams(getCategoryForAnalytics(appStore.getState().filter.category, mode)),
      source: 'nav',
    });
  };
}
