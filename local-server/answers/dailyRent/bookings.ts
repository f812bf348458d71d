/*
 * Keeps the bookings of daily rented units and answers who stays where, from the guest's side and
 * the host's. The list is made up once per world from sample people and units, relative to today,
 * and is shared through bookings. Searches and single records both end in describe, which shows
 * the other party of a booking. The nights taken in a unit are derived from the same list.
 */
import type { BookingRecord, DailyRentingListingBookingStatus, Maybe } from '@/contract/generated/server';
import { type Context, requireUser } from '../../context';
import type { StoredListing } from '../../records';
import type { World } from '../../world';
import { DAY, priceOfStay, today } from './calendar';

export interface Booking {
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

const GUESTS = 30;
const MINUTE = 60000;

type Status = Booking['status'];
type Stay = readonly [day: number, nights: number, status: Status];

// As a guest one has been away some times, and will be again.
const journeys: Stay[] = [
  [9, 2, 'CONFIRMED'],
  [-4, 1, 'PAID'],
  [-21, 3, 'COMPLETED'],
  [-60, 2, 'COMPLETED'],
];

// As a host one has guests all the year: every five days in one of the units.
const visits = Array.from({ length: GUESTS }, (_, index): Stay => {
  const day = 14 - index * 5;
  // Stays last 1 to 3 nights in turn. The days run 14, 9, 4, -1, -6, -11 and so on, so the first
  // three are CONFIRMED, the next two PAID and the other 25 COMPLETED.
  return [day, 1 + (index % 3), day > 0 ? 'CONFIRMED' : day > -7 ? 'PAID' : 'COMPLETED'];
});

function createBookings(world: World): Booking[] {
  // The first three people have fixed parts by their order in the map; everybody else serves as a
  // guest or as a host of units elsewhere.
  const [seeker, owner, broker, ...others] = [...world.people.values()];
  const bookings: Booking[] = [];
  const add = (guestId: number | undefined, unit: StoredListing | undefined, [day, nights, status]: Stay) => {
    // With too few people or units a stay is left out, and the ids still follow each other because
    // they count the stored bookings.
    if (!guestId || !unit) return;
    const start = today() + day * DAY;
    const end = start + nights * DAY;
    bookings.push({
      id: String(740100 + bookings.length),
      listingId: unit.id,
      guestId,
      hostId: unit.user_id,
      status,
      start,
      end,
      paid: priceOfStay(world, unit, start, end).discounted_price,
      // Between noon and ten in the evening.
      paidAt: Math.min(start, today()) - 2 * DAY - (300 + (bookings.length % 12) * 53) * MINUTE,
      isReferral: bookings.length % 4 === 1,
    });
  };

  const units = [...world.listings.values()].filter((unit) => unit.daily_rentable && world.isSample(unit.id));
  const own = units.filter(({ user_id }) => user_id === owner?.user_id);
  // These units belong to none of the first three, so nobody among them travels to a place of
  // their own.
  const strange = units.filter(({ user_id }) => others.some((person) => person.user_id === user_id));
  [seeker, owner, broker].forEach((guest, person) => {
    journeys.forEach((stay, index) => {
      // The steps keep the travellers apart: the first uses units 0, 3, 6 and 9, the second 7, 10,
      // 13 and 16, the third 14, 17, 20 and 23.
      add(guest?.user_id, strange[person * 7 + index * 3], stay);
    });
  });
  visits.forEach((stay, index) => {
    // An owner without units makes the remainder NaN, which finds no unit, and add skips the stay.
    add(others[index * 11]?.user_id, own[index % own.length], stay);
  });
  return bookings;
}
export const bookings = (world: World) => world.keep(createBookings);

/**
 * Bookings only begun or cancelled leave their nights free. For the others bookedNights lists the
 * start of each night: two nights give start and start + DAY, and the day of departure can be
 * booked again.
 */
const holdsNights = ({ status }: Booking) => status !== 'INITIATED' && status !== 'CANCELLED';

/** The nights of a unit that guests have paid for. */
export const bookedNights = (world: World, listingId: number) =>
  bookings(world)
    .filter((booking) => booking.listingId === listingId && holdsNights(booking))
    .flatMap(({ start, end }) =>
      Array.from({ length: (end - start) / DAY }, (_, night) => start + night * DAY),
    );

function describe(world: World, booking: Booking, isHost: boolean): BookingRecord {
  // A host sees the guest, and a guest sees the host.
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
      number_of_nights: (booking.end - booking.start) / DAY,
      is_referral: booking.isReferral,
    },
  };
}

interface Page {
  statuses: Maybe<Status>[];
  page: number;
  limit: number;
}

/** The latest payment comes first. */
export function findBookings(
  world: World,
  side: 'guestId' | 'hostId',
  userId: number,
  { statuses, page, limit }: Page,
) {
  // Filtering makes a new array, so the sorting does not disturb the order of the stored bookings.
  const all = bookings(world)
    .filter((booking) => booking[side] === userId && statuses.includes(booking.status))
    .sort((one, other) => other.paidAt - one.paidAt);
  // Pages count from 1; 0 means the first too.
  const from = Math.max(0, page - 1) * limit;
  // Only the page asked for is described, while the total counts every match. Page 2 with a limit
  // of 10 takes the bookings from 10 to 19.
  return {
    list: all.slice(from, from + limit).map((booking) => describe(world, booking, side === 'hostId')),
    total: all.length,
  };
}

export function recordOf(context: Context, id: string) {
  const { user_id } = requireUser(context);
  const booking = bookings(context.world).find((one) => one.id === id);
  // A booking of other people is answered like an unknown id, with null, because the record holds
  // a name, phone and email.
  if (!booking || ![booking.guestId, booking.hostId].includes(user_id)) return null;
  return describe(context.world, booking, booking.hostId === user_id);
}
