import { asList } from '@/app/core/helpers';
import { useSignedInQuery } from '@/app/state';
import { listCards, type SavedCard } from '../operations';

/**
 * Returns a unique key for a saved card. Includes the expiry date, because two saved cards can have the same
 * number.
 */
export const getCardKey = ({ card_number, card_expiry_date }: SavedCard) =>
  `${card_number}/${card_expiry_date}`;

export function useSavedCards() {
  return useSignedInQuery({
    queryKey: ['listCards'],
    queryFn: async () => asList(await listCards()),
    // Fails immediately when offline, so that the checkout shows an error instead of waiting for a
    // connection.
    networkMode: 'always',
    refetchOnReconnect: true,
  });
}
