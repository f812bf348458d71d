import { useQueryClient } from '@tanstack/react-query';
import { useSubmit } from '@/app/components';
import { notFoundToast } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { useOwnKey } from '@/app/state';
import { getBookingDetailById } from '../operations';

const FIVE_MINUTES = 300000;

/** Opens the booking that a payout names, loaded first where that has not happened yet. */
export function useOpenBooking(payoutId: number) {
  const queryClient = useQueryClient();
  const { navigate } = useAppNavigation();
  const ownKey = useOwnKey(['getBookingDetailById']);

  return useSubmit(['getBookingDetailById', payoutId], async (booking_id: string) => {
    const booking = await queryClient.fetchQuery({
      queryKey: [...ownKey, booking_id],
      queryFn: () => getBookingDetailById({ booking_id }),
      staleTime: FIVE_MINUTES,
    });
    if (booking) navigate('MyListingsBookingDetailScreen', { booking });
    else notFoundToast();
  });
}
