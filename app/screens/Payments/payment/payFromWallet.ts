import { makePointsPayment } from '@/app/api/payments';
import { convertSarToPoints } from '@/app/core/helpers';
import { RefusedError } from '@/app/core/request';
import { appStore } from '@/app/core/store';
import { strings } from '@/app/texts';
import { type Payload, saleOf } from '../paymentDetails';
import { untilCharged } from './doubts';

/** Whether the balance, as it was last heard of, is enough for a price in riyals. */
export const isWithinBalance = (price: number) =>
  (appStore.getState().auth.user?.points_balance ?? 0) >= convertSarToPoints(price);

export async function payFromWallet(payload: Payload, price: number) {
  if (!isWithinBalance(price)) throw new RefusedError(strings('not_enough_points'));
  // A boost's type is a text: boosts are not paid from the wallet.
  const { type } = payload;
  if (typeof type !== 'number') throw new RefusedError(strings('payment_error'));
  const payment = {
    transaction_type: type,
    payload: JSON.stringify(payload),
    custom_amount: convertSarToPoints(price),
  };
  return untilCharged(
    { sale: saleOf(payload), amount: price },
    () => makePointsPayment(payment),
    (isPaid) => isPaid === true,
  );
}
