import { useQueryClient } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import { useSubmit } from '@/app/components';
import {
  type DayMarks,
  formatReservedDates,
  generateCustomStyle,
  reservedDaysKey,
} from '@/app/components/booking';
import { useEndForm } from '@/app/components/form';
import { toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useAppNavigation, useUnsavedInput } from '@/app/core/navigation';
import { useOwnQuery } from '@/app/state';
import { useToday } from '@/platform/clock';
import { type CalendarDay, colors } from '@/ui-kit';
import { getReservedDatesForOwner, updateOwnerReservedDays } from '../operations';

const marked = { customStyles: generateCustomStyle(colors.BLUE_04, colors.WHITE, colors.GRAY_01) };
const unmarked = {
  selected: false,
  customStyles: generateCustomStyle(colors.GRAY_01, colors.GRAY_05, colors.GRAY_01),
};

/** The days of a unit that its host keeps back, and those that the host presses now. */
export function useBookingReservedDates(listingId: number) {
  const queryClient = useQueryClient();
  const { goBack } = useAppNavigation();
  const endForm = useEndForm();
  const query = useOwnQuery({
    queryKey: ['getReservedDatesForOwner', listingId],
    queryFn: () => getReservedDatesForOwner({ id: listingId }),
    gcTime: 0,
  });
  const today = useToday();
  const { reservedBySystem, reservedByOwner } = useMemo(() => {
    return formatReservedDates(asList(query.data).filter(({ reserved_date }) => reserved_date >= today));
  }, [query.data, today]);

  // Whether each is to be kept back. A day that a guest has booked meanwhile is no longer the host's.
  const [pressed, setPressed] = useState<Record<string, boolean>>({});
  useUnsavedInput(pressed);
  const changes = Object.entries(pressed).filter(([day]) => !reservedBySystem[day]);
  const ownerReservedDates: DayMarks = {
    ...reservedByOwner,
    ...Object.fromEntries(changes.map(([day, isReserved]) => [day, isReserved ? marked : unmarked])),
  };

  function onDayPressed({ dateString }: CalendarDay) {
    if (reservedBySystem[dateString]) return;
    setPressed((days) => ({ ...days, [dateString]: !days[dateString] }));
  }

  const { submit, isPending, isSending } = useSubmit(['updateOwnerReservedDays', listingId], async () => {
    const dates = Object.keys(ownerReservedDates).map((day) => ({
      date: Date.parse(day),
      to_be_reserved: pressed[day] ?? true,
    }));
    await updateOwnerReservedDays({ id: listingId, dates }).catch(async (error) => {
      // Else a day that a guest has booked meanwhile is refused each time.
      await query.refetch();
      throw error;
    });
    // Guests' calendars and the host's own prices show which days are free. This page may have been
    // opened anew meanwhile: with the days of before it would take this back.
    for (const queryKey of [
      reservedDaysKey(listingId),
      ['getUpcomingListingDailyPrices', listingId],
      ['getReservedDatesForOwner', listingId],
    ]) {
      queryClient.invalidateQueries({ queryKey });
    }
    endForm('reserved_days_updated', goBack);
  });

  return {
    request: toRequestState(query, 'dates_not_loaded'),
    isLoaded: query.data !== undefined,
    unavailableDates: reservedBySystem,
    ownerReservedDates,
    onDayPressed,
    onSubmit: submit,
    isUpdateLoading: isPending,
    isSending,
  };
}
