import type { Fees } from '@/contract/generated/server';
import { type Context, requireUser } from '../../context';
import { seconds, type World } from '../../world';
import { bookings } from '../dailyRent/bookings';
import { createMovements, requirePoints, spendPoints } from './points';
import { findService } from './services';

interface Payment {
  id: number;
  userId: number;
  time: number;
  payload: Record<string, unknown>;
  /** Hundredths of a riyal. */
  amount: number;
  via: keyof typeof ways;
}

const ways = {
  MADA: { ar: 'بطاقة مدى', en: 'Mada card' },
  VISA: { ar: 'بطاقة فيزا', en: 'Visa card' },
  MASTERCARD: { ar: 'بطاقة ماستركارد', en: 'MasterCard' },
  WALLET: { ar: 'المحفظة', en: 'Wallet' },
};

const DAILY_RENT = 41;
const TOP_UP = 62;

// Begins with the stays and the wallets of the sample data, the latest first.
const createPayments = (world: World): Payment[] => {
  const stays = bookings(world)
    .filter(({ paidAt }) => paidAt)
    .map(({ guestId, paidAt, paid }) => ({
      userId: guestId,
      time: paidAt / 1000,
      payload: { type: DAILY_RENT },
      amount: paid * 100,
      via: 'MADA' as const,
    }));
  const movements = world.keep(createMovements);
  const wallets = [...world.people.keys()].flatMap((userId) =>
    movements(userId).map(({ type, creation_date, amount }) => ({
      userId,
      time: Math.floor(Date.parse(creation_date) / 1000),
      payload: { type: type === 'charge' ? TOP_UP : 'campaign' },
      amount,
      via: type === 'charge' ? ('MADA' as const) : ('WALLET' as const),
    })),
  );
  return [...stays, ...wallets]
    .sort((one, other) => one.time - other.time)
    .map((payment, index) => ({ ...payment, id: 7000 + index }))
    .reverse();
};

/** What is paid takes effect, and stands in the history. */
export function settle(context: Context, payload: Payment['payload'], amount: number, via: Payment['via']) {
  const { user_id } = requireUser(context);
  // Before a stay is booked, or it would stand there twice.
  const payments = context.world.keep(createPayments);
  findService(payload).give?.(context, payload, amount);
  payments.unshift({ id: 7000 + payments.length, userId: user_id, time: seconds(), payload, amount, via });
}

export function payFromWallet(context: Context, payload: Payment['payload'], amount: number) {
  requirePoints(context, amount);
  settle(context, payload, amount, 'WALLET');
  spendPoints(context, amount, findService(payload).name);
}

export const paymentsOf = (world: World, userId: number | undefined, recurs: boolean) =>
  world.keep(createPayments).flatMap(({ payload, via, ...payment }) => {
    const { name, recurs: recurring = false } = findService(payload);
    if (payment.userId !== userId || recurring !== recurs) return [];
    return { ...payment, service: name, via: ways[via] };
  });

export function fees(context: Context, recurs: boolean): Fees {
  const { world, language } = context;
  const list = paymentsOf(world, requireUser(context).user_id, recurs).map(({ id, time, service, via }) => ({
    payment_id: id,
    payment_time: time,
    content: service[language],
    paid_via: via[language],
  }));
  return { list, total: list.length };
}
