/*
 * Decides which nights of a listing are taken and turns a request for a stay into a booking.
 * Closed days are kept per listing, and booked nights are laid over them on reading. Opening a
 * reservation and paying for it both go through the same check, which reuses a matching unpaid
 * booking, so the payment confirms the one that was opened.
 */
import { type Context, refuse, requireListing, requireUser } from '../../context';
import { createRandom } from '../../random';
import { lazily, type World } from '../../world';
import { type Booking, bookedNights, bookings } from './bookings';
import { DAY, dayOf, priceOfStay, today } from './calendar';

// Days that are closed without a booking here, with who closed them: true for the host.
const createClosed = (world: World) =>
  lazily((id) => {
    const random = createRandom(id * 7);
    random.next();
    const closed = new Map<number, boolean>();
    // Only sample listings begin with closed days; the others have an empty map until a host
    // closes one.
    const times = world.isSample(id) ? random.whole(2, 7) : 0;
    for (let time = 0; time < times; time += 1) {
      const first = random.whole(1, 60);
      const nights = random.whole(1, 3);
      const isByOwner = random.chance(0.3);
      for (let night = 0; night < nights; night += 1) {
        // Runs may overlap, and then the later one decides who closed the day.
        closed.set(today() + (first + night) * DAY, isByOwner);
      }
    }
    return closed;
  });

/** The nights that nobody can book, each with whether it is the host who keeps it back. */
export function reservedDays(world: World, id: number) {
  // The copy keeps booked nights out of the stored closures. Without it a booked night would stay
  // closed for good.
  const reserved = new Map(world.keep(createClosed)(id));
  // Booked nights come second, so a night that is both closed by the host and booked reads as
  // booked.
  for (const night of bookedNights(world, id)) reserved.set(night, false);
  return reserved;
}

/**
 * `day` has to be a UTC midnight, since the nights of a stay are looked up by that key. Opening a
 * day removes any closure but doesn't touch bookings.
 */
export function closeDay(world: World, id: number, day: number, isClosed: boolean) {
  const closed = world.keep(createClosed)(id);
  if (isClosed) closed.set(day, true);
  else closed.delete(day);
}

interface Stay {
  listing_id: number;
  start_date: number;
  end_date: number;
}

function requireFreeStay(context: Context, { listing_id, start_date, end_date }: Stay) {
  const { world } = context;
  const guest = requireUser(context);
  const listing = requireListing(context, listing_id);
  const start = dayOf(start_date);
  const end = dayOf(end_date);
  // `!(end > start)` is also true when a date is NaN, which `end <= start` would let through. A
  // stay may begin today, but not earlier.
  if (!listing.daily_rentable || listing.status !== 0 || !(end > start) || start < today()) {
    throw refuse(context, 'لا يمكن الحجز في هذه الأيام', "These days can't be booked");
  }
  const reserved = reservedDays(world, listing_id);
  for (let day = start; day < end; day += DAY) {
    if (reserved.has(day)) throw refuse(context, 'الأيام المختارة محجوزة', 'These days are already booked');
  }
  const all = bookings(world);
  // Asking again for the same days as the same guest gives back the unpaid booking instead of
  // adding a second one.
  const opened = all.find(
    (one) =>
      one.status === 'INITIATED' &&
      one.guestId === guest.user_id &&
      one.listingId === listing_id &&
      one.start === start &&
      one.end === end,
  );
  if (opened) return opened;
  // The ID follows from the length of the list, so 12 bookings give 740112. This stays unique only
  // while bookings are not removed.
  const booking: Booking = {
    id: String(740100 + all.length),
    listingId: listing_id,
    guestId: guest.user_id,
    hostId: listing.user_id,
    status: 'INITIATED',
    start,
    end,
    paid: priceOfStay(world, listing, start, end).discounted_price,
    paidAt: 0,
    isReferral: false,
  };
  all.push(booking);
  return booking;
}

/** The days stay free until the stay has been paid. */
export function openReservation(context: Context, stay: Stay & { referral_code?: string | null }) {
  // The booking that comes back is the stored one, so this changes the list. Opening the same stay
  // again without a code clears the mark.
  requireFreeStay(context, stay).isReferral = Boolean(stay.referral_code);
  return true;
}

/** What a payment for a stay brings about; `amount` is in hundredths of a riyal. */
export function bookPaidStay(context: Context, payload: Record<string, unknown>, amount: number) {
  // A date missing from the payload becomes NaN, not 0, and the stay is then refused by the check
  // on its dates.
  const [listing_id = 0, start_date = 0, end_date = 0] = ['listing_id', 'start_date', 'end_date'].map(
    (name) => Number(payload[name]),
  );
  const booking = requireFreeStay(context, { listing_id, start_date, end_date });
  // The amount paid replaces the calculated price: 45000 becomes 450.
  Object.assign(booking, { status: 'CONFIRMED', paid: amount / 100, paidAt: Date.now() });
}
