/*
 * Groups a host's completed stays into payouts, working from the world's bookings. Stays are
 * ordered by end date, cut into pairs, and each pair becomes a payout whose transactions are the
 * paid amounts less commission. Payouts are numbered from the oldest but returned newest first.
 */
import type { Payout } from '@/contract/generated/server';
import { memoizeById, type World } from '../../world';
import { getBookings } from './bookings';
import { DAY } from './calendar';

const STAYS_PER_PAYOUT = 2;
export const COMMISSION = 0.1;
const CORRECTION = -150;

/** Creates a host's payouts for completed stays, two stays per payout. The newest payout is pending. */
const createPayouts = (world: World) =>
  memoizeById((hostId): Payout[] => {
    // `filter` returns a new array, so sorting here doesn't reorder the world's shared bookings.
    const stays = getBookings(world)
      .filter((booking) => booking.hostId === hostId && booking.status === 'COMPLETED')
      .sort((first, second) => first.end - second.end);
    const payouts: Payout[] = [];
    for (let first = 0; first < stays.length; first += STAYS_PER_PAYOUT) {
      const number = payouts.length + 1;
      const payoutStays = stays.slice(first, first + STAYS_PER_PAYOUT);
      // A stay paid at 1000 gives the host 900 after the 10% commission.
      const payment_transactions = payoutStays.map(({ id, end, paid }) => ({
        txn_date: end,
        amount: Math.round(paid * (1 - COMMISSION)),
        masked_resource_id: id,
        resource_type: 'daily_renting_booking',
      }));
      const [stay] = payment_transactions;
      // Every fourth payout also gets a negative transaction that refers to its first stay.
      if (stay && number % 4 === 0) payment_transactions.push({ ...stay, amount: CORRECTION });
      // With five stays, the payouts start at 0, 2 and 4. Only the last one has no stays after it,
      // so it stays pending and has no payment date.
      const isPaid = first + STAYS_PER_PAYOUT < stays.length;
      payouts.unshift({
        payout_id: (hostId % 100000) * 100 + number,
        amount: payment_transactions.reduce((sum, { amount }) => sum + amount, 0),
        status: isPaid ? 'approved' : 'pending',
        paid_at: isPaid ? (payoutStays.at(-1)?.end ?? 0) + 2 * DAY : null,
        payment_transactions,
      });
    }
    return payouts;
  });

export const getPayouts = (world: World, hostId: number) => world.getOrCreate(createPayouts)(hostId);
