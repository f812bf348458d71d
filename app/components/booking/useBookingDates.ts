import { keepPreviousData, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import {
  type BookingPrice,
  getBookingPriceWithDiscount,
  getReservedDatesPublic,
  initiateListingReservation,
} from '@/app/api/dailyRent';
import { asList, dayInMilliseconds } from '@/app/core/helpers';
import { useAppNavigation, useIsCurrentScreen } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { inRiyals } from '@/app/domain';
import { useOwnKey, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { useClock, useToday } from '@/platform/clock';
import { type CalendarDay, colors, showDialog, toast } from '@/ui-kit';
import { useSubmit } from '../useSubmit';
import { blockDateRange, bookableDays, formatReservedDates, formatToCalendarDate } from './dates';

interface Options {
  listingId: number;
  /**
   * The stay was given up: a day within it is booked or over, maybe by the user's own payment. Called
   * again when it is asked for.
   */
  onDateUnavailable?: (mayBeOwn?: boolean) => void;
  onNextSuccess?: (price: BookingPrice) => void;
  checkInDate?: CalendarDay;
  checkOutDate?: CalendarDay;
}

interface Stay {
  checkIn?: CalendarDay;
  checkOut?: CalendarDay;
  isGivenUp?: boolean;
}

const LAST_HOUR = 21;
const isLate = () => new Date().getHours() >= LAST_HOUR;

const chargedStays = new Set<string>();
const nameStay = (listingId: number, checkIn?: number) =>
  [appStore.getState().auth.user?.user_id, listingId, checkIn].join('/');

/** Its days may be taken by that charge, also where the answer is lost. */
export const noteCharge = (listingId: number, checkIn?: number) =>
  chargedStays.add(nameStay(listingId, checkIn));

export const reservedDaysKey = (id: number) => ['getReservedDatesPublic', id];

function useReservedDays(id: number) {
  const { data, isLoading, refetch } = useQuery({
    queryKey: reservedDaysKey(id),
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
  const isCurrentScreen = useIsCurrentScreen();
  const { user } = useUser();
  const today = useToday();
  const { minDate, maxDate } = bookableDays(today);
  // Late in the evening nobody is let in any more.
  const todayDate = useClock(isLate) ? formatToCalendarDate(today + dayInMilliseconds) : minDate;
  const [stay, setStay] = useState<Stay>({ checkIn: checkInDate, checkOut: checkOutDate });
  const { checkIn, checkOut } = stay;
  const { reservedBySystem, reservedByOwner, timestamps, isLoading, refetch } = useReservedDays(listingId);

  const { ranges, unavailable: isBroken } = useMemo(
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

  // Dates that were chosen for a search may begin on a reserved day too.
  const unavailable =
    isBroken || Boolean(checkIn && (reservedBySystem[checkIn.dateString] || checkIn.timestamp < today));

  const giveUpStay = useEffectEvent(() => {
    setStay({ isGivenUp: true });
    if (isCurrentScreen()) onDateUnavailable?.(chargedStays.has(nameStay(listingId, checkIn?.timestamp)));
  });
  useEffect(() => {
    if (unavailable) giveUpStay();
  }, [unavailable]);

  const queryClient = useQueryClient();
  const priceKey = useOwnKey([
    'getCalculatedBookingPriceWithDiscount',
    checkIn?.timestamp,
    checkOut?.timestamp,
    listingId,
  ]);
  const price = useQuery({
    queryKey: priceKey,
    queryFn: async () => {
      const stay = { start_date: checkIn?.timestamp ?? 0, end_date: checkOut?.timestamp ?? 0 };
      const answer = await getBookingPriceWithDiscount({ id: listingId, ...stay }, Boolean(user));
      // An answer without a price leaves the known one in force.
      return answer ?? queryClient.getQueryData<BookingPrice>(priceKey) ?? null;
    },
    enabled: Boolean(checkIn && checkOut && !unavailable),
    // The last price stays in sight until that of the new days arrives.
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
        // Somebody else may have booked them.
        refetch();
        throw error;
      });
      // The host may have changed the price since it was shown.
      const { data: fresh } = await price.refetch({ throwOnError: true });
      if (!fresh || !isCurrentScreen()) return;
      if (fresh.discounted_price === shownPrice) return onNextSuccess?.(fresh);
      showDialog({
        message: strings('booking_price_changed', {
          newPrice: inRiyals(fresh.discounted_price || fresh.total_price),
        }),
        cancelable: false,
        buttons: { positive: { text: strings('continue'), onPress: () => goBack() } },
      });
    },
  );

  const held = useRef(stay);
  held.current = unavailable ? { isGivenUp: true } : stay;
  // Read at the moment of the call: a dialog may have been open while the days were taken.
  function requireStay() {
    const { checkIn: from, checkOut: to, isGivenUp } = held.current;
    if (from && to) return { from, to };
    if (isGivenUp && onDateUnavailable) onDateUnavailable();
    else toast({ type: 'error', body: strings(from ? 'select_check_out_date' : 'select_check_in_date') });
    return undefined;
  }

  const onNext = () => {
    const chosen = requireStay();
    if (chosen) reservation.submit(chosen.from, chosen.to);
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
    /** The stay as it stands now; without one the user is told what to choose. */
    requireStay,
    onNext,
    isVerifyLoading: reservation.isPending,
    clearCheckInDate: () => setStay({ checkIn: undefined, checkOut: undefined }),
    clearCheckOutDate: () => setStay({ checkIn, checkOut: undefined }),
    refetchCalculatedPrice: price.refetch,
  };
}
