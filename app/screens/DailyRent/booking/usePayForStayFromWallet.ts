import { useSubmit } from '@/app/components';
import { formatStayDate, getReservedDaysQueryKey, markStayPaymentStarted } from '@/app/components/booking';
import { useAppNavigation, useGetIsCurrentScreen } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { isOutcomeUnknown } from '@/app/core/request';
import { formatRiyals } from '@/app/domain';
import {
  isWithinWalletBalance,
  payFromWallet,
  type usePaymentWithoutDuplicates,
} from '@/app/screens/Payments';
import { refetchAndStoreUser } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';
import type { StayPayload } from './stayPayment';

interface Options {
  payment: ReturnType<typeof usePaymentWithoutDuplicates>;
  payload: StayPayload;
  /** The price in riyals. */
  price: number;
  /**
   * Returns the chosen dates if they are still available at the time of the call. Otherwise tells the user
   * what is wrong.
   */
  requireStay: () => unknown;
}

export function usePayForStayFromWallet({ payment, payload, price, requireStay }: Options) {
  const { navigate } = useAppNavigation();
  const isCurrentScreen = useGetIsCurrentScreen();
  const { submit, isPending } = useSubmit(payment.submitKey, (agreedPrice: number) =>
    payment.pay(
      agreedPrice,
      async () => {
        if (!payment.confirmStillWanted(agreedPrice)) return false;
        markStayPaymentStarted(payload.listing_id, payload.start_date);
        return payFromWallet(payload, agreedPrice).catch(reloadReservedDays);
      },
      () => submit(agreedPrice),
    ),
  );

  // Reloads the reserved days if the server rejected the payment: another guest may have booked them. Doesn't
  // reload them after a lost response: this payment itself may have reserved them.
  function reloadReservedDays(error: unknown): never {
    if (!isOutcomeUnknown(error)) {
      queryClient.invalidateQueries({ queryKey: getReservedDaysQueryKey(payload.listing_id) });
    }
    throw error;
  }

  // Offers a top-up if the balance is too low. First checks whether an earlier attempt has already paid for
  // this stay, because that payment may be the reason for the low balance.
  const topUp = useSubmit(payment.submitKey, async () => {
    if (await payment.checkAlreadyPaid()) return;
    await refetchAndStoreUser();
    if (!isCurrentScreen()) return;
    if (isWithinWalletBalance(price)) return confirmPayment();
    showDialog({
      message: `${strings('insufficient_points_title')}\n${strings('insufficient_points_desc')}`,
      buttons: {
        positive: { text: strings('topup'), onPress: () => navigate('AddWalletBalanceScreen') },
        neutral: { text: strings('cancel') },
      },
    });
  });

  function confirmPayment() {
    const lines = [
      [strings('check_in_date'), formatStayDate(payload.start_date)],
      [strings('check_out_date'), formatStayDate(payload.end_date)],
      [strings('total_price'), formatRiyals(price)],
    ];
    showDialog({
      message: lines.map((line) => line.join(': ')).join('\n'),
      buttons: {
        // Charge the price that this dialog shows, even if the price changes while the dialog is open.
        positive: { text: strings('confirm'), onPress: () => requireStay() && submit(price) },
        neutral: { text: strings('cancel') },
      },
    });
  }

  function pay() {
    if (!requireStay()) return;
    if (isWithinWalletBalance(price)) confirmPayment();
    else topUp.submit();
  }

  return { pay, isPaying: isPending };
}
