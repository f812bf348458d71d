import type { Variables } from '@/contract/document';
import { type ApiResult, runQuery } from '../graphql';
import { GET_MY_PACKAGES, MAKE_POINTS_PAYMENT } from './documents';

export { parsePackageDescription } from './parsePackageDescription';
export { transactionTypes } from './transactionTypes';

/**
 * Pays from the wallet. `payload` describes the purchase as JSON text, and `custom_amount` is in whole
 * points. Only `true` means that the payment has succeeded.
 */
export const makePointsPayment = (payment: Variables<'MAKE_POINTS_PAYMENT'>) =>
  runQuery('auth', MAKE_POINTS_PAYMENT, ({ User }) => User.payment_methods_center.makePointsPayment, payment);

/** Fetches the packages that the signed-in broker can buy. */
export const fetchMyPackagesList = () =>
  runQuery('auth', GET_MY_PACKAGES, ({ Offices }) => Offices.Package.getMyPackages);

export type OfficePackage = ApiResult<typeof fetchMyPackagesList>[number];
