import type { BookingRecord, DailyRentingListingBookingStatus, Maybe } from '@/contract/generated/server';
import { type Context, refuse, requireListing, requireUser } from '../../context';
import type { World } from '../../world';
import { DAY, dayOf, priceOfStay, reservedDays, today } from './calendar';

interface Booking {
  id: string;
  listingId: number;
  guestId: number;
  hostId: number;
  status: DailyRentingListingBookingStatus;
  start: number;
  end: number;
  paid: number;
  paidAt: number;
  isReferral: boolean;
}

// The people whom one can sign in as have stayed somewhere, and their guests with them.
function createBookings(world: World): Booking[] {
  const [seeker, owner, broker] = [...world.people.values()];
  const units = [...world.listings.values()].filter(({ daily_rentable }) => daily_rentable);
  const stays = [
    [-60, 2, 'COMPLETED'],
    [-21, 3, 'COMPLETED'],
    [-4, 1, 'PAID'],
    [9, 2, 'CONFIRMED'],
  ] as const;
  return [seeker, owner, broker].flatMap((guest, person) =>
    stays.flatMap(([day, nights, status], index) => {
      const unit = units[person * 7 + index * 3];
      if (!guest || !unit) return [];
      const start = today() + day * DAY;
      const end = start + nights * DAY;
      return {
        id: `B${guest.user_id}${index}`,
        listingId: unit.id,
        guestId: guest.user_id,
        hostId: unit.user_id,
        status,
        start,
        end,
        paid: priceOfStay(world, unit, start, end).discounted_price,
        paidAt: start - 5 * DAY,
        isReferral: index === 1,
      };
    }),
  );
}

function describe(world: World, booking: Booking, isHost: boolean): BookingRecord {
  const party = world.people.get(isHost ? booking.guestId : booking.hostId);
  return {
    payment_date: booking.paidAt,
    partyDetails: {
      party_name: party?.name,
      party_phone: String(party?.phone ?? ''),
      party_email: party?.email,
    },
    bookingDetails: {
      booking_id: booking.id,
      listing_id: booking.listingId,
      listing_images: world.readListing(booking.listingId)?.imgs?.join(',') ?? '',
      paid_amount: booking.paid,
      check_in_date: booking.start,
      check_out_date: booking.end,
      number_of_nights: Math.round((booking.end - booking.start) / DAY),
      is_referral: booking.isReferral,
    },
  };
}

interface Page {
  statuses: Maybe<DailyRentingListingBookingStatus>[];
  page: number;
  limit: number;
}

export function findBookings(
  world: World,
  side: 'guestId' | 'hostId',
  userId: number,
  { statuses, page, limit }: Page,
) {
  const all = world
    .keep(createBookings)
    .filter((booking) => booking[side] === userId && statuses.includes(booking.status));
  // Pages count from 1; 0 means the first too.
  const from = Math.max(0, page - 1) * limit;
  return {
    list: all.slice(from, from + limit).map((booking) => describe(world, booking, side === 'hostId')),
    total: all.length,
  };
}

export function recordOf(context: Context, id: string) {
  const { user_id } = requireUser(context);
  const booking = context.world.keep(createBookings).find((one) => one.id === id);
  if (!booking || ![booking.guestId, booking.hostId].includes(user_id)) return null;
  return describe(context.world, booking, booking.hostId === user_id);
}

interface Stay {
  listing_id: number;
  start_date: number;
  end_date: number;
  isReferral: boolean;
}

export function reserve(context: Context, { listing_id, start_date, end_date, isReferral }: Stay) {
  const { world } = context;
  const guest = requireUser(context);
  const listing = requireListing(context, listing_id);
  const start = dayOf(start_date);
  const end = dayOf(end_date);
  const reserved = reservedDays(world, listing_id);
  if (!listing.daily_rentable || end <= start || start < today()) {
    throw refuse(context, 'لا يمكن الحجز في هذه الأيام', 'These days cannot be booked');
  }
  for (let day = start; day < end; day += DAY) {
    if (reserved.has(day)) throw refuse(context, 'الأيام المختارة محجوزة', 'These days are taken');
  }
  // The days stay free until the stay has been paid.
  world.keep(createBookings).push({
    id: `B${listing_id}${start / DAY}${guest.user_id}`,
    listingId: listing_id,
    guestId: guest.user_id,
    hostId: listing.user_id,
    status: 'INITIATED',
    start,
    end,
    paid: priceOfStay(world, listing, start, end).discounted_price,
    paidAt: 0,
    isReferral,
  });
  return true;
}
