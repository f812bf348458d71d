import type { Document } from '@/contract/document';

export const MAKE_POINTS_PAYMENT = /* GraphQL */ `
mutation makePointsPayment($transaction_type: Int!, $payload: String!, $custom_amount: Int) {
  User {
    payment_methods_center {
      makePointsPayment(transaction_type: $transaction_type, payload: $payload, custom_amount: $custom_amount)
    }
  }
}` as Document<'MAKE_POINTS_PAYMENT'>;

export const GET_MY_PACKAGES = /* GraphQL */ `
{
  Offices {
    Package {
      getMyPackages {
        max_users max_boosts max_high_pr max_web_featured adding_user_fees name description
        sub_pkg_category sub_pkg_type status value offer_value category_name enabled new_value action note
      }
    }
  }
}` as Document<'GET_MY_PACKAGES'>;
