import { type ApiResult, runMutation, runQuery, withoutServerLog } from '@/app/api/graphql';
import type { Variables } from '@/contract/document';
import {
  DELETE_CARD,
  FEES,
  GET_PAYFORT_REQUEST_SIGNATURE,
  GET_PROMO_CODE,
  GET_SUBSCRIPTIONS_TERMS,
  LIST_CARDS,
  MAKE_PAYMENT,
  PACKAGES,
  PAYFORT_DETAILS,
  SET_CARD_NAME,
  SET_DEFAULT_CARD,
  USER_ADD_PENDING_TRANSACTION,
} from './documents';

export const fetchFeesList = () => runQuery('open', FEES, ({ Offices }) => Offices.fees);

export const fetchPackagesList = () => runQuery('open', PACKAGES, ({ Offices }) => Offices.packages);

export const getSubscriptionsTerms = () =>
  runQuery('open', GET_SUBSCRIPTIONS_TERMS, ({ Info }) => Info.subscriptionTerms);

/** Fetches the URLs and credentials of the card gateway. With a payload, also returns its encrypted form. */
export const fetchPayfortDetails = (PayfortPayload?: string) =>
  runQuery('auth', PAYFORT_DETAILS, ({ User }) => User.payfortDetails, { PayfortPayload });

export const getPayfortRequestSignature = (request: Variables<'GET_PAYFORT_REQUEST_SIGNATURE'>) =>
  runQuery(
    'auth',
    GET_PAYFORT_REQUEST_SIGNATURE,
    ({ User }) => User.getPayfortRequestSignature,
    request,
    withoutServerLog,
  );

export const listCards = () =>
  runQuery('auth', LIST_CARDS, ({ User }) => User.payment_methods_center.listCards);

// Changes to saved cards fail only if the server returns `false`. A missing value counts as success.
export const deleteCard = (card: Variables<'DELETE_CARD'>) =>
  runMutation('auth', DELETE_CARD, ({ User }) => User.payment_methods_center.deleteCard !== false, card);

export const setDefaultCard = (card: Variables<'SET_DEFAULT_CARD'>) =>
  runMutation(
    'auth',
    SET_DEFAULT_CARD,
    ({ User }) => User.payment_methods_center.setDefaultCard !== false,
    card,
  );

export const setCardName = (card: Variables<'SET_CARD_NAME'>) =>
  runMutation('auth', SET_CARD_NAME, ({ User }) => User.payment_methods_center.setCardName !== false, card);

export const makePayment = (payment: Variables<'MAKE_PAYMENT'>) =>
  runQuery(
    'auth',
    MAKE_PAYMENT,
    ({ User }) => User.payment_methods_center.makePayment,
    payment,
    withoutServerLog,
  );

export const getPriceWithPromoCode = (price: Variables<'GET_PROMO_CODE'>) =>
  runQuery('auth', GET_PROMO_CODE, ({ PromoCodes }) => PromoCodes.getPriceWithPromoCode, price);

export const addPendingTransaction = (
  pending_transaction: Variables<'USER_ADD_PENDING_TRANSACTION'>['pending_transaction'],
) =>
  runMutation('auth', USER_ADD_PENDING_TRANSACTION, ({ User }) => User.addPendingTransaction !== false, {
    pending_transaction,
  });

export type FeeDefinition = ApiResult<typeof fetchFeesList>[number];
export type SavedCard = ApiResult<typeof listCards>[number];
export type GatewayDetails = ApiResult<typeof fetchPayfortDetails>;
