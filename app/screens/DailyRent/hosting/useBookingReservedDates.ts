import { useQueryClient } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import { useSubmit } from '@/app/components';
import {
  type DayMarks,
  formatReservedDates,
  generateCustomStyle,
  getReservedDaysQueryKey,
} from '@/app/components/booking';
import { useShowSuccessAndLeaveForm } from '@/app/components/form';
import { toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useAppNavigation, useMarkUnsavedInput } from '@/app/core/navigation';
import { useSignedInQuery } from '@/app/state';
import { useToday } from '@/platform/clock';
import { type CalendarDay, colors } from '@/ui-kit';
import { getReservedDatesForOwner, updateOwnerReservedDays } from '../operations';

const blockedStyle = { customStyles: generateCustomStyle(colors.BLUE_04, colors.WHITE, colors.GRAY_01) };
const unblockedStyle = {
  selected: false,
  customStyles: generateCustomStyle(colors.GRAY_01, colors.GRAY_05, colors.GRAY_01),
};

/** Manages the days on which a host blocks bookings: the saved days, and changes that are not saved yet. */
export function useBookingReservedDates(listingId: number) {
  const queryClient = useQueryClient();
  const { goBack } = useAppNavigation();
  const endForm = useShowSuccessAndLeaveForm();
  const query = useSignedInQuery({
    queryKey: ['getReservedDatesForOwner', listingId],
    queryFn: () => getReservedDatesForOwner({ id: listingId }),
    gcTime: 0,
  });
  const today = useToday();
  const { reservedBySystem, reservedByOwner } = useMemo(() => {
    return formatReservedDates(asList(query.data).filter(({ reserved_date }) => reserved_date >= today));
  }, [query.data, today]);

  // Unsaved changes by day: true blocks the day, false unblocks the day. If a guest books a changed day
  // before the owner saves, the change is ignored.
  const [changedDays, setChangedDays] = useState<Record<string, boolean>>({});
  useMarkUnsavedInput(changedDays);
  const changes = Object.entries(changedDays).filter(([day]) => !reservedBySystem[day]);
  const ownerReservedDates: DayMarks = {
    ...reservedByOwner,
    ...Object.fromEntries(
      changes.map(([day, isReserved]) => [day, isReserved ? blockedStyle : unblockedStyle]),
    ),
  };

  function onDayPressed({ dateString }: CalendarDay) {
    if (reservedBySystem[dateString]) return;
    setChangedDays((days) => ({ ...days, [dateString]: !days[dateString] }));
  }

  const { submit, isPending, isSending } = useSubmit(['updateOwnerReservedDays', listingId], async () => {
    const dates = Object.keys(ownerReservedDates).map((day) => ({
      date: Date.parse(day),
      to_be_reserved: changedDays[day] ?? true,
    }));
    await updateOwnerReservedDays({ id: listingId, dates }).catch(async (error) => {
      // Reload the days, because a guest may have booked one of
      // them. Otherwise every further attempt would fail too.
      await query.refetch();
      throw error;
    });
    // Reload all queries that contain free days, including the query of this screen. The user may have closed
    // and reopened the screen during the request. The screen then still shows the old days, and saving the
    // old days would undo the change.
    for (const queryKey of [
      getReservedDaysQueryKey(listingId),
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
