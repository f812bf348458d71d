import { useQueryClient } from '@tanstack/react-query';
import { useSubmit } from '@/app/components';
import { notFoundToast } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { useUserQueryKey } from '@/app/state';
import { getBookingDetailById } from '../operations';

const FIVE_MINUTES = 300000;

/** Opens the booking of a payout transaction. Loads the booking first, unless it is cached. */
export function useOpenPayoutBooking(payoutId: number) {
  const queryClient = useQueryClient();
  const { navigate } = useAppNavigation();
  const bookingQueryKey = useUserQueryKey(['getBookingDetailById']);

  return useSubmit(['getBookingDetailById', payoutId], async (booking_id: string) => {
    const booking = await queryClient.fetchQuery({
      queryKey: [...bookingQueryKey, booking_id],
      queryFn: () => getBookingDetailById({ booking_id }),
      staleTime: FIVE_MINUTES,
    });
    if (booking) navigate('MyListingsBookingDetailScreen', { booking });
    else notFoundToast();
  });
}
