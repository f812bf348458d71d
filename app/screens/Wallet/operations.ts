import { type ApiResult, runQuery } from '@/app/api/graphql';
import type { Variables } from '@/contract/document';
import { GET_POINT_DESCRIPTION, GET_POINTS_HISTORY, GET_POINTS_PRICING } from './documents';

export const getPointsHistory = (type: Variables<'GET_POINTS_HISTORY'>['type']) =>
  runQuery('auth', GET_POINTS_HISTORY, ({ User }) => User.payment_methods_center.getPointsHistory, { type });

export const getPointsTransactionDescription = (points_transaction_id: number) =>
  runQuery(
    'auth',
    GET_POINT_DESCRIPTION,
    ({ User }) => User.payment_methods_center.getPointsTransactionDescription,
    { points_transaction_id },
  );

export const getPointsPricing = (points: number) =>
  runQuery('auth', GET_POINTS_PRICING, ({ User }) => User.payment_methods_center.getPointsPricing, {
    points,
  });

export type PointsTransaction = ApiResult<typeof getPointsHistory>[number];
