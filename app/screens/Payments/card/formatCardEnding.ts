import { strings } from '@/app/texts';
import type { SavedCard } from '../operations';

/** Nobody is shown more of a card's number. */
export const formatCardEnding = ({ card_number }: Pick<SavedCard, 'card_number'>) =>
  `${strings('ending_with')} ${card_number.slice(-4)} ****`;
