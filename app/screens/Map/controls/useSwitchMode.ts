import { categoryParams, getCategoryForAnalytics, logUserAction } from '@/app/core/analytics';
import { centerOf, getDistanceBetween } from '@/app/core/helpers';
import { appStore, useAppDispatch } from '@/app/core/store';
import { CATEGORY_ALL_DAILY_RENT, CATEGORY_ALL_FOR_RENT, CATEGORY_ALL_FOR_SALE } from '@/app/domain';
import {
  enterMapMode,
  resetBookableProjects,
  resetDailyRentFilter,
  updateCategory,
  updateCity,
} from '@/app/state';

export type SearchMode = 'for_rent' | 'for_sale' | 'daily_rent';

const allOf: Record<SearchMode, number> = {
  for_rent: CATEGORY_ALL_FOR_RENT,
  for_sale: CATEGORY_ALL_FOR_SALE,
  daily_rent: CATEGORY_ALL_DAILY_RENT,
};

const FAR = 100000;

// The map returns to the whole city, but not to one that it has left: the circle of a region
// and the name of a place lead away without telling the new city.
function cityOnMap({ filter: { city, region, location }, general: { cities } }: AppState) {
  const known = cities.find(({ city_id }) => city_id === city.city_id);
  const middle = known && centerOf([known.bounds.northEast, known.bounds.southWest]);
  if (location || !region || !middle) return undefined;
  return getDistanceBetween({ latitude: middle.lat, longitude: middle.lng }, region) < FAR
    ? known
    : undefined;
}

export function useSwitchMode() {
  const dispatch = useAppDispatch();

  const chooseCategory = (mode: SearchMode) => {
    const category = allOf[mode];
    dispatch(updateCategory({ category }));
    logUserAction('change_category', {
      ...categoryParams(getCategoryForAnalytics(category, mode)),
      source: 'nav',
    });
  };

  return (mode: SearchMode) => {
    // Both are read before the filter is cleared.
    const state = appStore.getState();
    const { filter } = state;
    if (mode === filter.mapMode) return;
    const city = cityOnMap(state);
    const wasDailyRent = Boolean(filter.dailyRentFilter?.availability);

    dispatch(enterMapMode(mode));
    if (city) dispatch(updateCity(city));
    if (mode !== 'daily_rent') chooseCategory(mode);
    else if (!wasDailyRent) {
      chooseCategory(mode);
      dispatch(resetDailyRentFilter());
    }
    dispatch(resetBookableProjects());
  };
}
