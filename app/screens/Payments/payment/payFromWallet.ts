import { makePointsPayment } from '@/app/api/payments';
import { convertSarToPoints } from '@/app/core/helpers';
import { MutationFailedError } from '@/app/core/request';
import { appStore } from '@/app/core/store';
import { strings } from '@/app/texts';
import { getPurchaseKey, type PaymentPayload } from '../paymentDetails';
import { sendChargeAndStoreAttempt } from './unresolvedPaymentAttempts';

/** Checks whether the last known wallet balance covers a price in riyals. */
export const isWithinWalletBalance = (riyals: number) =>
  (appStore.getState().auth.user?.points_balance ?? 0) >= convertSarToPoints(riyals);

export async function payFromWallet(payload: PaymentPayload, price: number) {
  if (!isWithinWalletBalance(price)) throw new MutationFailedError(strings('not_enough_points'));
  // Throw for boosts (paid promotion of a listing), because they can't be paid from the wallet. Only boosts
  // have a string as `type`.
  const { type } = payload;
  if (typeof type !== 'number') throw new MutationFailedError(strings('payment_error'));
  const payment = {
    transaction_type: type,
    payload: JSON.stringify(payload),
    custom_amount: convertSarToPoints(price),
  };
  return sendChargeAndStoreAttempt(
    { purchaseKey: getPurchaseKey(payload), amount: price },
    () => makePointsPayment(payment),
    (isPaid) => isPaid === true,
  );
}
