import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { updateSingleDailyRentFilter } from '@/app/state';
import { useToday } from '@/platform/clock';

/** Clears the dates of a daily rent search once the check-in date has passed. */
export function useClearPastStayDates() {
  const dispatch = useAppDispatch();
  const checkIn = useAppSelector((state) => state.filter.dailyRentFilter?.bookingCheckInTimestamp);
  const isPast = useToday() > (checkIn ?? Number.POSITIVE_INFINITY);

  useEffect(() => {
    if (!isPast) return;
    for (const key of ['bookingCheckInTimestamp', 'bookingCheckOutTimestamp'] as const) {
      dispatch(updateSingleDailyRentFilter({ key, value: undefined }));
    }
  }, [isPast, dispatch]);
}
