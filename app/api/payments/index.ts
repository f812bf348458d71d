import type { Variables } from '@/contract/document';
import { type Found, runQuery } from '../graphql';
import { GET_MY_PACKAGES, MAKE_POINTS_PAYMENT } from './documents';

export { readOffer } from './readOffer';
export { transactionTypes } from './transactionTypes';

/**
 * Pays from the wallet. `payload` is the text of what is paid for, `custom_amount` whole points.
 * Only a plain `true` says that it is paid.
 */
export const makePointsPayment = (payment: Variables<'MAKE_POINTS_PAYMENT'>) =>
  runQuery('auth', MAKE_POINTS_PAYMENT, ({ User }) => User.payment_methods_center.makePointsPayment, payment);

/** The packages that the server offers the signed-in broker. */
export const fetchMyPackagesList = () =>
  runQuery('auth', GET_MY_PACKAGES, ({ Offices }) => Offices.Package.getMyPackages);

export type OfficePackage = Found<typeof fetchMyPackagesList>[number];
