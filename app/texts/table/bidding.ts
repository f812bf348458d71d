export const bidding = {
  agree_to: { ar: 'أوافق على', en: 'I agree to' },
  bid_submission_fee: { ar: 'رسوم تقديم العرض', en: 'Bid Submission Fee' },
  bid_submission_fee_desc: {
    ar: 'تُسترد وفق الشروط والأحكام إذا لم يكتمل البيع',
    en: 'Refundable when the sale is not completed according to the terms and conditions',
  },
  bid_submission_fee_paid: { ar: 'مدفوعة', en: 'Paid' },
  browse_offer: { ar: 'تصفح العروض', en: 'Browse Offers' },
  edit_offer: { ar: 'تعديل العرض', en: 'Edit Offer' },
  enter_otp_to_verify: {
    ar: 'أدخل رمز التحقق المرسل إلى رقمك',
    en: 'Enter the verification code we just sent to your number',
  },
  lowest_price: { ar: 'أقل سعر', en: 'Minimum price' },
  make_offer_error: {
    ar: 'قيمة العرض يجب أن تكون أكبر من {{amount}}',
    en: 'Offer amount must be greater than  {{amount}}',
  },
  make_purchase_offer: { ar: 'تقديم عرض شراء', en: 'Make Purchase Offer' },
  no_current_offers: { ar: 'لا توجد عروض مقدمة بعد', en: 'There are no offers submitted yet' },
  number_of_bidders: { ar: 'عدد مقدمي العروض', en: 'Number of bidders' },
  offer_ended: { ar: 'انتهى العرض', en: 'Offer Ended' },
  offer_is_same_as_previous: {
    ar: 'مبلغ العرض هو نفسه مبلغ العرض السابق',
    en: 'Offer amount is the same as previous offer',
  },
  offer_submitted: {
    ar: 'تم تقديم العرض، وسيتواصل معك المعلن عند قبوله',
    en: 'The offer has been submitted successfully. The advertiser will contact you if the offer is accepted',
  },
  offer_terms: { ar: 'الشروط والأحكام', en: 'the terms and conditions' },
  offer_updated_successfully: { ar: 'تم تعديل العرض', en: 'Offer updated successfully' },
  offers_end_text: {
    ar: 'ينتهي استقبال العروض:\n {{months}} شهر {{days}} يوم {{hours}} ساعة {{minutes}} دقيقة {{seconds}} ثانية',
    en: 'Receiving offers ends:\n {{months}} months {{days}} day {{hours}} hour {{minutes}} minute {{seconds}} second',
  },
  offers_made: { ar: 'العروض المقدمة', en: 'Offers Made' },
  otp_verification: { ar: 'التحقق من الرمز', en: 'OTP Verification' },
  quick_sale: { ar: 'البيع السريع', en: 'Quick Sale' },
  quick_sale_description: {
    ar: 'يمكنك تقديم عرض شراء للمعلن مباشرة خلال فترة البيع.',
    en: 'You can submit a purchase offer directly to the advertiser during the sale period.',
  },
  quick_sale_service: { ar: 'لخدمة البيع السريع', en: 'of the quick sale service' },
  terms: { ar: 'الشروط', en: 'Terms' },
  terms_of_service: { ar: 'شروط الخدمة', en: 'Terms of Service' },
  verify_now: { ar: 'وثّق الآن', en: 'Verify now' },
};
