import { randomBytes } from 'node:crypto';
import type { Context } from '../context';
import { saveCard } from '../resolvers/payments/cards';
import { completePayment } from '../resolvers/payments/completePayment';
import type { World } from '../world';
import type { Card } from './testCards';

export interface CardPayment {
  card: Card;
  /** In halalas (1/100 riyal). */
  amount: number;
  reference: string;
  payload: Record<string, unknown>;
  savesCard?: boolean;
}

interface PendingPayment {
  context: Context;
  payment: CardPayment;
}

const createUsedReferences = () => new Set<string>();
const createPendingPayments = () => new Map<string, PendingPayment>();

const declineReasons = {
  refused: { ar: 'رفض البنك عملية الدفع', en: 'The bank declined the payment' },
  expired: { ar: 'انتهت صلاحية البطاقة', en: 'The card has expired' },
  repeated: { ar: 'سبق استلام هذه العملية', en: 'This payment has already been received' },
};

function completeCardPayment(context: Context, { card, amount, payload, savesCard }: CardPayment) {
  completePayment(context, payload, amount, card.brand);
  if (savesCard) saveCard(context, card);
}

/** Charges a card. Returns why it was declined, or the URL of the bank's page if the user must confirm. */
export function chargeCard(context: Context, payment: CardPayment): { refusal?: string; page?: string } {
  const { world, origin, language } = context;
  const { outcome } = payment.card;
  const references = world.getOrCreate(createUsedReferences);
  if (references.has(payment.reference)) return { refusal: declineReasons.repeated[language] };
  references.add(payment.reference);
  if (outcome === 'refused' || outcome === 'expired') return { refusal: declineReasons[outcome][language] };
  if (outcome === 'challenged') {
    const key = randomBytes(12).toString('hex');
    world.getOrCreate(createPendingPayments).set(key, { context, payment });
    return { page: `${origin}/gateway/challenge/${key}` };
  }
  completeCardPayment(context, payment);
  return {};
}

export const findPendingPayment = (world: World, key: string) =>
  world.getOrCreate(createPendingPayments).get(key);

/** Completes or cancels a payment that waited for confirmation. Returns whether the user has paid. */
export function finishPendingPayment(world: World, key: string, isConfirmed: boolean) {
  const pending = findPendingPayment(world, key);
  world.getOrCreate(createPendingPayments).delete(key);
  if (pending && isConfirmed) completeCardPayment(pending.context, pending.payment);
  return Boolean(pending) && isConfirmed;
}
