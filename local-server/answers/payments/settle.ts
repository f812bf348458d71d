import type { Fees } from '@/contract/generated/server';
import { type Context, requireUser } from '../../context';
import { seconds, type World } from '../../world';
import { bookings } from '../dailyRent/bookings';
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

// Begins with the stays of the sample data, the latest first.
const createPayments = (world: World) =>
  bookings(world)
    .filter(({ paidAt }) => paidAt)
    .sort((one, other) => one.paidAt - other.paidAt)
    .map(
      ({ guestId, paidAt, paid }, index): Payment => ({
        id: 7000 + index,
        userId: guestId,
        time: paidAt / 1000,
        payload: { type: DAILY_RENT },
        amount: paid * 100,
        via: 'MADA',
      }),
    )
    .reverse();

/** What is paid takes effect, and stands in the history. */
export function settle(context: Context, payload: Payment['payload'], amount: number, via: Payment['via']) {
  const { user_id } = requireUser(context);
  // Before a stay is booked, or it would stand there twice.
  const payments = context.world.keep(createPayments);
  findService(payload).give?.(context, payload, amount);
  payments.unshift({ id: 7000 + payments.length, userId: user_id, time: seconds(), payload, amount, via });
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
