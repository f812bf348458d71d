import { requireResult } from '@/app/api/createWithoutDuplicates';
import { getBookingPriceWithDiscountAuthed } from '@/app/api/dailyRent';
import { formatStayDate, markStayPaymentStarted } from '@/app/components/booking';
import { asList, convertSarToPoints } from '@/app/core/helpers';
import { queryClient } from '@/app/core/queryClient';
import { formatRiyals } from '@/app/domain';
import { restartSearch } from '@/app/state';
import { strings } from '@/app/texts';
import { today } from '@/platform/clock';
import { getMyBookingRecords } from '../operations';

export interface StayPayload extends Record<string, unknown> {
  type: number;
  listing_id: number;
  /** Check-in day, as midnight UTC in milliseconds. `end_date` is the check-out day in the same format. */
  start_date?: number;
  end_date?: number;
}

/**
 * Returns the callbacks that a payment needs for a stay: one that searches for an earlier payment, and one
 * that runs after the payment.
 */
export const getStayPaymentCallbacks = ({ listing_id, start_date, end_date }: StayPayload) => ({
  async wasPaid() {
    const recordTypes = ['upcoming', 'all'] as const;
    const lists = await Promise.all(
      recordTypes.map((type) => getMyBookingRecords({ type, page: 1, limit: 20 })),
    );
    return lists.flatMap(asList).some(({ bookingDetails: booking }) => {
      const isSameDay = (day?: number, other?: number | null) =>
        formatStayDate(day) === formatStayDate(other);
      return (
        booking?.listing_id === listing_id &&
        isSameDay(start_date, booking.check_in_date) &&
        isSameDay(end_date, booking.check_out_date)
      );
    });
  },
  // The dates are reserved now: reload the search results, so that the map and list don't offer the stay.
  onPaid: restartSearch,
});

/**
 * Checks just before the payment that the first day isn't over and that the host hasn't changed the price.
 * Returns the reason why the payment can't continue. If there is none, returns undefined, and marks the
 * payment of this stay as started. If the price has changed, all screens that show the price reload it.
 */
export async function checkStayAndMarkPaymentStarted(
  price: number,
  { listing_id: id, start_date = 0, end_date = 0 }: StayPayload,
  onRead: () => void,
) {
  if (start_date < today()) return { reason: strings('booking_date_unavailable'), onRead };
  const response = await getBookingPriceWithDiscountAuthed({ id, start_date, end_date });
  const newPrice = requireResult(response?.discounted_price);
  if (convertSarToPoints(newPrice) === convertSarToPoints(price)) {
    markStayPaymentStarted(id, start_date);
    return undefined;
  }
  await queryClient.invalidateQueries({ queryKey: ['getCalculatedBookingPriceWithDiscount'] });
  return { reason: strings('booking_price_changed', { newPrice: formatRiyals(newPrice) }), onRead };
}
