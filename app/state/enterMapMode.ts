import type { AppDispatch } from '@/app/core/store';
import { CATEGORY_ALL_DAILY_RENT, CATEGORY_ALL_FOR_RENT, CATEGORY_ALL_FOR_SALE } from '@/app/domain';
import {
  clearFilters,
  type MapMode,
  resetDailyRentFilter,
  setMapMode,
  updateCategory,
  updateLocationString,
} from './filter';
import { closeCallout } from './general';
import { clearAllListing } from './listing';

const allOf: Partial<Record<MapMode, number>> = {
  for_sale: CATEGORY_ALL_FOR_SALE,
  daily_rent: CATEGORY_ALL_DAILY_RENT,
};

/** Drops every filter but stays in the mode and at the place. */
export function resetSearch() {
  return (dispatch: AppDispatch, getState: () => AppState) => {
    const { mapMode } = getState().filter;
    dispatch(clearFilters());
    if (mapMode === 'daily_rent') dispatch(resetDailyRentFilter());
    // Remembers the choice too: the old filters are not to return with the next start.
    dispatch(updateCategory({ category: allOf[mapMode] ?? CATEGORY_ALL_FOR_RENT }));
  };
}

/**
 * Another mode begins with an empty map, with all of its categories and no filter. A place that was found
 * by its name stays named: the map stays there.
 */
export function enterMapMode(mode: MapMode) {
  return (dispatch: AppDispatch, getState: () => AppState) => {
    const { location } = getState().filter;
    dispatch(clearAllListing());
    dispatch(closeCallout());
    dispatch(setMapMode(mode));
    dispatch(resetSearch());
    dispatch(updateLocationString({ location }));
  };
}
