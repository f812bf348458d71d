import type { Resolvers } from '@/contract/generated/server';
import { type Context, refuse, requireUser } from '../../context';
import { charge } from '../../gateway/charge';
import { encryptPayload, merchant, readPayload, sign } from '../../gateway/merchant';
import { madaBins } from '../../gateway/testCards';
import { listCards, needsCode, preferCard, removeCard, requireCard } from './cards';
import { fees, packages, packagesFor, terms } from './offers';
import { movements } from './points';
import { priceWith } from './promoCodes';
import { fees as paidFees, payFromWallet } from './settle';

// Held on the card first, and taken when the host or the bank agrees.
const AUTHORIZED = [41];

function readText(context: Context, text: string): Record<string, unknown> {
  try {
    return JSON.parse(text);
  } catch {
    throw refuse(context, 'بيانات الدفع غير صحيحة', "The payment details aren't valid");
  }
}

export const payments: Resolvers = {
  OfficesQueries: { fees: () => fees, packages: () => packages },
  OfficePackageQueries: { getMyPackages: (_, __, context) => packagesFor(context) },
  InfoQueries: { subscriptionTerms: () => terms },
  PromoCodeQueries: {
    getPriceWithPromoCode: (_, { promo_code, amount, transaction_type_id }, context) => {
      requireUser(context);
      return priceWith(promo_code, amount, transaction_type_id);
    },
  },
  UserQueries: {
    payfortDetails: (_, { PayfortPayload }, context) => {
      requireUser(context);
      const { accessCode, identifier } = merchant(context.world);
      return {
        payfort_token_url: `${context.origin}/gateway/token`,
        payfort_payment_url: `${context.origin}/gateway/payment`,
        payfort_access_code: accessCode,
        payfort_merchant_identifier: identifier,
        device_public_ip: '127.0.0.1',
        encryptedPayfortPayload: PayfortPayload ? encryptPayload(context.world, PayfortPayload) : null,
        enable_mada_recurring: true,
        mada_bins: madaBins,
        authorization_transaction_ids: AUTHORIZED,
      };
    },
    getPayfortRequestSignature: (_, { PayfortRequest, AccessCode }, context) => {
      requireUser(context);
      if (AccessCode !== merchant(context.world).accessCode) {
        throw refuse(context, 'حساب التاجر غير صحيح', "The merchant account isn't valid");
      }
      return sign(context.world, PayfortRequest);
    },
    getFees: (_, __, context) => paidFees(context, false),
    getRecurringFees: (_, __, context) => paidFees(context, true),
  },
  PaymentMethodsQueries: {
    listCards: (_, __, context) => listCards(context),
    getPointsHistory: (_, { type }, context) =>
      movements(context).filter((movement) => type === 'all' || movement.type === type),
    getPointsTransactionDescription: (_, { points_transaction_id }, context) =>
      movements(context).find((one) => one.points_transaction_id === points_transaction_id)?.description ??
      null,
    getPointsPricing: (_, { points }) => ({ points, sar: points / 100 }),
  },
  UserMutations: {
    // The firm looks at the receipt before anything follows.
    addPendingTransaction: (_, __, context) => Boolean(requireUser(context)),
  },
  PaymentMethodsMutations: {
    deleteCard: (_, address, context) => removeCard(context, address),
    setDefaultCard: (_, address, context) => preferCard(context, address),
    setCardName: (_, { card_name, ...address }, context) => {
      requireCard(context, address).name = card_name;
      return true;
    },
    makePayment: (_, { card_cvv, payment_info, ...address }, context) => {
      const card = requireCard(context, address);
      if (!payment_info) throw refuse(context, 'بيانات الدفع ناقصة', 'The payment details are incomplete');
      if (needsCode(card) && !/^\d{3}$/.test(card_cvv ?? '')) {
        throw refuse(context, 'أدخل رمز أمان البطاقة', "Enter the card's security code");
      }
      const { amount, merchant_reference, merchant_extra, merchant_extra3 } = payment_info;
      const payload = readPayload(context.world, merchant_extra3, merchant_extra);
      const { refusal, page } = charge(context, { card, amount, reference: merchant_reference, payload });
      return { success: !refusal && !page, response_message: refusal, redirection_url: page };
    },
    makePointsPayment: (_, { transaction_type, payload, custom_amount }, context) => {
      const paidFor = { ...readText(context, payload), type: transaction_type };
      payFromWallet(context, paidFor, custom_amount ?? 0);
      return true;
    },
  },
};
