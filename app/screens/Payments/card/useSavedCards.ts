import { asList } from '@/app/core/helpers';
import { useOwnQuery } from '@/app/state';
import { listCards, type SavedCard } from '../operations';

/** Cards with one number are told apart by their expiry. */
export const cardKey = ({ card_number, card_expiry_date }: SavedCard) => `${card_number}/${card_expiry_date}`;

export function useSavedCards() {
  return useOwnQuery({
    queryKey: ['listCards'],
    queryFn: async () => asList(await listCards()),
    // The checkout answers a press without a connection too.
    networkMode: 'always',
    refetchOnReconnect: true,
  });
}
