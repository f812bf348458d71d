import { logAdjustEvent } from '@/app/core/attribution';
import { captureException } from '@/app/core/crashReporting';
import { convertSarToPoints } from '@/app/core/helpers';
import { RequestError } from '@/app/core/request';
import type { User } from '@/app/domain';
import { buildCustomerEmail, type ChargeResult, createPaymentReference } from '../gateway/makePayFortPayment';
import { fetchPayfortDetails, makePayment, type SavedCard } from '../operations';
import { sendChargeAndStoreAttempt } from '../payment/unresolvedPaymentAttempts';
import { getPurchaseKey, type PaymentDetails } from '../paymentDetails';

interface SavedCardPayment {
  card: SavedCard;
  code: string;
  user: Pick<User, 'phone'>;
  paymentDetails: PaymentDetails;
  /** In riyals. */
  amount: number;
  /** Promo code, set only if the code gave a discount. */
  couponCode?: string;
  isAuthorization: boolean;
  /** Returns false if the card must not be charged anymore. Call this right before charging. */
  confirmStillWanted: (amount: number) => boolean;
  showPaymentFailure: (amount: number, reason?: string | null) => void;
}

// Sends only the message and the status to crash reporting. The full error contains the response and the
// request data.
function reportPaymentError(error: Error) {
  const status = error instanceof RequestError ? error.status : undefined;
  const { message } = error.cause instanceof Error ? error.cause : error;
  captureException(new Error(message), status ? { status: String(status) } : undefined);
}

/** Pays with a saved card. */
export async function makePaymentByCard(
  savedCardPayment: SavedCardPayment,
): Promise<ChargeResult | undefined> {
  const { card, code, user, paymentDetails, amount, couponCode } = savedCardPayment;
  const { isOldMethod, payload } = paymentDetails;
  const details = await fetchPayfortDetails(JSON.stringify(payload));
  if (!isOldMethod && !details?.encryptedPayfortPayload) {
    savedCardPayment.showPaymentFailure(amount);
    return undefined;
  }
  if (!savedCardPayment.confirmStillWanted(amount)) return undefined;

  logAdjustEvent('payment_success');
  const reference = createPaymentReference(user.phone);
  const request = {
    card_number: card.card_number,
    card_expiry_date: card.card_expiry_date,
    card_cvv: code,
    command: savedCardPayment.isAuthorization ? 'AUTHORIZATION' : 'PURCHASE',
    payment_info: {
      amount: convertSarToPoints(amount),
      merchant_reference: reference,
      customer_email: buildCustomerEmail(user.phone),
      ...(isOldMethod
        ? { merchant_extra: String(payload.type) }
        : { merchant_extra3: details?.encryptedPayfortPayload }),
      ...(couponCode && { merchant_extra4: couponCode }),
    },
  } as const;
  const { success, response_message, redirection_url } = await sendChargeAndStoreAttempt(
    { purchaseKey: getPurchaseKey(payload), amount },
    () => makePayment(request),
    (response) => Boolean(response.redirection_url) || typeof response.success === 'boolean',
  ).catch((error: Error) => {
    reportPaymentError(error);
    // Stops the payment. The user has already seen an error message.
    throw error;
  });
  if (redirection_url) return { reference, bankPageUrl: redirection_url };
  if (success) return { reference };
  savedCardPayment.showPaymentFailure(amount, response_message);
  return undefined;
}
