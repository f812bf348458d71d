import { setInStorage } from '@/app/core/storage';
import { useAppDispatch } from '@/app/core/store';
import { CATEGORY_ALL_DAILY_RENT } from '@/app/domain';
import { categoryKey, clearFilters, filtersKey, resetDailyRentFilter } from '@/app/state';

export function useResetDailyRent() {
  const dispatch = useAppDispatch();
  return () => {
    dispatch(clearFilters());
    dispatch(resetDailyRentFilter());
    // Otherwise the next start would bring them back.
    setInStorage(categoryKey, CATEGORY_ALL_DAILY_RENT);
    setInStorage(filtersKey, null);
  };
}
