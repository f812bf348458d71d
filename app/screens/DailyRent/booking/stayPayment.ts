import { requireResult } from '@/app/api/createOnce';
import { getBookingPriceWithDiscountAuthed } from '@/app/api/dailyRent';
import { noteCharge, writeDay } from '@/app/components/booking';
import { asList, convertSarToPoints } from '@/app/core/helpers';
import { queryClient } from '@/app/core/queryClient';
import { inRiyals } from '@/app/domain';
import { searchAgain } from '@/app/state';
import { strings } from '@/app/texts';
import { today } from '@/platform/clock';
import { getMyBookingRecords } from '../operations';

export interface StayPayload extends Record<string, unknown> {
  type: number;
  listing_id: number;
  /** Days as the calendar counts them. */
  start_date?: number;
  end_date?: number;
}

/** What a payment has to know of a stay. */
export const staySeller = ({ listing_id, start_date, end_date }: StayPayload) => ({
  async wasPaid() {
    const kinds = ['upcoming', 'all'] as const;
    const lists = await Promise.all(kinds.map((type) => getMyBookingRecords({ type, page: 1, limit: 20 })));
    return lists.flatMap(asList).some(({ bookingDetails: booked }) => {
      const isSameDay = (day?: number, other?: number | null) => writeDay(day) === writeDay(other);
      return (
        booked?.listing_id === listing_id &&
        isSameDay(start_date, booked.check_in_date) &&
        isSameDay(end_date, booked.check_out_date)
      );
    });
  },
  // The pages beneath give up a stay whose nights are taken now, and so do map and list.
  onPaid: searchAgain,
});

/**
 * Until the stay is paid its first day may end, or the host change its price: all pages of the stay
 * show the new price then.
 */
export async function objectToStay(
  price: number,
  { listing_id: id, start_date = 0, end_date = 0 }: StayPayload,
  onRead: () => void,
) {
  if (start_date < today()) return { reason: strings('booking_date_unavailable'), onRead };
  const answer = await getBookingPriceWithDiscountAuthed({ id, start_date, end_date });
  const fresh = requireResult(answer?.discounted_price);
  if (convertSarToPoints(fresh) === convertSarToPoints(price)) {
    noteCharge(id, start_date);
    return undefined;
  }
  await queryClient.invalidateQueries({ queryKey: ['getCalculatedBookingPriceWithDiscount'] });
  return { reason: strings('booking_price_changed', { newPrice: inRiyals(fresh) }), onRead };
}
