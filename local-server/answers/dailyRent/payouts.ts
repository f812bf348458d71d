/*
 * Groups a host's completed bookings into payouts, from the earliest check-out to the latest. Each
 * payout lists its stays less the commission, and its amount is the sum of those lines. The result
 * is kept in the world by host.
 */
import type { Payout } from '@/contract/generated/server';
import { lazily, type World } from '../../world';
import { bookings } from './bookings';
import { DAY } from './calendar';

const STAYS = 2;
export const COMMISSION = 0.1;
const CORRECTION = -150;

/** What a host gets for the stays that are over: some together, the latest ones last. */
const createPayouts = (world: World) =>
  lazily((hostId): Payout[] => {
    // `filter` makes a new array, so sorting does not reorder the shared bookings.
    const stays = bookings(world)
      .filter((booking) => booking.hostId === hostId && booking.status === 'COMPLETED')
      .sort((one, other) => one.end - other.end);
    const payouts: Payout[] = [];
    for (let first = 0; first < stays.length; first += STAYS) {
      const number = payouts.length + 1;
      const together = stays.slice(first, first + STAYS);
      const payment_transactions = together.map(({ id, end, paid }) => ({
        txn_date: end,
        amount: Math.round(paid * (1 - COMMISSION)),
        masked_resource_id: id,
        resource_type: 'daily_renting_booking',
      }));
      const [stay] = payment_transactions;
      // Every fourth payout also carries a negative line that copies the first stay's other
      // fields.
      if (stay && number % 4 === 0) payment_transactions.push({ ...stay, amount: CORRECTION });
      // The last group is the pending one: with 5 stays the groups begin at 0, 2 and 4, and 4 + 2
      // is not below 5.
      const isPaid = first + STAYS < stays.length;
      // The newest payout goes to the front, while `number` counts from the oldest.
      payouts.unshift({
        payout_id: (hostId % 100000) * 100 + number,
        amount: payment_transactions.reduce((sum, { amount }) => sum + amount, 0),
        status: isPaid ? 'approved' : 'pending',
        paid_at: isPaid ? (together.at(-1)?.end ?? 0) + 2 * DAY : null,
        payment_transactions,
      });
    }
    return payouts;
  });

export const payoutsOf = (world: World, hostId: number) => world.keep(createPayouts)(hostId);
