import { logUserAction } from '@/app/core/analytics';
import { appStore, useAppDispatch } from '@/app/core/store';
import { CATEGORY_ALL_DAILY_RENT, CATEGORY_ALL_FOR_RENT, CATEGORY_ALL_FOR_SALE } from '@/app/domain';
import { clearFilters, resetDailyRentFilter, updateCategory } from '@/app/state';

function allOfMode() {
  const { mapMode } = appStore.getState().filter;
  if (mapMode === 'daily_rent') return CATEGORY_ALL_DAILY_RENT;
  return mapMode === 'for_sale' ? CATEGORY_ALL_FOR_SALE : CATEGORY_ALL_FOR_RENT;
}

/** Drops every filter but stays in the mode and at the place. */
export function useResetSearch() {
  const dispatch = useAppDispatch();
  return () => {
    const category = allOfMode();
    logUserAction('reset_search');
    dispatch(clearFilters());
    if (category === CATEGORY_ALL_DAILY_RENT) dispatch(resetDailyRentFilter());
    // Remembers the choice too: the old filters are not to return with the next start.
    dispatch(updateCategory({ category }));
  };
}
