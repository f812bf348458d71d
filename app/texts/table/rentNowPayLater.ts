export const rentNowPayLater = {
  advertiser_info: { ar: 'معلومات المعلن ({{name}})', en: 'Advertiser Information ({{name}})' },
  calculate: { ar: 'احسب', en: 'Calculate' },
  close: { ar: 'إغلاق', en: 'Close' },
  collect_rent_tarvik_caption: {
    ar: 'إتاحة الدفع الشهري مع استلام الإيجار مقدماً',
    en: 'Offer monthly payment option and receive rent in advance',
  },
  collect_rent_via_tarvik: { ar: 'تحصيل الإيجار عبر ترفيك', en: 'Collect rent via Tarvik' },
  downpayment_value: { ar: 'قيمة الدفعة الأولى', en: 'Down Payment Value' },
  financial_capability: { ar: 'بيانات القدرة المالية', en: 'Financial Capability Data' },
  iam_dialog_description: {
    ar: 'الرجاء توثيق حسابك بالهوية الوطنية لإكمال المعلومات الشخصية.',
    en: 'Please verify your account with the national ID to complete the personal information.',
  },
  include_first_last_month: {
    ar: 'تشمل إيجار الشهر الأول والرسوم',
    en: 'Includes the first month rent and fees',
  },
  learn_more: { ar: 'اعرف المزيد عن الخدمة', en: 'Learn more about the service' },
  monthly_income: { ar: 'الدخل الشهري', en: 'Monthly Income' },
  monthy_payment_amount: { ar: 'مبلغ الدفعة الشهرية', en: 'Monthly Payment Amount' },
  monthy_payments: { ar: 'الدفعات الشهرية', en: 'Monthly Payments' },
  not_enabled: { ar: 'غير مفعلة', en: 'Not Enabled' },
  pay_downpayment: { ar: 'سداد الدفعة الأولى', en: 'Paying the Down Payment' },
  payment_schedule: { ar: 'جدول الدفعات', en: 'Payment Schedule' },
  rent_now: { ar: 'استأجر الآن', en: 'Rent Now' },
  rnpl_activate_service: { ar: 'تفعيل الخدمة', en: 'Activate Service' },
  rnpl_additional_annual_fee: {
    ar: 'الرسوم السنوية للخدمات (ماء، كهرباء، ...)',
    en: 'Annual fees for services (water, electricity, ...)',
  },
  rnpl_agreement: {
    ar: 'أوافق على أن تؤجر منصة ترفيك الوحدة من الباطن',
    en: 'I agree that Tarvik platform will sublease the unit',
  },
  rnpl_agreement_user: {
    ar: 'تواصلت مع المعلن ووافق على أن تستأجر منصة ترفيك عقاره ثم تعيد تأجيره لي (تأجير من الباطن).',
    en: 'I contacted the advertiser and he agreed that Tarvik platform will rent his property and then re-rent it to me (sublease).',
  },
  rnpl_annual_rent: { ar: 'تأكيد مبلغ الإيجار السنوي', en: 'Confirm the annual rent amount' },
  rnpl_bad_financial: {
    ar: 'قد لا يناسب مبلغ الإيجار الشهري صافي دخلك. للاستفادة من الخدمة، يمكنك تصفح عقارات أخرى.',
    en: 'Your monthly net income may not be suitable for the monthly rent amount! To get the service, browse other properties.',
  },
  rnpl_bad_financial_error: {
    ar: 'قد يكون مبلغ الإيجار الشهري أعلى من قدرتك المالية، نقترح البحث عن عقار آخر يناسبك.',
    en: 'The monthly rent amount may be higher than your financial capabilities, we suggest looking for another property suitable for you.',
  },
  rnpl_benefit_1: {
    ar: 'ضمان حصول المؤجر على إيجار سنة كاملة مقدماً.',
    en: 'Ensure the lessor the rent amount for one year in advance.',
  },
  rnpl_benefit_2: {
    ar: 'إعفاء المؤجر من متابعة التحصيل.',
    en: 'Relieve the lessor from following up on collection.',
  },
  rnpl_benefit_3: {
    ar: 'لا يتحمل المؤجر أي رسوم إضافية.',
    en: 'The lessor does not bear any additional fees.',
  },
  rnpl_benefit_description: {
    ar: 'إيجارك السنوي مضمون مقدماً عند تفعيل خيار الدفع الشهري، حيث تستأجر المنصة الوحدة ثم تعيد تأجيرها (من الباطن) للمستأجر بدفعات شهرية',
    en: 'Ensure your annual rent in advance when activating the monthly payment option, where the platform rents the unit and then re-rents it (sublease) to the tenant with monthly payments',
  },
  rnpl_benefit_header: { ar: 'ما مزايا الخدمة؟', en: 'What are the benefits of the service?' },
  rnpl_comission: { ar: 'عمولة الوسيط', en: 'Broker commission' },
  rnpl_downpayment_success: {
    ar: 'تم إرسال طلبك، وسنتواصل معك خلال 3 أيام عمل.',
    en: 'Your request has been sent successfully, you will be contacted within 3 working days.',
  },
  rnpl_form_caption: {
    ar: '- استمرارك يعني موافقتك على تزويد منصة ترفيك بأي مستندات مطلوبة للتحقق من صحة بيانات الدخل.',
    en: '- By continuing, you agree to provide Tarvik platform with any required documents to verify the accuracy of the income data.',
  },
  rnpl_good_financial: {
    ar: 'صافي دخلك الشهري يناسب مبلغ الإيجار الشهري',
    en: 'Your monthly net income is suitable for the monthly rent amount',
  },
  rnpl_insurance_amount: { ar: 'مبلغ التأمين', en: 'Insurance Amount' },
  rnpl_offer_amount: { ar: 'يبدأ من {{amount}} ريال شهرياً', en: 'Starting from {{amount}} SAR monthly' },
  rnpl_offer_title: {
    ar: 'سداد الإيجار السنوي على أقساط شهرية',
    en: 'Pay annual rent in monthly installments',
  },
  rnpl_payment_refund: {
    ar: 'يمكنك استرداد الدفعة الأولى في أي وقت قبل إصدار عقد إيجار العقار',
    en: 'You can refund the down payment at any time before issuing the lease contract for the property',
  },
  rnpl_payment_worry: {
    ar: 'ماذا لو تغيّر رأيك؟ لا داعي للقلق',
    en: 'Worried about changing your mind? Don’t worry!',
  },
  rnpl_service_activated: {
    ar: 'تم تفعيل الخدمة.',
    en: 'The service has been activated successfully.',
  },
  rnpl_service_how: { ar: 'كيف تعمل الخدمة؟', en: 'How does the service work?' },
  rnpl_user_description: {
    ar: 'تساعدك هذه الخدمة على تقسيط الإيجار السنوي، حيث تستأجر منصة ترفيك الوحدة من المؤجر ثم تعيد تأجيرها لك بدفعات شهرية.',
    en: 'This service is to help you divide the annual rent payment, where Tarvik platform rents the unit from the lessor and then re-rents it to you with monthly payments.',
  },
  rnpl_user_step_1: {
    ar: 'تأكد من أن مبلغ الإيجار يناسب قدرتك المالية، بإدخال راتبك والتزاماتك الشهرية.',
    en: 'Check the suitability of the rent amount for your financial ability, and you can do this by entering your salary and monthly commitments.',
  },
  rnpl_user_step_2: {
    ar: 'تواصل مع المعلن للاتفاق على أن تستأجر منصة ترفيك الوحدة منه ثم تعيد تأجيرها لك (من الباطن).',
    en: 'Contact the advertiser to agree that Tarvik platform will rent the unit from him and then re-rent it to you (sublease).',
  },
  rnpl_user_step_3: {
    ar: 'أرسل طلباً لتتواصل معك ترفيك وتستأجر الوحدة ثم تعيد تأجيرها لك.',
    en: 'Submit a request for Tarvik to contact you to rent the unit and re-rent it to you.',
  },
  service_not_available_for_insurance: {
    ar: 'لا يمكن تفعيل الخدمة مع وجود مبلغ تأمين',
    en: 'Service cannot be activated with insurance amount',
  },
  show_payment_schedule: { ar: 'عرض جدول الدفعات', en: 'Show Payment Schedule' },
  submit_request: { ar: 'إرسال الطلب', en: 'Submit Request' },
  submit_request_2: { ar: 'إرسال الطلب', en: 'Submit request' },
  summary: { ar: 'الملخص', en: 'Summary' },
  total_annual_rent: { ar: 'إجمالي الإيجار السنوي', en: 'Total Annual Rent' },
  total_commitments: { ar: 'إجمالي الالتزامات', en: 'Total Commitments' },
};
