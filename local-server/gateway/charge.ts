import { randomBytes } from 'node:crypto';
import { saveCard } from '../answers/payments/cards';
import { settle } from '../answers/payments/settle';
import type { Context } from '../context';
import type { World } from '../world';
import type { Card } from './testCards';

export interface Order {
  card: Card;
  /** Halalas. */
  amount: number;
  reference: string;
  payload: Record<string, unknown>;
  savesCard?: boolean;
}

interface Challenge {
  context: Context;
  order: Order;
}

const createReferences = () => new Set<string>();
const createChallenges = () => new Map<string, Challenge>();

const refusals = {
  refused: { ar: 'رفض البنك عملية الدفع', en: 'The bank declined the payment' },
  expired: { ar: 'انتهت صلاحية البطاقة', en: 'The card has expired' },
  repeated: { ar: 'سبق استلام هذه العملية', en: 'This payment has already been received' },
};

function complete(context: Context, { card, amount, payload, savesCard }: Order) {
  settle(context, payload, amount, card.brand);
  if (savesCard) saveCard(context, card);
}

/** Ends with the reason of a refusal, with the address of the bank's page, or paid. */
export function charge(context: Context, order: Order): { refusal?: string; page?: string } {
  const { world, origin, language } = context;
  const { outcome } = order.card;
  const references = world.keep(createReferences);
  if (references.has(order.reference)) return { refusal: refusals.repeated[language] };
  references.add(order.reference);
  if (outcome === 'refused' || outcome === 'expired') return { refusal: refusals[outcome][language] };
  if (outcome === 'challenged') {
    const key = randomBytes(12).toString('hex');
    world.keep(createChallenges).set(key, { context, order });
    return { page: `${origin}/gateway/challenge/${key}` };
  }
  complete(context, order);
  return {};
}

export const findChallenge = (world: World, key: string) => world.keep(createChallenges).get(key);

/** Whoever confirms has paid, once. */
export function answerChallenge(world: World, key: string, isConfirmed: boolean) {
  const challenge = findChallenge(world, key);
  world.keep(createChallenges).delete(key);
  if (challenge && isConfirmed) complete(challenge.context, challenge.order);
  return Boolean(challenge) && isConfirmed;
}
