/*
 * Connects the payment queries and mutations of the API to the modules that do the work. Card
 * payments look up a saved card, decrypt the payload and go to the gateway's `chargeCard`, while
 * wallet payments parse a JSON payload and go through `payFromWallet`. Fee and package lists are
 * constants, and the other answers depend on the current user.
 */
import type { Resolvers } from '@/contract/generated/server';
import { type Context, localizedError, requireUser } from '../../context';
import { chargeCard } from '../../gateway/charge';
import {
  decryptPaymentPayload,
  encryptPaymentPayload,
  getMerchantAccount,
  signPaymentRequest,
} from '../../gateway/merchant';
import { madaBins } from '../../gateway/testCards';
import {
  listSavedCards,
  removeSavedCard,
  requireSavedCard,
  requiresSecurityCode,
  setDefaultSavedCard,
} from './cards';
import { getPaymentHistory as paidFees, payFromWallet } from './completePayment';
import { feeDefinitions, getPackagesForUser, officePackages, subscriptionTerms } from './offers';
import { getPointsTransactions } from './points';
import { applyPromoCode } from './promoCodes';

// Transaction types whose amount is only reserved on the card at first, and charged after approval.
const AUTHORIZED = [41];

/**
 * Turns a syntax error into a localized message. Only the syntax is checked, not which fields the
 * payload has.
 */
function parsePayload(context: Context, text: string): Record<string, unknown> {
  try {
    return JSON.parse(text);
  } catch {
    throw localizedError(context, 'بيانات الدفع غير صحيحة', "The payment details aren't valid");
  }
}

export const payments: Resolvers = {
  OfficesQueries: { fees: () => feeDefinitions, packages: () => officePackages },
  OfficePackageQueries: { getMyPackages: (_, __, context) => getPackagesForUser(context) },
  InfoQueries: { subscriptionTerms: () => subscriptionTerms },
  PromoCodeQueries: {
    getPriceWithPromoCode: (_, { promo_code, amount, transaction_type_id }, context) => {
      requireUser(context);
      return applyPromoCode(promo_code, amount, transaction_type_id);
    },
  },
  UserQueries: {
    // Gives the client what it needs to talk to the gateway: addresses below the current origin,
    // merchant details, the Mada card prefixes and the types that are authorized first. The
    // encrypted payload is null when none was sent.
    payfortDetails: (_, { PayfortPayload }, context) => {
      requireUser(context);
      const { accessCode, identifier } = getMerchantAccount(context.world);
      return {
        payfort_token_url: `${context.origin}/gateway/token`,
        payfort_payment_url: `${context.origin}/gateway/payment`,
        payfort_access_code: accessCode,
        payfort_merchant_identifier: identifier,
        device_public_ip: '127.0.0.1',
        encryptedPayfortPayload: PayfortPayload ? encryptPaymentPayload(context.world, PayfortPayload) : null,
        enable_mada_recurring: true,
        mada_bins: madaBins,
        authorization_transaction_ids: AUTHORIZED,
      };
    },
    getPayfortRequestSignature: (_, { PayfortRequest, AccessCode }, context) => {
      requireUser(context);
      // The access code must match the one that `payfortDetails` gave out for this world's
      // merchant account.
      if (AccessCode !== getMerchantAccount(context.world).accessCode) {
        throw localizedError(context, 'حساب التاجر غير صحيح', "The merchant account isn't valid");
      }
      return signPaymentRequest(context.world, PayfortRequest);
    },
    // The two fee queries split one history: each payment appears in exactly one of them,
    // depending on whether its service recurs.
    getFees: (_, __, context) => paidFees(context, false),
    getRecurringFees: (_, __, context) => paidFees(context, true),
  },
  PaymentMethodsQueries: {
    listCards: (_, __, context) => listSavedCards(context),
    // `all` turns the filter off; another value must equal the transaction's type exactly.
    getPointsHistory: (_, { type }, context) =>
      getPointsTransactions(context).filter((transaction) => type === 'all' || transaction.type === type),
    // Gives null both for an unknown id and for a transaction without a description, such as a
    // top-up.
    getPointsTransactionDescription: (_, { points_transaction_id }, context) =>
      getPointsTransactions(context).find(
        (transaction) => transaction.points_transaction_id === points_transaction_id,
      )?.description ?? null,
    // One point is worth one halala, so 500 points give 5 riyals.
    getPointsPricing: (_, { points }) => ({ points, sar: points / 100 }),
  },
  UserMutations: {
    // Nothing changes yet: the receipt must be reviewed first.
    addPendingTransaction: (_, __, context) => Boolean(requireUser(context)),
  },
  PaymentMethodsMutations: {
    deleteCard: (_, cardKey, context) => removeSavedCard(context, cardKey),
    setDefaultCard: (_, address, context) => setDefaultSavedCard(context, address),
    // The lookup returns the stored card, so assigning the name is enough to save it. An unknown
    // card throws instead.
    setCardName: (_, { card_name, ...address }, context) => {
      requireSavedCard(context, address).name = card_name;
      return true;
    },
    // Checks run from the card to the payment details to the security code, and each throws its
    // own message before the gateway is called.
    makePayment: (_, { card_cvv, payment_info, ...address }, context) => {
      const card = requireSavedCard(context, address);
      if (!payment_info)
        throw localizedError(context, 'بيانات الدفع ناقصة', 'The payment details are incomplete');
      // Needs exactly three digits: `123` passes, `12` and `1234` don't. A missing code becomes an
      // empty text and fails too. Mada cards skip the check.
      if (requiresSecurityCode(card) && !/^\d{3}$/.test(card_cvv ?? '')) {
        throw localizedError(context, 'أدخل رمز أمان البطاقة', "Enter the card's security code");
      }
      const { amount, merchant_reference, merchant_extra, merchant_extra3 } = payment_info;
      const payload = decryptPaymentPayload(context.world, merchant_extra3, merchant_extra);
      const { refusal, page } = chargeCard(context, { card, amount, reference: merchant_reference, payload });
      // A payment counts as successful only if it was neither refused nor sent to another page.
      // With a page, the client must follow the redirect first.
      return { success: !refusal && !page, response_message: refusal, redirection_url: page };
    },
    makePointsPayment: (_, { transaction_type, payload, custom_amount }, context) => {
      // The `type` comes after the spread, so the argument replaces a type inside the payload and
      // decides which service is provided.
      const parsedPayload = { ...parsePayload(context, payload), type: transaction_type };
      payFromWallet(context, parsedPayload, custom_amount ?? 0);
      return true;
    },
  },
};
