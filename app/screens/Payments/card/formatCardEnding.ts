import { strings } from '@/app/texts';
import type { SavedCard } from '../operations';

/** Shows only the last four digits. Never display more of a card number. */
export const formatCardEnding = ({ card_number }: Pick<SavedCard, 'card_number'>) =>
  `${strings('ending_with')} ${card_number.slice(-4)} ****`;
