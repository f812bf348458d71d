import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import type { BookingPrice } from '@/app/api/dailyRent';
import { isDailyRentCategories } from '@/app/core/helpers';
import type { Listing } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { BottomDrawer, type CalendarDay, colors, Loader } from '@/ui-kit';
import { BookingCalendar } from './BookingCalendar';
import { formatToDateData } from './dates';
import { showDatesUnavailableDialog } from './showDatesUnavailableDialog';
import { useBookingDates } from './useBookingDates';

interface BookingCalendarBottomModalProps {
  listing: Pick<Listing, 'id' | 'category'> &
    Partial<Pick<Listing, 'daily_rentable' | 'user_id' | 'employee_user_id'>>;
  visible: boolean;
  onDismiss: () => void;
  onPricingLoading?: (isLoading: boolean) => void;
  /** Called whenever the dates or the price change, even while the modal is hidden. */
  onDateRangeSelected: (checkIn?: CalendarDay, checkOut?: CalendarDay, price?: BookingPrice) => void;
  /** Check-in and check-out dates from the search filters. */
  selectedDatesTimestamp?: readonly [number, number];
}

export function BookingCalendarBottomModal({
  listing,
  visible,
  onDismiss,
  onPricingLoading,
  onDateRangeSelected,
  selectedDatesTimestamp: datesFromSearch,
}: BookingCalendarBottomModalProps) {
  const { user, isListingOwner } = useUser();
  const {
    firstDateSelection: checkIn,
    secondDateSelection: checkOut,
    calculatedPrice: price,
    isLoadingPrice,
    refetchCalculatedPrice,
    clearCheckInDate,
    ...dates
  } = useBookingDates({
    listingId: listing.id,
    onDateUnavailable: (mayBeOwnBooking) => mayBeOwnBooking || showDatesUnavailableDialog(),
    checkInDate: datesFromSearch && formatToDateData(datesFromSearch[0]),
    checkOutDate: datesFromSearch && formatToDateData(datesFromSearch[1]),
  });

  const reportLoading = useEffectEvent((isLoading: boolean) => onPricingLoading?.(isLoading));
  useEffect(() => reportLoading(isLoadingPrice), [isLoadingPrice]);

  const report = useEffectEvent(onDateRangeSelected);
  useEffect(() => report(checkIn, checkOut, price), [checkIn, checkOut, price]);

  const isDailyRent = isDailyRentCategories(listing.category) || Boolean(listing.daily_rentable);
  const refreshPrice = useEffectEvent(() => {
    const hasStay = Boolean(datesFromSearch && checkIn && checkOut);
    if (hasStay && user && isDailyRent && !isListingOwner(listing)) {
      refetchCalculatedPrice({ cancelRefetch: false });
    }
  });
  useFocusEffect(useCallback(() => refreshPrice(), []));

  const confirm = () => {
    if (checkIn && checkOut && price?.total_price) onDateRangeSelected(checkIn, checkOut, price);
    else clearCheckInDate();
    onDismiss();
  };

  return (
    <BottomDrawer
      visible={visible}
      onDismiss={onDismiss}
      title={strings('choose_booking_date')}
      confirmText={strings('ok')}
      onConfirm={confirm}
    >
      {dates.isLoading ? (
        <Loader />
      ) : (
        <BookingCalendar
          minDate={dates.todayDate}
          maxDate={dates.maxDate}
          onDayPressed={dates.onDaySelected}
          selectedRanges={dates.selectedRanges}
          unavailableDates={dates.unavailableDates}
          unavailableDatesTimestamp={dates.unavailableDatesTimestamp}
          firstDateSelection={checkIn}
          secondDateSelection={checkOut}
          background={colors.WHITE}
          showReset={Boolean(checkIn && checkOut)}
          onReset={clearCheckInDate}
        />
      )}
    </BottomDrawer>
  );
}
