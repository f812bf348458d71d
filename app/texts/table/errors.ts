export const errors = {
  enter_valid_saudi_phone_number: {
    ar: 'الرجاء إدخال رقم جوال سعودي صحيح',
    en: 'Enter a valid Saudi mobile number',
  },
  error: { ar: 'خطأ', en: 'Error' },
  error_can_not_call_yourself: { ar: 'لا يمكنك الاتصال برقمك', en: 'You can not call your own phone number' },
  error_check_field_value: { ar: 'الرجاء التأكد من كافة الحقول', en: 'Please check all input fields' },
  error_invalid_birth_date: {
    ar: 'تاريخ الميلاد غير صحيح، يجب أن يكون العمر بين 21 و70 سنة',
    en: 'Please enter a valid birth date as the age must be between 21 and 70',
  },
  error_invalid_input: { ar: 'حقل {{input}} غير صحيح', en: 'Invalid {{input}}' },
  error_less_than_number: { ar: 'يجب ان يكون أقل من {{value}}', en: 'must be less than {{value}}' },
  error_more_than_number: { ar: 'يجب ان يكون اكبر من {{value}}', en: 'must be greater than {{value}}' },
  error_must_select_option: { ar: 'الرجاء اختيار أحد الخيارات', en: 'Select an option' },
  error_no_internet_connection: { ar: 'لا يوجد اتصال بالإنترنت', en: 'No internet connection' },
  error_only_number: { ar: 'أرقام فقط', en: 'Only numbers are allowed' },
  error_reason_too_short: { ar: 'السبب قصير جدًا', en: 'The reason is too short' },
  error_reported_in_progress: {
    ar: 'سيتم الإبلاغ عن هذا الخطأ و معالجته بأسرع وقت ممكن',
    en: 'This error will be reported and fixed as soon as possible',
  },
  error_sharing_twitter_not_found: {
    ar: 'تطبيق تويتر غير مثبت على جهازك',
    en: "Twitter isn't installed on your device",
  },
  error_sharing_whatsapp_not_found: {
    ar: 'تطبيق واتساب غير مثبت على جهازك',
    en: "WhatsApp isn't installed on your device",
  },
  error_something_wrong: {
    ar: 'نرجو مراسلة خدمة العملاء \n',
    en: 'Unexpected error just happened, please try again later',
  },
  error_sorry: { ar: 'نعتذر عن هذا الخطأ !', en: 'Sorry for this error' },
  field_error_date: { ar: 'التاريخ غير صحيح', en: 'wrong date' },
  field_error_id: { ar: 'رقم الهوية غير صحيح', en: 'wrong id' },
  field_error_phone: { ar: 'رقم الجوال غير صحيح', en: 'wrong phone number' },
  field_error_required: { ar: 'هذا الحقل مطلوب', en: 'this field is required' },
  'Invalid age and it is required': { ar: 'تاريخ الميلاد غير صحيح', en: 'The birth date field is invalid' },
  network_error: {
    ar: 'خطأ في الشبكة تحقق من اتصال الانترنت',
    en: 'Network error check your internet connection',
  },
};
