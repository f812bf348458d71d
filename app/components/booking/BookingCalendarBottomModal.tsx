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
import { explainUnavailable } from './explainUnavailable';
import { useBookingDates } from './useBookingDates';

interface BookingCalendarBottomModalProps {
  listing: Pick<Listing, 'id' | 'category'> &
    Partial<Pick<Listing, 'daily_rentable' | 'user_id' | 'employee_user_id'>>;
  visible: boolean;
  onDismiss: () => void;
  onPricingLoading?: (isLoading: boolean) => void;
  /** Called with every change of the stay or its price, also while the drawer is hidden. */
  onDateRangeSelected: (checkIn?: CalendarDay, checkOut?: CalendarDay, price?: BookingPrice) => void;
  /** Check-in and check-out that were chosen for the search. */
  selectedDatesTimestamp?: readonly [number, number];
}

export function BookingCalendarBottomModal({
  listing,
  visible,
  onDismiss,
  onPricingLoading,
  onDateRangeSelected,
  selectedDatesTimestamp: searched,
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
    onDateUnavailable: (mayBeOwn) => mayBeOwn || explainUnavailable(),
    checkInDate: searched && formatToDateData(searched[0]),
    checkOutDate: searched && formatToDateData(searched[1]),
  });

  const reportLoading = useEffectEvent((isLoading: boolean) => onPricingLoading?.(isLoading));
  useEffect(() => reportLoading(isLoadingPrice), [isLoadingPrice]);

  const report = useEffectEvent(onDateRangeSelected);
  useEffect(() => report(checkIn, checkOut, price), [checkIn, checkOut, price]);

  const isDailyRent = isDailyRentCategories(listing.category) || Boolean(listing.daily_rentable);
  const refreshPrice = useEffectEvent(() => {
    const hasStay = Boolean(searched && checkIn && checkOut);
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
