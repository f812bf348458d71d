import { logAdjustEvent } from '@/app/core/attribution';
import { appConfig } from '@/app/core/config';
import { captureException } from '@/app/core/crashReporting';
import { convertSarToPoints } from '@/app/core/helpers';
import { apiRequest, defaultHeaders, isOutcomeUnknown, RequestError } from '@/app/core/request';
import { neverSettleAfterSessionChange, rejectIfSessionChanged } from '@/app/core/session';
import { settings } from '@/app/core/settings';
import { abortAfterTimeout } from '@/app/core/timeouts';
import type { User } from '@/app/domain';
import { fetchPayfortDetails, type GatewayDetails, getPayfortRequestSignature } from '../operations';
import { sendChargeAndStoreAttempt } from '../payment/unresolvedPaymentAttempts';
import { getPurchaseKey, type PaymentDetails } from '../paymentDetails';
import {
  decodeGatewayMessage,
  encodeFetchTokenRequestBody,
  formatExpireDate,
  parsePayfortTokenizationResponse,
} from './tokenization';

/**
 * Result of a charge. If `bankPageUrl` is set, the user must still confirm the payment on that page.
 * Otherwise, the payment is complete.
 */
export interface ChargeResult {
  reference: string;
  bankPageUrl?: string | null;
}

export interface NewCard {
  number: string;
  code: string;
  year: string;
  month: string;
  isSaved: boolean;
}

export interface NewCardPayment {
  /**
   * Settings of the payment gateway. The encrypted payload isn't included: it is fetched right before
   * charging.
   */
  details: GatewayDetails;
  card: NewCard;
  user: Pick<User, 'user_id' | 'phone'>;
  paymentDetails: PaymentDetails;
  /** In riyals. */
  amount: number;
  isMada: boolean;
  isAuthorizationPackage: boolean;
  /** Returns false if the card must not be charged anymore. Call this right before charging. */
  confirmStillWanted: (amount: number) => boolean;
  showPaymentFailure: (amount: number, reason?: string | null) => void;
}

export const createPaymentReference = (phone: unknown) => `${phone}_${Date.now()}`;
export const buildCustomerEmail = (phone: unknown) => `${phone}@${settings.paymentDomain}`;

// Adds the signature that the payment gateway requires. The server computes it from the JSON text, so keep
// the order of the fields.
async function sign<Fields extends object>(fields: Fields, AccessCode: string) {
  const signature = await getPayfortRequestSignature({ PayfortRequest: JSON.stringify(fields), AccessCode });
  if (!signature) throw new Error('The response contains no signature');
  return { ...fields, signature };
}

async function tokenize({ details, card, user }: NewCardPayment) {
  const { payfort_access_code, payfort_merchant_identifier, payfort_token_url } = details;
  const fields = await sign(
    {
      access_code: payfort_access_code,
      merchant_identifier: payfort_merchant_identifier,
      merchant_reference: createPaymentReference(user.phone),
      service_command: 'TOKENIZATION',
      card_number: card.number,
      card_security_code: card.code,
      expiry_date: formatExpireDate(card.month, card.year),
      language: appConfig.lang,
    },
    payfort_access_code,
  );
  const token = abortAfterTimeout(async (signal) => {
    const response = await fetch(payfort_token_url, {
      method: 'POST',
      headers: { ...defaultHeaders(), 'Content-Type': 'application/x-www-form-urlencoded' },
      body: encodeFetchTokenRequestBody(fields),
      signal,
    });
    return parsePayfortTokenizationResponse(await response.text(), response.url);
  });
  // If the request fails, return an empty response instead of throwing. The user then sees that the payment
  // failed, but the network error isn't sent to crash reporting.
  return rejectIfSessionChanged(token.catch((): Awaited<typeof token> => ({})));
}

interface GatewayResponse {
  status?: string | number;
  response_message?: string;
  '3ds_url'?: string;
}

async function chargeNewCard(payment: NewCardPayment): Promise<ChargeResult | undefined> {
  const { user, card, paymentDetails, isMada } = payment;
  const token = await tokenize(payment);
  if (token.response_code !== '18000') {
    payment.showPaymentFailure(payment.amount, decodeGatewayMessage(token.response_message));
    return undefined;
  }
  const details = await fetchPayfortDetails(JSON.stringify(paymentDetails.payload));
  const { payfort_access_code, payfort_payment_url, encryptedPayfortPayload, device_public_ip } =
    details ?? {};
  if (!payfort_access_code || !payfort_payment_url) throw new Error('The response contains no gateway URL');
  // Without the payload the server doesn't know what was bought, and the user would pay for nothing.
  if (!paymentDetails.isOldMethod && !encryptedPayfortPayload)
    throw new Error('The response contains no encrypted payload');

  const agreement = String(user.user_id);
  const body = await sign(
    {
      command: payment.isAuthorizationPackage && !isMada ? 'AUTHORIZATION' : 'PURCHASE',
      access_code: token.access_code,
      merchant_identifier: token.merchant_identifier,
      merchant_reference: token.merchant_reference,
      amount: convertSarToPoints(payment.amount),
      currency: 'SAR',
      language: token.language,
      customer_email: buildCustomerEmail(user.phone),
      token_name: token.token_name,
      merchant_extra1: user.user_id,
      merchant_extra2: isMada ? `save_card@${card.isSaved},agreement_id@${agreement}` : String(card.isSaved),
      ...(paymentDetails.isOldMethod
        ? { merchant_extra: paymentDetails.payload.type }
        : { merchant_extra3: encryptedPayfortPayload }),
      customer_ip: device_public_ip,
      ...(isMada && { agreement_id: agreement, recurring_mode: 'UNSCHEDULED' }),
    },
    payfort_access_code,
  );
  if (!payment.confirmStillWanted(payment.amount)) return undefined;
  const response = await sendChargeAndStoreAttempt(
    { purchaseKey: getPurchaseKey(paymentDetails.payload), amount: payment.amount },
    () => apiRequest<GatewayResponse | null>({ url: payfort_payment_url, body }),
    ({ status }) => Boolean(status),
  );
  if (!['20', '14'].includes(String(response.status))) {
    payment.showPaymentFailure(payment.amount, response.response_message);
    return undefined;
  }
  return { reference: String(token.merchant_reference), bankPageUrl: response['3ds_url'] };
}

/** Pays with a new card. Shows every failure, and also throws if the card may have been charged. */
export function makePayFortPayment(payment: NewCardPayment): Promise<ChargeResult | undefined> {
  logAdjustEvent('payment_success');
  return neverSettleAfterSessionChange(chargeNewCard(payment)).catch((error) => {
    // Throw the error, because the card may have been charged. The user has already seen an error message.
    if (isOutcomeUnknown(error)) throw error;
    // Don't report failed requests. Report all other errors, because they may mean that the gateway is
    // misconfigured, which blocks all payments.
    if (!(error instanceof RequestError)) captureException(error);
    payment.showPaymentFailure(payment.amount);
    return undefined;
  });
}
