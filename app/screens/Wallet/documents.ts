import type { Document } from '@/contract/document';

export const GET_POINTS_HISTORY = /* GraphQL */ `
query getPointsHistory($type: PointsHistoryEnum!) {
  User {
    payment_methods_center {
      getPointsHistory(type: $type) { type creation_date expiry_date amount points_transaction_id }
    }
  }
}` as Document<'GET_POINTS_HISTORY'>;

export const GET_POINT_DESCRIPTION = /* GraphQL */ `
query getPointsTransactionDescription($points_transaction_id: Int!) {
  User {
    payment_methods_center {
      getPointsTransactionDescription(points_transaction_id: $points_transaction_id) { ar en }
    }
  }
}` as Document<'GET_POINT_DESCRIPTION'>;

export const GET_POINTS_PRICING = /* GraphQL */ `
query getPointsPricing($points: Int!) {
  User { payment_methods_center { getPointsPricing(points: $points) { points sar } } }
}` as Document<'GET_POINTS_PRICING'>;
