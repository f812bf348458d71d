import { logAdjustEvent } from '@/app/core/attribution';
import { captureException } from '@/app/core/crashReporting';
import { convertSarToPoints } from '@/app/core/helpers';
import { RequestError } from '@/app/core/request';
import type { User } from '@/app/domain';
import { type Charge, createReference, customerEmail } from '../gateway/makePayFortPayment';
import { fetchPayfortDetails, makePayment, type SavedCard } from '../operations';
import { untilCharged } from '../payment/doubts';
import { type PaymentDetails, saleOf } from '../paymentDetails';

interface SavedCardOrder {
  card: SavedCard;
  code: string;
  user: Pick<User, 'phone'>;
  paymentDetails: PaymentDetails;
  /** Riyals. */
  amount: number;
  /** The promo code, where it has given a discount. */
  couponCode?: string;
  isAuthorization: boolean;
  /** Asked right before the card is charged. */
  isStillWanted: (amount: number) => boolean;
  refuse: (amount: number, reason?: string | null) => void;
}

// The error itself holds the answer, and what was sent belongs to nobody else.
function report(error: Error) {
  const status = error instanceof RequestError ? error.status : undefined;
  const { message } = error.cause instanceof Error ? error.cause : error;
  captureException(new Error(message), status ? { status: String(status) } : undefined);
}

/** Pays with a card that the server keeps. */
export async function makePaymentByCard(order: SavedCardOrder): Promise<Charge | undefined> {
  const { card, code, user, paymentDetails, amount, couponCode } = order;
  const { isOldMethod, payload } = paymentDetails;
  const details = await fetchPayfortDetails(JSON.stringify(payload));
  if (!isOldMethod && !details?.encryptedPayfortPayload) {
    order.refuse(amount);
    return undefined;
  }
  if (!order.isStillWanted(amount)) return undefined;

  logAdjustEvent('payment_success');
  const reference = createReference(user.phone);
  const payment = {
    card_number: card.card_number,
    card_expiry_date: card.card_expiry_date,
    card_cvv: code,
    command: order.isAuthorization ? 'AUTHORIZATION' : 'PURCHASE',
    payment_info: {
      amount: convertSarToPoints(amount),
      merchant_reference: reference,
      customer_email: customerEmail(user.phone),
      ...(isOldMethod
        ? { merchant_extra: String(payload.type) }
        : { merchant_extra3: details?.encryptedPayfortPayload }),
      ...(couponCode && { merchant_extra4: couponCode }),
    },
  } as const;
  const { success, response_message, redirection_url } = await untilCharged(
    { sale: saleOf(payload), amount },
    () => makePayment(payment),
    (answer) => Boolean(answer.redirection_url) || typeof answer.success === 'boolean',
  ).catch((error: Error) => {
    report(error);
    // The user has been told the reason.
    throw error;
  });
  if (redirection_url) return { reference, page: redirection_url };
  if (success) return { reference };
  order.refuse(amount, response_message);
  return undefined;
}
