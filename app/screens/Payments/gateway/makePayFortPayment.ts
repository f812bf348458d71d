import { logAdjustEvent } from '@/app/core/attribution';
import { appConfig } from '@/app/core/config';
import { captureException } from '@/app/core/crashReporting';
import { convertSarToPoints } from '@/app/core/helpers';
import { apiRequest, defaultHeaders, isOutcomeUnknown, RequestError } from '@/app/core/request';
import { dropOnSessionChange, rejectOnSessionChange } from '@/app/core/session';
import { settings } from '@/app/core/settings';
import { abortAfterTimeout } from '@/app/core/withTimeout';
import type { User } from '@/app/domain';
import { fetchPayfortDetails, type GatewayDetails, getPayfortRequestSignature } from '../operations';
import { untilCharged } from '../payment/doubts';
import { type PaymentDetails, saleOf } from '../paymentDetails';
import {
  encodeFetchTokenRequestBody,
  formatExpireDate,
  parsePayfortTokenizationResponse,
  readMessage,
} from './tokenization';

/** What has come of a charge: it is paid, or the card's bank asks on a page of its own. */
export interface Charge {
  reference: string;
  page?: string | null;
}

export interface NewCard {
  number: string;
  code: string;
  year: string;
  month: string;
  isSaved: boolean;
}

export interface CardOrder {
  /** The gateway's details as they are fetched without a payload. */
  details: GatewayDetails;
  card: NewCard;
  user: Pick<User, 'user_id' | 'phone'>;
  paymentDetails: PaymentDetails;
  /** Riyals. */
  amount: number;
  isMada: boolean;
  isAuthorizationPackage: boolean;
  /** Asked right before the card is charged. */
  isStillWanted: (amount: number) => boolean;
  refuse: (amount: number, reason?: string | null) => void;
}

export const createReference = (phone: unknown) => `${phone}_${Date.now()}`;
export const customerEmail = (phone: unknown) => `${phone}@${settings.paymentDomain}`;

// The server signs the very text of the fields, so their order counts.
async function sign<Fields extends object>(fields: Fields, AccessCode: string) {
  const signature = await getPayfortRequestSignature({ PayfortRequest: JSON.stringify(fields), AccessCode });
  if (!signature) throw new Error('The request has not been signed');
  return { ...fields, signature };
}

async function tokenize({ details, card, user }: CardOrder) {
  const { payfort_access_code, payfort_merchant_identifier, payfort_token_url } = details;
  const fields = await sign(
    {
      access_code: payfort_access_code,
      merchant_identifier: payfort_merchant_identifier,
      merchant_reference: createReference(user.phone),
      service_command: 'TOKENIZATION',
      card_number: card.number,
      card_security_code: card.code,
      expiry_date: formatExpireDate(card.month, card.year),
      language: appConfig.lang,
    },
    payfort_access_code,
  );
  const answer = abortAfterTimeout(async (signal) => {
    const response = await fetch(payfort_token_url, {
      method: 'POST',
      headers: { ...defaultHeaders(), 'Content-Type': 'application/x-www-form-urlencoded' },
      body: encodeFetchTokenRequestBody(fields),
      signal,
    });
    return parsePayfortTokenizationResponse(await response.text(), response.url);
  });
  // A broken line gives no token, and is no fault of the gateway's.
  return rejectOnSessionChange(answer.catch((): Awaited<typeof answer> => ({})));
}

interface GatewayAnswer {
  status?: string | number;
  response_message?: string;
  '3ds_url'?: string;
}

async function charge(order: CardOrder): Promise<Charge | undefined> {
  const { user, card, paymentDetails, isMada } = order;
  const token = await tokenize(order);
  if (token.response_code !== '18000') {
    order.refuse(order.amount, readMessage(token.response_message));
    return undefined;
  }
  const details = await fetchPayfortDetails(JSON.stringify(paymentDetails.payload));
  const { payfort_access_code, payfort_payment_url, encryptedPayfortPayload, device_public_ip } =
    details ?? {};
  if (!payfort_access_code || !payfort_payment_url) throw new Error('The gateway is not known');
  // Without its payload the card would be charged for nothing.
  if (!paymentDetails.isOldMethod && !encryptedPayfortPayload) throw new Error('The payload is missing');

  const agreement = String(user.user_id);
  const body = await sign(
    {
      command: order.isAuthorizationPackage && !isMada ? 'AUTHORIZATION' : 'PURCHASE',
      access_code: token.access_code,
      merchant_identifier: token.merchant_identifier,
      merchant_reference: token.merchant_reference,
      amount: convertSarToPoints(order.amount),
      currency: 'SAR',
      language: token.language,
      customer_email: customerEmail(user.phone),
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
  if (!order.isStillWanted(order.amount)) return undefined;
  const answer = await untilCharged(
    { sale: saleOf(paymentDetails.payload), amount: order.amount },
    () => apiRequest<GatewayAnswer | null>({ url: payfort_payment_url, body }),
    ({ status }) => Boolean(status),
  );
  if (!['20', '14'].includes(String(answer.status))) {
    order.refuse(order.amount, answer.response_message);
    return undefined;
  }
  return { reference: String(token.merchant_reference), page: answer['3ds_url'] };
}

/** Pays with a card that the gateway does not know yet. Every failure is shown, and thrown where it may be none. */
export function makePayFortPayment(order: CardOrder): Promise<Charge | undefined> {
  logAdjustEvent('payment_success');
  return dropOnSessionChange(charge(order)).catch((error) => {
    // The card may have been charged. The user has been told so, or that the line broke.
    if (isOutcomeUnknown(error)) throw error;
    // A gateway that is set up wrongly takes nobody's money: whoever runs it has to hear of that.
    if (!(error instanceof RequestError)) captureException(error);
    order.refuse(order.amount);
    return undefined;
  });
}
