import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { makePointsPayment } from '@/app/api/payments';
import { useOrder } from '@/app/components';
import { reservedDaysKey, writeDay } from '@/app/components/booking';
import { convertSarToPoints } from '@/app/core/helpers';
import { resetToMap, useAppNavigation, useIsCurrentScreen } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { type CalendarDay, showDialog, toast } from '@/ui-kit';

interface Stay {
  from: CalendarDay;
  to: CalendarDay;
}

interface Options {
  listingId: number;
  /** In riyals. */
  price: number;
  /** The stay as it stands at the moment of the call. */
  requireStay: () => Stay | undefined;
}

export const DAILY_RENT_BOOKING = 41;

export function useWalletPayment({ listingId, price, requireStay }: Options) {
  const queryClient = useQueryClient();
  const { navigate } = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  const { user, fetchAuthState } = useUser();
  // The page is still there under the success screen.
  const [isPaid, setIsPaid] = useState(false);
  const points = convertSarToPoints(price);

  const payment = useOrder('makePointsPayment', async ({ from, to }: Stay, custom_amount: number) => {
    const payload = {
      type: DAILY_RENT_BOOKING,
      start_date: from.timestamp,
      end_date: to.timestamp,
      listing_id: listingId,
    };
    const answer = await makePointsPayment({
      transaction_type: DAILY_RENT_BOOKING,
      payload: JSON.stringify(payload),
      custom_amount,
    }).finally(fetchAuthState);
    if (answer === false) return toast({ type: 'error', body: strings('payment_error') });
    setIsPaid(true);
    queryClient.invalidateQueries({ queryKey: reservedDaysKey(listingId) });
    if (isCurrentScreen()) navigate('PaymentSuccessScreen', { onDismiss: resetToMap });
    else toast({ type: 'success', body: strings('payment_success_title') });
  });

  const offerTopUp = () =>
    showDialog({
      message: `${strings('insufficient_points_title')}\n${strings('insufficient_points_desc')}`,
      buttons: {
        positive: { text: strings('topup'), onPress: () => navigate('AddWalletBalanceScreen') },
        neutral: { text: strings('cancel') },
      },
    });

  function pay() {
    const stay = requireStay();
    if (!stay) return;
    if ((user?.points_balance ?? 0) < points) return offerTopUp();
    const lines = [
      [strings('check_in_date'), writeDay(stay.from.timestamp)],
      [strings('check_out_date'), writeDay(stay.to.timestamp)],
      [strings('total_price'), price],
    ];
    const confirm = () => {
      const held = requireStay();
      // The guest agrees to the price in the dialog, whatever has become of it since.
      if (held) payment.order(held, points);
    };
    showDialog({
      message: lines.map((line) => line.join(': ')).join('\n'),
      buttons: {
        positive: { text: strings('confirm'), onPress: confirm },
        neutral: { text: strings('cancel') },
      },
    });
  }

  return { pay, isPaying: payment.isPending, isPaid };
}
