export const rentNowPayLater = {
  advertiser_info: { ar: 'معلومات المعلن ({{name}})', en: 'Advertiser Information ({{name}})' },
  calculate: { ar: 'Calculate', en: 'Calculate' },
  close: { ar: 'Close', en: 'Close' },
  collect_rent_tarvik_caption: {
    ar: 'Offer monthly payment option and receive rent in advance',
    en: 'Offer monthly payment option and receive rent in advance',
  },
  collect_rent_via_tarvik: { ar: 'Collect rent via Tarvik', en: 'Collect rent via Tarvik' },
  downpayment_value: { ar: 'Down Payment Value', en: 'Down Payment Value' },
  financial_capability: { ar: 'Financial Capability Data', en: 'Financial Capability Data' },
  iam_dialog_description: {
    ar: 'Please verify your account with the national ID to complete the personal information.',
    en: 'Please verify your account with the national ID to complete the personal information.',
  },
  include_first_last_month: {
    ar: 'Includes the first month rent and fees',
    en: 'Includes the first month rent and fees',
  },
  learn_more: { ar: 'Learn more about the service', en: 'Learn more about the service' },
  monthly_income: { ar: 'Monthly Income', en: 'Monthly Income' },
  monthy_payment_amount: { ar: 'Monthly Payment Amount', en: 'Monthly Payment Amount' },
  monthy_payments: { ar: 'Monthly Payments', en: 'Monthly Payments' },
  not_enabled: { ar: 'Not Enabled', en: 'Not Enabled' },
  pay_downpayment: { ar: 'Paying the Down Payment', en: 'Paying the Down Payment' },
  payment_schedule: { ar: 'Payment Schedule', en: 'Payment Schedule' },
  rent_now: { ar: 'Rent Now', en: 'Rent Now' },
  rnpl_activate_service: { ar: 'Activate Service', en: 'Activate Service' },
  rnpl_additional_annual_fee: {
    ar: 'Annual fees for services (water, electricity, ...)',
    en: 'Annual fees for services (water, electricity, ...)',
  },
  rnpl_agreement: {
    ar: 'I agree that Tarvik platform will sublease the unit',
    en: 'I agree that Tarvik platform will sublease the unit',
  },
  rnpl_agreement_user: {
    ar: 'I contacted the advertiser and he agreed that Tarvik platform will rent his property and then re-rent it to me (sublease).',
    en: 'I contacted the advertiser and he agreed that Tarvik platform will rent his property and then re-rent it to me (sublease).',
  },
  rnpl_annual_rent: { ar: 'Confirm the annual rent amount', en: 'Confirm the annual rent amount' },
  rnpl_bad_financial: {
    ar: 'Your monthly net income may not be suitable for the monthly rent amount! To get the service, browse other properties.',
    en: 'Your monthly net income may not be suitable for the monthly rent amount! To get the service, browse other properties.',
  },
  rnpl_bad_financial_error: {
    ar: 'The monthly rent amount may be higher than your financial capabilities, we suggest looking for another property suitable for you.',
    en: 'The monthly rent amount may be higher than your financial capabilities, we suggest looking for another property suitable for you.',
  },
  rnpl_benefit_1: {
    ar: 'Ensure the lessor the rent amount for one year in advance.',
    en: 'Ensure the lessor the rent amount for one year in advance.',
  },
  rnpl_benefit_2: {
    ar: 'Relieve the lessor from following up on collection.',
    en: 'Relieve the lessor from following up on collection.',
  },
  rnpl_benefit_3: {
    ar: 'The lessor does not bear any additional fees.',
    en: 'The lessor does not bear any additional fees.',
  },
  rnpl_benefit_description: {
    ar: 'Ensure your annual rent in advance when activating the monthly payment option, where the platform rents the unit and then re-rents it (sublease) to the tenant with monthly payments',
    en: 'Ensure your annual rent in advance when activating the monthly payment option, where the platform rents the unit and then re-rents it (sublease) to the tenant with monthly payments',
  },
  rnpl_benefit_header: {
    ar: 'What are the benefits of the service?',
    en: 'What are the benefits of the service?',
  },
  rnpl_comission: { ar: 'Broker commission', en: 'Broker commission' },
  rnpl_downpayment_success: {
    ar: 'Your request has been sent successfully, you will be contacted within 3 working days.',
    en: 'Your request has been sent successfully, you will be contacted within 3 working days.',
  },
  rnpl_form_caption: {
    ar: '- By continuing, you agree to provide Tarvik platform with any required documents to verify the accuracy of the income data.',
    en: '- By continuing, you agree to provide Tarvik platform with any required documents to verify the accuracy of the income data.',
  },
  rnpl_good_financial: {
    ar: 'Your monthly net income is suitable for the monthly rent amount',
    en: 'Your monthly net income is suitable for the monthly rent amount',
  },
  rnpl_insurance_amount: { ar: 'Insurance Amount', en: 'Insurance Amount' },
  rnpl_offer_amount: { ar: 'يبدأ من {{amount}} ريال شهرياً', en: 'Starting from {{amount}} SAR monthly' },
  rnpl_offer_title: {
    ar: 'Pay annual rent in monthly installments',
    en: 'Pay annual rent in monthly installments',
  },
  rnpl_payment_refund: {
    ar: 'You can refund the down payment at any time before issuing the lease contract for the property',
    en: 'You can refund the down payment at any time before issuing the lease contract for the property',
  },
  rnpl_payment_worry: {
    ar: 'Worried about changing your mind? Don’t worry!',
    en: 'Worried about changing your mind? Don’t worry!',
  },
  rnpl_service_activated: {
    ar: 'The service has been activated successfully.',
    en: 'The service has been activated successfully.',
  },
  rnpl_service_how: { ar: 'How does the service work?', en: 'How does the service work?' },
  rnpl_user_description: {
    ar: 'This service is to help you divide the annual rent payment, where Tarvik platform rents the unit from the lessor and then re-rents it to you with monthly payments.',
    en: 'This service is to help you divide the annual rent payment, where Tarvik platform rents the unit from the lessor and then re-rents it to you with monthly payments.',
  },
  rnpl_user_step_1: {
    ar: 'Check the suitability of the rent amount for your financial ability, and you can do this by entering your salary and monthly commitments.',
    en: 'Check the suitability of the rent amount for your financial ability, and you can do this by entering your salary and monthly commitments.',
  },
  rnpl_user_step_2: {
    ar: 'Contact the advertiser to agree that Tarvik platform will rent the unit from him and then re-rent it to you (sublease).',
    en: 'Contact the advertiser to agree that Tarvik platform will rent the unit from him and then re-rent it to you (sublease).',
  },
  rnpl_user_step_3: {
    ar: 'Submit a request for Tarvik to contact you to rent the unit and re-rent it to you.',
    en: 'Submit a request for Tarvik to contact you to rent the unit and re-rent it to you.',
  },
  service_not_available_for_insurance: {
    ar: 'Service cannot be activated with insurance amount',
    en: 'Service cannot be activated with insurance amount',
  },
  show_payment_schedule: { ar: 'Show Payment Schedule', en: 'Show Payment Schedule' },
  submit_request: { ar: 'Submit Request', en: 'Submit Request' },
  summary: { ar: 'Summary', en: 'Summary' },
  total_annual_rent: { ar: 'Total Annual Rent', en: 'Total Annual Rent' },
  total_commitments: { ar: 'Total Commitments', en: 'Total Commitments' },
};
