import { useSubmit } from '@/app/components';
import { noteCharge, reservedDaysKey, writeDay } from '@/app/components/booking';
import { useAppNavigation, useIsCurrentScreen } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { isOutcomeUnknown } from '@/app/core/request';
import { inRiyals } from '@/app/domain';
import { isWithinBalance, payFromWallet, type usePayment } from '@/app/screens/Payments';
import { readUserAnew } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';
import type { StayPayload } from './stayPayment';

interface Options {
  payment: ReturnType<typeof usePayment>;
  payload: StayPayload;
  /** In riyals. */
  price: number;
  /** The stay as it stands at the moment of the call. */
  requireStay: () => unknown;
}

export function useWalletPayment({ payment, payload, price, requireStay }: Options) {
  const { navigate } = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  const { submit, isPending } = useSubmit(payment.orderKey, (agreed: number) =>
    payment.pay(
      agreed,
      async () => {
        if (!payment.isStillWanted(agreed)) return false;
        noteCharge(payload.listing_id, payload.start_date);
        return payFromWallet(payload, agreed).catch(lookAgain);
      },
      () => submit(agreed),
    ),
  );

  // Somebody else may have booked the days. After a lost answer it may have been this guest.
  function lookAgain(error: unknown): never {
    if (!isOutcomeUnknown(error)) {
      queryClient.invalidateQueries({ queryKey: reservedDaysKey(payload.listing_id) });
    }
    throw error;
  }

  // What is missing may have been taken for this very stay.
  const topUp = useSubmit(payment.orderKey, async () => {
    if (await payment.findPaid()) return;
    await readUserAnew();
    if (!isCurrentScreen()) return;
    if (isWithinBalance(price)) return ask();
    showDialog({
      message: `${strings('insufficient_points_title')}\n${strings('insufficient_points_desc')}`,
      buttons: {
        positive: { text: strings('topup'), onPress: () => navigate('AddWalletBalanceScreen') },
        neutral: { text: strings('cancel') },
      },
    });
  });

  function ask() {
    const lines = [
      [strings('check_in_date'), writeDay(payload.start_date)],
      [strings('check_out_date'), writeDay(payload.end_date)],
      [strings('total_price'), inRiyals(price)],
    ];
    showDialog({
      message: lines.map((line) => line.join(': ')).join('\n'),
      buttons: {
        // The guest agrees to the price in the dialog, whatever has become of it since.
        positive: { text: strings('confirm'), onPress: () => requireStay() && submit(price) },
        neutral: { text: strings('cancel') },
      },
    });
  }

  function pay() {
    if (!requireStay()) return;
    if (isWithinBalance(price)) ask();
    else topUp.submit();
  }

  return { pay, isPaying: isPending };
}
