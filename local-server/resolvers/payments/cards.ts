/*
 * Manages each user's saved cards in lists held by the world. A card is identified by its masked
 * number and expiry date, and the other functions rely on `requireSavedCard` handing out the
 * stored object itself, so that changes to it persist and it can be compared by identity.
 */
import type { SavedCard } from '@/contract/generated/server';
import { type Context, localizedError, requireUser } from '../../context';
import type { Card } from '../../gateway/testCards';
import { memoizeById } from '../../world';

type StoredCard = Card & { name?: string; isDefault: boolean; lastUsed: number };

const createCards = () => memoizeById((): StoredCard[] => []);
const getOwnCards = (context: Context) =>
  context.world.getOrCreate(createCards)(requireUser(context).user_id);

/** Compares cards by masked number and expiry date. */
const isSameCard =
  ({ masked, expiry }: Pick<Card, 'masked' | 'expiry'>) =>
  (card: Card) =>
    card.masked === masked && card.expiry === expiry;

/**
 * A card that is already saved just gets a newer use time, which keeps its name and default flag.
 * The first card in an empty list becomes the default.
 */
export function saveCard(context: Context, card: Card) {
  const cards = getOwnCards(context);
  const existing = cards.find(isSameCard(card));
  if (existing) existing.lastUsed = Date.now();
  else cards.push({ ...card, isDefault: !cards.length, lastUsed: Date.now() });
}

export interface CardKey {
  card_number: string;
  card_expiry_date: string;
}

export function requireSavedCard(context: Context, { card_number, card_expiry_date }: CardKey) {
  const card = getOwnCards(context).find(isSameCard({ masked: card_number, expiry: card_expiry_date }));
  if (!card) throw localizedError(context, 'هذه البطاقة غير محفوظة', "This card isn't saved");
  return card;
}

export function removeSavedCard(context: Context, key: CardKey) {
  const cards = getOwnCards(context);
  // `requireSavedCard` throws before anything is removed if no card matches. Without that,
  // `indexOf` would give -1 and `splice` would remove the last card.
  const [removed] = cards.splice(cards.indexOf(requireSavedCard(context, key)), 1);
  // New cards go to the end, so the default flag passes to the card that was saved earliest among
  // those left.
  if (removed?.isDefault && cards[0]) cards[0].isDefault = true;
  return true;
}

export function setDefaultSavedCard(context: Context, key: CardKey) {
  const preferred = requireSavedCard(context, key);
  // Setting the flag on every card, not just the preferred one, clears the previous default in the
  // same pass.
  for (const card of getOwnCards(context)) card.isDefault = card === preferred;
  return true;
}

/** Checks whether paying with a saved card requires its security code. Mada cards don't. */
export const requiresSecurityCode = ({ brand }: Card) => brand !== 'MADA';

/**
 * Mada cards are listed with the user's id as agreement and no code required; for other brands the
 * agreement is null and the code is required.
 */
export const listSavedCards = (context: Context): SavedCard[] =>
  getOwnCards(context).map((card) => ({
    card_holder_name: null,
    card_type: card.brand,
    card_expiry_date: card.expiry,
    card_currency: 'SAR',
    card_number: card.masked,
    last_used_time: card.lastUsed,
    default_card: card.isDefault,
    card_name: card.name,
    card_cvv_required: requiresSecurityCode(card),
    agreement_id: requiresSecurityCode(card) ? null : String(requireUser(context).user_id),
  }));
