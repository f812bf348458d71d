import type { Document } from '@/contract/document';

export const PAYFORT_DETAILS = /* GraphQL */ `
query payfortDetails($PayfortPayload: String) {
  User {
    payfortDetails(PayfortPayload: $PayfortPayload) {
      payfort_token_url payfort_payment_url payfort_access_code payfort_merchant_identifier
      device_public_ip encryptedPayfortPayload enable_mada_recurring mada_bins authorization_transaction_ids
    }
  }
}` as Document<'PAYFORT_DETAILS'>;

export const GET_PAYFORT_REQUEST_SIGNATURE = /* GraphQL */ `
query getPayfortRequestSignature($PayfortRequest: String!, $AccessCode: String!) {
  User { getPayfortRequestSignature(PayfortRequest: $PayfortRequest, AccessCode: $AccessCode) }
}` as Document<'GET_PAYFORT_REQUEST_SIGNATURE'>;

export const LIST_CARDS = /* GraphQL */ `
{
  User {
    payment_methods_center {
      listCards {
        card_holder_name card_type card_expiry_date card_currency card_number last_used_time default_card
        card_name card_cvv_required agreement_id
      }
    }
  }
}` as Document<'LIST_CARDS'>;

export const DELETE_CARD = /* GraphQL */ `
mutation deleteCard($card_number: String!, $card_expiry_date: String!) {
  User {
    payment_methods_center { deleteCard(card_number: $card_number, card_expiry_date: $card_expiry_date) }
  }
}` as Document<'DELETE_CARD'>;

export const SET_DEFAULT_CARD = /* GraphQL */ `
mutation setDefaultCard($card_number: String!, $card_expiry_date: String!) {
  User {
    payment_methods_center { setDefaultCard(card_number: $card_number, card_expiry_date: $card_expiry_date) }
  }
}` as Document<'SET_DEFAULT_CARD'>;

export const SET_CARD_NAME = /* GraphQL */ `
mutation setCardName($card_number: String!, $card_expiry_date: String!, $card_name: String!) {
  User {
    payment_methods_center {
      setCardName(card_number: $card_number, card_expiry_date: $card_expiry_date, card_name: $card_name)
    }
  }
}` as Document<'SET_CARD_NAME'>;

export const MAKE_PAYMENT = /* GraphQL */ `
mutation makePayment(
  $card_number: String!, $card_expiry_date: String!, $card_cvv: String,
  $payment_info: PaymentInfo, $command: PayfortCommand
) {
  User {
    payment_methods_center {
      makePayment(
        card_number: $card_number, card_expiry_date: $card_expiry_date, card_cvv: $card_cvv,
        payment_info: $payment_info, command: $command
      ) { success response_message redirection_url }
    }
  }
}` as Document<'MAKE_PAYMENT'>;

export const GET_PROMO_CODE = /* GraphQL */ `
query getPriceWithPromoCode($transaction_type_id: Int!, $amount: Float!, $promo_code: String!) {
  PromoCodes {
    getPriceWithPromoCode(
      transaction_type_id: $transaction_type_id, amount: $amount, promo_code: $promo_code
    ) { price_after_discount discount_value }
  }
}` as Document<'GET_PROMO_CODE'>;

export const GET_SUBSCRIPTIONS_TERMS = /* GraphQL */ `
{ Info { subscriptionTerms } }` as Document<'GET_SUBSCRIPTIONS_TERMS'>;

export const FEES = /* GraphQL */ `
query fees {
  Offices { fees { name_ar name_en description transaction_type transaction_category value } }
}` as Document<'FEES'>;

export const PACKAGES = /* GraphQL */ `
query packages {
  Offices {
    packages {
      max_users max_boosts max_high_pr max_web_featured name description
      sub_pkg_category sub_pkg_type status value
    }
  }
}` as Document<'PACKAGES'>;

export const USER_ADD_PENDING_TRANSACTION = /* GraphQL */ `
mutation addPendingTransaction($pending_transaction: PendingTransactionInput!) {
  User { addPendingTransaction(pending_transaction: $pending_transaction) }
}` as Document<'USER_ADD_PENDING_TRANSACTION'>;
