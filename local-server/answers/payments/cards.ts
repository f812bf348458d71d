import type { SavedCard } from '@/contract/generated/server';
import { type Context, refuse, requireUser } from '../../context';
import type { Card } from '../../gateway/testCards';
import { lazily } from '../../world';

type StoredCard = Card & { name?: string; isDefault: boolean; lastUsed: number };

const createCards = () => lazily((): StoredCard[] => []);
const cardsOf = (context: Context) => context.world.keep(createCards)(requireUser(context).user_id);

/** A card is known by its number and expiry: another one with the same number replaces none. */
const isSame =
  ({ masked, expiry }: Pick<Card, 'masked' | 'expiry'>) =>
  (card: Card) =>
    card.masked === masked && card.expiry === expiry;

export function saveCard(context: Context, card: Card) {
  const cards = cardsOf(context);
  const known = cards.find(isSame(card));
  if (known) known.lastUsed = Date.now();
  else cards.push({ ...card, isDefault: !cards.length, lastUsed: Date.now() });
}

export interface CardAddress {
  card_number: string;
  card_expiry_date: string;
}

export function requireCard(context: Context, { card_number, card_expiry_date }: CardAddress) {
  const card = cardsOf(context).find(isSame({ masked: card_number, expiry: card_expiry_date }));
  if (!card) throw refuse(context, 'هذه البطاقة غير محفوظة', "This card isn't saved");
  return card;
}

export function removeCard(context: Context, address: CardAddress) {
  const cards = cardsOf(context);
  const [removed] = cards.splice(cards.indexOf(requireCard(context, address)), 1);
  if (removed?.isDefault && cards[0]) cards[0].isDefault = true;
  return true;
}

export function preferCard(context: Context, address: CardAddress) {
  const preferred = requireCard(context, address);
  for (const card of cardsOf(context)) card.isDefault = card === preferred;
  return true;
}

/** A mada card has an agreement for later payments; the others are asked for their code. */
export const needsCode = ({ brand }: Card) => brand !== 'MADA';

export const listCards = (context: Context): SavedCard[] =>
  cardsOf(context).map((card) => ({
    card_holder_name: null,
    card_type: card.brand,
    card_expiry_date: card.expiry,
    card_currency: 'SAR',
    card_number: card.masked,
    last_used_time: card.lastUsed,
    default_card: card.isDefault,
    card_name: card.name,
    card_cvv_required: needsCode(card),
    agreement_id: needsCode(card) ? null : String(requireUser(context).user_id),
  }));
