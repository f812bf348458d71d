/*
 * Records payments and triggers what was paid for. The history starts with payments derived from
 * daily-rent bookings and wallet transactions, and `completePayment` then puts new ones in front.
 * The payload's `type` links a payment to its service, which supplies the name, the action and
 * whether the fee recurs. Payment history and invoices both read through `getPayments`.
 */
import type { Fees } from '@/contract/generated/server';
import { type Context, requireUser } from '../../context';
import { nowInSeconds, type World } from '../../world';
import { getBookings } from '../dailyRent/bookings';
import { createPointsTransactions, requirePoints, spendPoints } from './points';
import { findPaidService } from './services';

interface Payment {
  id: number;
  userId: number;
  /**
   * In seconds, unlike the milliseconds of `paidAt` in bookings.
   */
  time: number;
  payload: Record<string, unknown>;
  /** In halalas (1/100 riyal). */
  amount: number;
  via: keyof typeof paymentMethods;
}

const paymentMethods = {
  MADA: { ar: 'بطاقة مدى', en: 'Mada card' },
  VISA: { ar: 'بطاقة فيزا', en: 'Visa card' },
  MASTERCARD: { ar: 'بطاقة ماستركارد', en: 'MasterCard' },
  WALLET: { ar: 'المحفظة', en: 'Wallet' },
};

const DAILY_RENT = 41;
const TOP_UP = 62;

// Creates the payments of the sample data, latest first.
const createPayments = (world: World): Payment[] => {
  // Bookings hold riyals and payments hold halalas, so a stay paid with 450 becomes 45000.
  const stays = getBookings(world)
    .filter(({ paidAt }) => paidAt)
    .map(({ guestId, paidAt, paid }) => ({
      userId: guestId,
      time: paidAt / 1000,
      payload: { type: DAILY_RENT },
      amount: paid * 100,
      via: 'MADA' as const,
    }));
  const getTransactions = world.getOrCreate(createPointsTransactions);
  // A charge put money into the wallet, so it counts as a top-up by Mada card. Other transactions
  // count as campaigns paid from the wallet.
  const wallets = [...world.people.keys()].flatMap((userId) =>
    getTransactions(userId).map(({ type, creation_date, amount }) => ({
      userId,
      time: Math.floor(Date.parse(creation_date) / 1000),
      payload: { type: type === 'charge' ? TOP_UP : 'campaign' },
      amount,
      via: type === 'charge' ? ('MADA' as const) : ('WALLET' as const),
    })),
  );
  // Ids are given out from oldest to newest before the list is reversed, so the oldest payment is
  // 7000. With 12 payments the newest is 7011, and the next one continues with 7000 + 12.
  return [...stays, ...wallets]
    .sort((first, second) => first.time - second.time)
    .map((payment, index) => ({ ...payment, id: 7000 + index }))
    .reverse();
};

/** Provides the paid service and adds the payment to the history. */
export function completePayment(
  context: Context,
  payload: Payment['payload'],
  amount: number,
  via: Payment['via'],
) {
  const { user_id } = requireUser(context);
  // Create the history before booking a stay. Otherwise, the history would contain the new stay twice.
  const payments = context.world.getOrCreate(createPayments);
  // Runs before the payment is recorded, so a service that throws leaves no entry in the history.
  findPaidService(payload).provide?.(context, payload, amount);
  payments.unshift({
    id: 7000 + payments.length,
    userId: user_id,
    time: nowInSeconds(),
    payload,
    amount,
    via,
  });
}

/**
 * The order matters. The balance is checked first, and points are taken only after the service was
 * provided. Spending last also means that the history already exists when the wallet transaction
 * is added; otherwise the history would be built with that transaction in it and list the payment
 * twice.
 */
export function payFromWallet(context: Context, payload: Payment['payload'], amount: number) {
  requirePoints(context, amount);
  completePayment(context, payload, amount, 'WALLET');
  spendPoints(context, amount, findPaidService(payload).name);
}

/**
 * Filters and maps in one pass, since an empty array drops the entry. An undefined `userId`
 * matches no payment and gives an empty list.
 */
export const getPayments = (world: World, userId: number | undefined, isRecurring: boolean) =>
  world.getOrCreate(createPayments).flatMap(({ payload, via, ...payment }) => {
    const { name, recurs: recurring = false } = findPaidService(payload);
    if (payment.userId !== userId || recurring !== isRecurring) return [];
    return { ...payment, service: name, via: paymentMethods[via] };
  });

export function getPaymentHistory(context: Context, isRecurring: boolean): Fees {
  const { world, language } = context;
  const list = getPayments(world, requireUser(context).user_id, isRecurring).map(
    ({ id, time, service, via }) => ({
      payment_id: id,
      payment_time: time,
      content: service[language],
      paid_via: via[language],
    }),
  );
  return { list, total: list.length };
}
