export const bidding = {
  agree_to: { ar: 'I agree to', en: 'I agree to' },
  bid_submission_fee: { ar: 'Bid Submission Fee', en: 'Bid Submission Fee' },
  bid_submission_fee_desc: {
    ar: 'Refundable when the sale is not completed according to the terms and conditions',
    en: 'Refundable when the sale is not completed according to the terms and conditions',
  },
  browse_offer: { ar: 'Browse Offers', en: 'Browse Offers' },
  edit_offer: { ar: 'Edit Offer', en: 'Edit Offer' },
  enter_otp_to_verify: {
    ar: 'Enter the verification code we just sent to your number',
    en: 'Enter the verification code we just sent to your number',
  },
  lowest_price: { ar: 'Minimum price', en: 'Minimum price' },
  make_offer_error: {
    ar: 'قيمة العرض يجب أن تكون أكبر من {{amount}}',
    en: 'Offer amount must be greater than  {{amount}}',
  },
  make_purchase_offer: { ar: 'Make Purchase Offer', en: 'Make Purchase Offer' },
  no_current_offers: { ar: 'There are no offers submitted yet', en: 'There are no offers submitted yet' },
  number_of_bidders: { ar: 'Number of bidders', en: 'Number of bidders' },
  offer_ended: { ar: 'Offer Ended', en: 'Offer Ended' },
  offer_is_same_as_previous: {
    ar: 'Offer amount is the same as previous offer',
    en: 'Offer amount is the same as previous offer',
  },
  offer_submitted: {
    ar: 'The offer has been submitted successfully. The advertiser will contact you if the offer is accepted',
    en: 'The offer has been submitted successfully. The advertiser will contact you if the offer is accepted',
  },
  offer_terms: { ar: 'the terms and conditions', en: 'the terms and conditions' },
  offer_updated_successfully: { ar: 'Offer updated successfully', en: 'Offer updated successfully' },
  offers_end_text: {
    ar: 'ينتهي استقبال العروض:\n {{months}} شهر {{days}} يوم {{hours}} ساعة {{minutes}} دقيقة {{seconds}} ثانية',
    en: 'Receiving offers ends:\n {{months}} months {{days}} day {{hours}} hour {{minutes}} minute {{seconds}} second',
  },
  offers_made: { ar: 'Offers Made', en: 'Offers Made' },
  otp_verification: { ar: 'OTP Verification', en: 'OTP Verification' },
  quick_sale: { ar: 'Quick Sale', en: 'Quick Sale' },
  quick_sale_description: {
    ar: 'You can submit a purchase offer directly to the advertiser during the sale period.',
    en: 'You can submit a purchase offer directly to the advertiser during the sale period.',
  },
  quick_sale_service: { ar: 'of the quick sale service', en: 'of the quick sale service' },
  terms: { ar: 'Terms', en: 'Terms' },
  terms_of_service: { ar: 'Terms of Service', en: 'Terms of Service' },
  verify_now: { ar: 'Verify now', en: 'Verify now' },
};
