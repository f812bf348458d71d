import { type Context, localizedError, requireListing, requireUser } from '../../context';
import { createRandom } from '../../random';
import { memoizeById, type World } from '../../world';
import { type Booking, getBookedNights, getBookings } from './bookings';
import { calculateStayPrice, DAY, startOfDay, startOfToday } from './calendar';

// Creates the sample days on which a listing can't be booked. The value is true if the host closed the day,
// and false if the day counts as booked by a guest.
const createClosedDays = (world: World) =>
  memoizeById((id) => {
    const random = createRandom(id * 7);
    random.next();
    const closed = new Map<number, boolean>();
    const times = world.isSample(id) ? random.integer(2, 7) : 0;
    for (let time = 0; time < times; time += 1) {
      const first = random.integer(1, 60);
      const nights = random.integer(1, 3);
      const isByOwner = random.chance(0.3);
      for (let night = 0; night < nights; night += 1) {
        closed.set(startOfToday() + (first + night) * DAY, isByOwner);
      }
    }
    return closed;
  });

/** Returns the days that can't be booked: true if the host closed the day, false if a guest booked it. */
export function getReservedDays(world: World, listingId: number) {
  const reserved = new Map(world.getOrCreate(createClosedDays)(listingId));
  for (const night of getBookedNights(world, listingId)) reserved.set(night, false);
  return reserved;
}

export function setDayClosed(world: World, listingId: number, day: number, isClosed: boolean) {
  const closed = world.getOrCreate(createClosedDays)(listingId);
  if (isClosed) closed.set(day, true);
  else closed.delete(day);
}

interface Stay {
  listing_id: number;
  start_date: number;
  end_date: number;
}

function getOrCreateBooking(context: Context, { listing_id, start_date, end_date }: Stay) {
  const { world } = context;
  const guest = requireUser(context);
  const listing = requireListing(context, listing_id);
  const start = startOfDay(start_date);
  const end = startOfDay(end_date);
  if (!listing.daily_rentable || listing.status !== 0 || !(end > start) || start < startOfToday()) {
    throw localizedError(context, 'لا يمكن الحجز في هذه الأيام', "These days can't be booked");
  }
  const reserved = getReservedDays(world, listing_id);
  for (let day = start; day < end; day += DAY) {
    if (reserved.has(day))
      throw localizedError(context, 'الأيام المختارة محجوزة', 'These days are already booked');
  }
  const all = getBookings(world);
  const existingBooking = all.find(
    (booking) =>
      booking.status === 'INITIATED' &&
      booking.guestId === guest.user_id &&
      booking.listingId === listing_id &&
      booking.start === start &&
      booking.end === end,
  );
  if (existingBooking) return existingBooking;
  const booking: Booking = {
    id: String(740100 + all.length),
    listingId: listing_id,
    guestId: guest.user_id,
    hostId: listing.user_id,
    status: 'INITIATED',
    start,
    end,
    paid: calculateStayPrice(world, listing, start, end).discounted_price,
    paidAt: 0,
    isReferral: false,
  };
  all.push(booking);
  return booking;
}

/** Creates an unpaid booking. Its days stay available until the booking is paid. */
export function startReservation(context: Context, stay: Stay & { referral_code?: string | null }) {
  getOrCreateBooking(context, stay).isReferral = Boolean(stay.referral_code);
  return true;
}

/** Confirms the booking of a paid stay. `amount` is in halalas (1/100 riyal). */
export function confirmPaidStay(context: Context, payload: Record<string, unknown>, amount: number) {
  const [listing_id = 0, start_date = 0, end_date = 0] = ['listing_id', 'start_date', 'end_date'].map(
    (name) => Number(payload[name]),
  );
  const booking = getOrCreateBooking(context, { listing_id, start_date, end_date });
  Object.assign(booking, { status: 'CONFIRMED', paid: amount / 100, paidAt: Date.now() });
}
