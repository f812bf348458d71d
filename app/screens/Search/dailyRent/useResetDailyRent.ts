import { setInStorage } from '@/app/core/storage';
import { useAppDispatch } from '@/app/core/store';
import { clearFilters, resetDailyRentFilter } from '@/app/state';

export function useResetDailyRent() {
  const dispatch = useAppDispatch();
  return () => {
    dispatch(clearFilters());
    dispatch(resetDailyRentFilter());
    // Otherwise the next start would bring them back.
    setInStorage('last_filters', null);
  };
}
