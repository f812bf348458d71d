import { useQuery } from '@tanstack/react-query';
import { asList } from '@/app/core/helpers';
import { useUser } from '@/app/state';
import { listCards, type SavedCard } from '../operations';

/** Cards with one number are told apart by their expiry. */
export const cardKey = ({ card_number, card_expiry_date }: SavedCard) => `${card_number}/${card_expiry_date}`;

export function useSavedCards() {
  const userId = useUser().user?.user_id;
  return useQuery({
    queryKey: ['listCards', userId],
    queryFn: async () => asList(await listCards()),
    enabled: Boolean(userId),
    // The checkout answers a press without a connection too.
    networkMode: 'always',
    refetchOnReconnect: true,
  });
}
