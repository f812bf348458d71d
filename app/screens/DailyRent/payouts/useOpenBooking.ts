import { useQueryClient } from '@tanstack/react-query';
import { useOrder } from '@/app/components';
import { notFoundToast } from '@/app/core/helpers';
import { useAppNavigation, useIsCurrentScreen } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { getBookingDetailById } from '../operations';

const FIVE_MINUTES = 300000;

/** Opens the booking of a number, loaded first where that has not happened yet. */
export function useOpenBooking() {
  const queryClient = useQueryClient();
  const isCurrentScreen = useIsCurrentScreen();
  const { navigate } = useAppNavigation();
  const { user } = useUser();

  return useOrder('getBookingDetailById', async (booking_id: string) => {
    const booking = await queryClient.fetchQuery({
      queryKey: ['getBookingDetailById', booking_id, user?.user_id],
      queryFn: () => getBookingDetailById({ booking_id }),
      staleTime: FIVE_MINUTES,
    });
    if (!isCurrentScreen()) return;
    if (booking) navigate('MyListingsBookingDetailScreen', { booking });
    else notFoundToast();
  });
}
