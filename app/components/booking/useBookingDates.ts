import { keepPreviousData, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import {
  type BookingPrice,
  getBookingPriceWithDiscount,
  getReservedDatesPublic,
  initiateListingReservation,
} from '@/app/api/dailyRent';
import { asList, dayInMilliseconds } from '@/app/core/helpers';
import { useAppNavigation, useGetIsCurrentScreen } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { formatRiyals } from '@/app/domain';
import { useUser, useUserQueryKey } from '@/app/state';
import { strings } from '@/app/texts';
import { useClockValue, useToday } from '@/platform/clock';
import { type CalendarDay, colors, showDialog, toast } from '@/ui-kit';
import { useSubmit } from '../useSubmit';
import { blockDateRange, formatReservedDates, formatToCalendarDate, getBookableDateRange } from './dates';

interface Options {
  listingId: number;
  /**
   * Called when the chosen dates are cleared because a day is already booked or in the past. Called again if
   * the user continues without choosing new dates. `mayBeOwnBooking` is true if the user has started to pay
   * for these dates, so the days may be booked by this payment.
   */
  onDateUnavailable?: (mayBeOwnBooking?: boolean) => void;
  onNextSuccess?: (price: BookingPrice) => void;
  checkInDate?: CalendarDay;
  checkOutDate?: CalendarDay;
}

interface Stay {
  checkIn?: CalendarDay;
  checkOut?: CalendarDay;
  wasCleared?: boolean;
}

const LAST_CHECK_IN_HOUR = 21;
const isTooLateForCheckIn = () => new Date().getHours() >= LAST_CHECK_IN_HOUR;

const staysWithStartedPayment = new Set<string>();
const getStayKey = (listingId: number, checkIn?: number) =>
  [appStore.getState().auth.user?.user_id, listingId, checkIn].join('/');

/**
 * Remembers that the user has started to pay for this stay. If the days then become unavailable, the reason
 * may be this payment, even if its response was lost.
 */
export const markStayPaymentStarted = (listingId: number, checkIn?: number) =>
  staysWithStartedPayment.add(getStayKey(listingId, checkIn));

export const getReservedDaysQueryKey = (listingId: number) => ['getReservedDatesPublic', listingId];

function useReservedDays(id: number) {
  const { data, isLoading, refetch } = useQuery({
    queryKey: getReservedDaysQueryKey(id),
    queryFn: () => getReservedDatesPublic({ id }),
    refetchOnWindowFocus: true,
  });
  return { ...useMemo(() => formatReservedDates(asList(data)), [data]), isLoading, refetch };
}

export function useBookingDates({
  listingId,
  onDateUnavailable,
  onNextSuccess,
  checkInDate,
  checkOutDate,
}: Options) {
  const { goBack } = useAppNavigation();
  const isCurrentScreen = useGetIsCurrentScreen();
  const { user } = useUser();
  const today = useToday();
  const { minDate, maxDate } = getBookableDateRange(today);
  // From 9 p.m. on, check-in on the same day is no longer possible.
  const todayDate = useClockValue(isTooLateForCheckIn)
    ? formatToCalendarDate(today + dayInMilliseconds)
    : minDate;
  const [stay, setStay] = useState<Stay>({ checkIn: checkInDate, checkOut: checkOutDate });
  const { checkIn, checkOut } = stay;
  const { reservedBySystem, reservedByOwner, timestamps, isLoading, refetch } = useReservedDays(listingId);

  const { ranges, unavailable: hasBookedDay } = useMemo(
    () =>
      blockDateRange(
        colors.BLUE_04,
        colors.WHITE,
        checkIn?.dateString,
        checkOut?.dateString,
        Object.keys(reservedBySystem),
        Object.keys(reservedByOwner),
      ),
    [checkIn, checkOut, reservedBySystem, reservedByOwner],
  );

  // Also check the first day, because dates from the search filters may start on a reserved day or in the
  // past.
  const unavailable =
    hasBookedDay || Boolean(checkIn && (reservedBySystem[checkIn.dateString] || checkIn.timestamp < today));

  const clearStay = useEffectEvent(() => {
    setStay({ wasCleared: true });
    if (isCurrentScreen())
      onDateUnavailable?.(staysWithStartedPayment.has(getStayKey(listingId, checkIn?.timestamp)));
  });
  useEffect(() => {
    if (unavailable) clearStay();
  }, [unavailable]);

  const queryClient = useQueryClient();
  const priceKey = useUserQueryKey([
    'getCalculatedBookingPriceWithDiscount',
    checkIn?.timestamp,
    checkOut?.timestamp,
    listingId,
  ]);
  const price = useQuery({
    queryKey: priceKey,
    queryFn: async () => {
      const stay = { start_date: checkIn?.timestamp ?? 0, end_date: checkOut?.timestamp ?? 0 };
      const response = await getBookingPriceWithDiscount({ id: listingId, ...stay }, Boolean(user));
      // If the response contains no price, keep the last known price.
      return response ?? queryClient.getQueryData<BookingPrice>(priceKey) ?? null;
    },
    enabled: Boolean(checkIn && checkOut && !unavailable),
    // Show the previous price until the price for the new dates has loaded.
    placeholderData: keepPreviousData,
    refetchOnWindowFocus: true,
  });
  const calculatedPrice = price.data ?? undefined;

  const onDaySelected = (day: CalendarDay) => {
    const isBookable = !reservedBySystem[day.dateString];
    if (!checkIn || checkOut) {
      if (isBookable) setStay({ checkIn: day, checkOut: undefined });
    } else if (day.timestamp < checkIn.timestamp) setStay({ checkIn: day, checkOut: checkIn });
    else if (day.timestamp > checkIn.timestamp) setStay({ checkIn, checkOut: day });
  };

  const reservation = useSubmit(
    ['initiateListingReservation', listingId],
    async (from: CalendarDay, to: CalendarDay) => {
      const shownPrice = calculatedPrice?.discounted_price;
      await initiateListingReservation({
        listing_id: listingId,
        start_date: from.timestamp,
        end_date: to.timestamp,
        referral_code: appStore.getState().general.referralCode,
      }).catch((error) => {
        // Reload the reserved days, because somebody else may have booked the chosen dates.
        refetch();
        throw error;
      });
      // The host may have changed the price since it was shown.
      const { data: newPrice } = await price.refetch({ throwOnError: true });
      if (!newPrice || !isCurrentScreen()) return;
      if (newPrice.discounted_price === shownPrice) return onNextSuccess?.(newPrice);
      showDialog({
        message: strings('booking_price_changed', {
          newPrice: formatRiyals(newPrice.discounted_price || newPrice.total_price),
        }),
        cancelable: false,
        buttons: { positive: { text: strings('continue'), onPress: () => goBack() } },
      });
    },
  );

  const latestStay = useRef(stay);
  latestStay.current = unavailable ? { wasCleared: true } : stay;
  // Returns the chosen dates, or shows a message if dates are missing. Reads a ref instead of `stay`, because
  // a dialog may call this function after the dates have been cleared.
  function requireStay() {
    const { checkIn: from, checkOut: to, wasCleared } = latestStay.current;
    if (from && to) return { from, to };
    if (wasCleared && onDateUnavailable) onDateUnavailable();
    else toast({ type: 'error', body: strings(from ? 'select_check_out_date' : 'select_check_in_date') });
    return undefined;
  }

  const onNext = () => {
    const chosenDates = requireStay();
    if (chosenDates) reservation.submit(chosenDates.from, chosenDates.to);
  };

  return {
    todayDate,
    maxDate,
    onDaySelected,
    firstDateSelection: checkIn,
    secondDateSelection: checkOut,
    selectedRanges: unavailable ? undefined : ranges,
    unavailableDates: reservedBySystem,
    ownerReservedDates: reservedByOwner,
    unavailableDatesTimestamp: timestamps,
    isLoading,
    calculatedPrice,
    isLoadingPrice: price.isFetching && (price.isPending || price.isPlaceholderData),
    /** Returns the chosen dates. If dates are missing, shows a message and returns undefined. */
    requireStay,
    onNext,
    isVerifyLoading: reservation.isPending,
    clearCheckInDate: () => setStay({ checkIn: undefined, checkOut: undefined }),
    clearCheckOutDate: () => setStay({ checkIn, checkOut: undefined }),
    refetchCalculatedPrice: price.refetch,
  };
}
