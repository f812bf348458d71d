/*
 * Keeps each user's wallet transactions, latest first, next to the balance stored on the user. The
 * history is created from the opening balance on first use, after which `addPoints` and
 * `spendPoints` change both sides together.
 */
import type { BothLanguages, PointsTransaction } from '@/contract/generated/server';
import { type Context, localizedError, requireUser } from '../../context';
import { memoizeById, type World } from '../../world';

const DAY = 86400000;
const YEAR = 365 * DAY;

interface StoredPointsTransaction extends PointsTransaction {
  points_transaction_id: number;
  description?: BothLanguages;
}

const isoTime = (time: number) => new Date(time).toISOString();

// Creates past transactions that match the user's balance at the start.
export const createPointsTransactions = (world: World) =>
  memoizeById((userId): StoredPointsTransaction[] => {
    // Works backwards from the balance: with 3000 points, the user charged 8000 forty days ago and
    // spent 5000 twelve days later, which leaves 3000. No balance means no history.
    const balance = world.people.get(userId)?.points_balance;
    if (!balance) return [];
    const spent = 5000;
    const chargedAt = Date.now() - 40 * DAY;
    return [
      {
        type: 'service',
        creation_date: isoTime(chargedAt + 12 * DAY),
        amount: spent,
        points_transaction_id: userId * 1000 + 2,
        description: { ar: 'حملة تمييز إعلان', en: 'Promotion campaign' },
      },
      {
        type: 'charge',
        creation_date: isoTime(chargedAt),
        expiry_date: isoTime(chargedAt + YEAR),
        amount: balance + spent,
        points_transaction_id: userId * 1000 + 1,
      },
    ];
  });
export const getPointsTransactions = (context: Context) =>
  context.world.getOrCreate(createPointsTransactions)(requireUser(context).user_id);

function addTransaction(
  context: Context,
  transaction: Pick<StoredPointsTransaction, 'type' | 'amount' | 'expiry_date' | 'description'>,
) {
  const all = getPointsTransactions(context);
  // Continues the user's own numbering: user 7 starts with 7001 and 7002, and the next transaction
  // is 7003.
  const points_transaction_id = requireUser(context).user_id * 1000 + all.length + 1;
  all.unshift({ ...transaction, creation_date: isoTime(Date.now()), points_transaction_id });
}

export function addPoints(context: Context, amount: number) {
  const user = requireUser(context);
  // Must come before the balance changes. If this call is the first to create the history, it is
  // built from the current balance, and a raised one would count the new points twice.
  addTransaction(context, { type: 'charge', amount, expiry_date: isoTime(Date.now() + YEAR) });
  user.points_balance = (user.points_balance ?? 0) + amount;
}

/**
 * A balance equal to the amount is enough, and a missing balance counts as 0.
 */
export function requirePoints(context: Context, amount: number) {
  if ((requireUser(context).points_balance ?? 0) >= amount) return;
  throw localizedError(context, 'رصيد المحفظة لا يكفي', "Your wallet balance isn't enough");
}

/**
 * Doesn't check the balance itself, so call `requirePoints` first. The transaction is added before
 * the balance drops, for the same reason as in `addPoints`.
 */
export function spendPoints(context: Context, amount: number, description: BothLanguages) {
  const user = requireUser(context);
  addTransaction(context, { type: 'service', amount, description });
  user.points_balance = (user.points_balance ?? 0) - amount;
}
