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

const allCategoriesByMode: Partial<Record<MapMode, number>> = {
  for_sale: CATEGORY_ALL_FOR_SALE,
  daily_rent: CATEGORY_ALL_DAILY_RENT,
};

/** Clears all filters, but keeps the map mode and the location. */
export function resetSearch() {
  return (dispatch: AppDispatch, getState: () => RootState) => {
    const { mapMode } = getState().filter;
    dispatch(clearFilters());
    if (mapMode === 'daily_rent') dispatch(resetDailyRentFilter());
    // `clearFilters` leaves the filters that are stored on the device, and the next app start would restore
    // them. `updateCategory` deletes them, and stores the new category.
    dispatch(updateCategory({ category: allCategoriesByMode[mapMode] ?? CATEGORY_ALL_FOR_RENT }));
  };
}

/**
 * Switches the map mode. Starts with an empty map, all categories, and no filters. Keeps the name of a
 * searched place, because the map stays there.
 */
export function switchMapModeAndResetSearch(mode: MapMode) {
  return (dispatch: AppDispatch, getState: () => RootState) => {
    const { location } = getState().filter;
    dispatch(clearAllListing());
    dispatch(closeCallout());
    dispatch(setMapMode(mode));
    dispatch(resetSearch());
    dispatch(updateLocationString({ location }));
  };
}
