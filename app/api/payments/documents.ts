import type { Document } from '@/contract/document';

export const MAKE_POINTS_PAYMENT = /* GraphQL */ `
mutation makePointsPayment($transaction_type: Int!, $payload: String!, $custom_amount: Int) {
  User {
    payment_methods_center {
      makePointsPayment(transaction_type: $transaction_type, payload: $payload, custom_amount: $custom_amount)
    }
  }
}` as Document<'MAKE_POINTS_PAYMENT'>;
