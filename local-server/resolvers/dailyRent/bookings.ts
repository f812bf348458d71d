/*
 * Creates the sample bookings once per world and answers questions about them: which nights are
 * taken, and which records a user may see as guest or host. Dates are in milliseconds at midnight
 * UTC, so nights can be counted by dividing by a day. The stored bookings stay in their internal
 * form and are turned into records for the API only when read, from the viewpoint of the person
 * asking.
 */
import type { BookingRecord, DailyRentingListingBookingStatus, Maybe } from '@/contract/generated/server';
import { type Context, requireUser } from '../../context';
import type { StoredListing } from '../../records';
import type { World } from '../../world';
import { calculateStayPrice, DAY, startOfToday } from './calendar';

export interface Booking {
  id: string;
  listingId: number;
  guestId: number;
  hostId: number;
  status: DailyRentingListingBookingStatus;
  start: number;
  /**
   * The check-out day, which isn't a booked night: a stay from the 10th to the 12th takes the
   * nights of the 10th and 11th.
   */
  end: number;
  paid: number;
  paidAt: number;
  isReferral: boolean;
}

const GUESTS = 30;
const MINUTE = 60000;

type Status = Booking['status'];
/**
 * The day counts from today, and is negative for the past.
 */
type Stay = readonly [day: number, nights: number, status: Status];

// Stays that the sample accounts have booked as guests.
const guestStays: Stay[] = [
  [9, 2, 'CONFIRMED'],
  [-4, 1, 'PAID'],
  [-21, 3, 'COMPLETED'],
  [-60, 2, 'COMPLETED'],
];

// Stays in the sample owner's units: a new guest every five days.
const hostStays = Array.from({ length: GUESTS }, (_, index): Stay => {
  // Runs from 14 days ahead back to 131 days ago. Stays last one to three nights, so with five
  // days between arrivals they can't overlap, even in the same unit.
  const day = 14 - index * 5;
  // Arrivals on days 14, 9 and 4 are confirmed, those on -1 and -6 are paid, and those from -11
  // back are completed.
  return [day, 1 + (index % 3), day > 0 ? 'CONFIRMED' : day > -7 ? 'PAID' : 'COMPLETED'];
});

function createBookings(world: World): Booking[] {
  // Relies on the order of `world.people`: the first three entries are the sample accounts and the
  // rest serve as guests and hosts.
  const [seeker, owner, broker, ...others] = [...world.people.values()];
  const sampleBookings: Booking[] = [];
  const add = (guestId: number | undefined, unit: StoredListing | undefined, [day, nights, status]: Stay) => {
    // Skips a stay when the world has too few people or units. Ids come from the list's length, so
    // a skipped stay leaves no gap.
    if (!guestId || !unit) return;
    const start = startOfToday() + day * DAY;
    const end = start + nights * DAY;
    sampleBookings.push({
      id: String(740100 + sampleBookings.length),
      listingId: unit.id,
      guestId,
      hostId: unit.user_id,
      status,
      start,
      end,
      paid: calculateStayPrice(world, unit, start, end).discounted_price,
      // Paid between noon and 10 p.m. in Saudi Arabia.
      paidAt: Math.min(start, startOfToday()) - 2 * DAY - (300 + (sampleBookings.length % 12) * 53) * MINUTE,
      isReferral: sampleBookings.length % 4 === 1,
    });
  };

  const units = [...world.listings.values()].filter((unit) => unit.daily_rentable && world.isSample(unit.id));
  const ownUnits = units.filter(({ user_id }) => user_id === owner?.user_id);
  const otherUnits = units.filter(({ user_id }) => others.some((person) => person.user_id === user_id));
  [seeker, owner, broker].forEach((guest, person) => {
    guestStays.forEach((stay, index) => {
      // The three accounts stay on the same days, so each needs its own units. The first takes 0,
      // 3, 6 and 9, the second 7, 10, 13 and 16, the third 14, 17, 20 and 23, with no unit used
      // twice.
      add(guest?.user_id, otherUnits[person * 7 + index * 3], stay);
    });
  });
  hostStays.forEach((stay, index) => {
    // If the owner has no units, the remainder is NaN, the lookup gives undefined and `add` skips
    // the stay.
    add(others[index * 11]?.user_id, ownUnits[index % ownUnits.length], stay);
  });
  return sampleBookings;
}
export const getBookings = (world: World) => world.getOrCreate(createBookings);

/**
 * A booking that was only started or has been cancelled leaves its nights free.
 */
const blocksNights = ({ status }: Booking) => status !== 'INITIATED' && status !== 'CANCELLED';

/** Returns the nights of a listing that guests have booked and paid for. */
export const getBookedNights = (world: World, listingId: number) =>
  getBookings(world)
    .filter((booking) => booking.listingId === listingId && blocksNights(booking))
    .flatMap(({ start, end }) =>
      Array.from({ length: (end - start) / DAY }, (_, night) => start + night * DAY),
    );

function toBookingRecord(world: World, booking: Booking, isHost: boolean): BookingRecord {
  // Shows the other side: a host sees the guest, and a guest sees the host.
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

/** Returns one page of a user's bookings as guest or host, latest payment first. */
export function findBookingRecords(
  world: World,
  role: 'guestId' | 'hostId',
  userId: number,
  { statuses, page, limit }: Page,
) {
  // `filter` returns a new array, so sorting it leaves the stored bookings in their order.
  const all = getBookings(world)
    .filter((booking) => booking[role] === userId && statuses.includes(booking.status))
    .sort((first, second) => second.paidAt - first.paidAt);
  // Pages start at 1. Page 0 is the same as page 1.
  const from = Math.max(0, page - 1) * limit;
  return {
    list: all.slice(from, from + limit).map((booking) => toBookingRecord(world, booking, role === 'hostId')),
    total: all.length,
  };
}

export function getBookingRecord(context: Context, bookingId: string) {
  const { user_id } = requireUser(context);
  const booking = getBookings(context.world).find((booking) => booking.id === bookingId);
  // An unknown booking and one between other people both give null, so the answer doesn't reveal
  // that the id exists.
  if (!booking || ![booking.guestId, booking.hostId].includes(user_id)) return null;
  return toBookingRecord(context.world, booking, booking.hostId === user_id);
}
