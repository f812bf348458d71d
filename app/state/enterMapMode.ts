import type { AppDispatch } from '@/app/core/store';
import { clearFilters, type MapMode, removeDailyRentFilter, setMapMode } from './filter';
import { closeCallout } from './general';
import { clearAllListing } from './listing';

/** Another mode begins with an empty map and without the filters of the last one. */
export function enterMapMode(mode: MapMode) {
  return (dispatch: AppDispatch) => {
    dispatch(clearFilters());
    dispatch(clearAllListing());
    dispatch(closeCallout());
    dispatch(removeDailyRentFilter());
    dispatch(setMapMode(mode));
  };
}
