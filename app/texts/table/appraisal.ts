export const appraisal = {
  appraisal: { ar: 'Real Estate Appraisal', en: 'Real Estate Appraisal' },
  appraisal_description: { ar: 'Appraisal description', en: 'Appraisal description' },
  appraisal_description_message: {
    ar: 'Certified real estate appraisal in all Kingdom cities',
    en: 'Certified real estate appraisal in all Kingdom cities',
  },
  appraisal_property_type: { ar: 'Appraisal property type', en: 'Appraisal property type' },
  appraisal_requester_location: { ar: 'Appraisal requester location', en: 'Appraisal requester location' },
  appraisal_requester_name: { ar: 'Appraisal requester name', en: 'Appraisal requester name' },
  appraisal_step_1: { ar: 'Requester info', en: 'Requester info' },
  appraisal_step_2: { ar: 'Property', en: 'Property' },
  appraisal_step_3: { ar: 'Property location', en: 'Property location' },
  appraisal_step_4: { ar: 'Documents', en: 'Documents' },
  appraisal_success_message: {
    ar: 'Request sent successfully, we will contact you soon',
    en: 'Request sent successfully, we will contact you soon',
  },
  buying: { ar: 'Buying', en: 'Buying' },
  construction_license: { ar: 'Construction License', en: 'Construction License' },
  consultancy_note: {
    ar: 'Data will be sent to the service provider to process your request',
    en: 'Data will be sent to the service provider to process your request',
  },
  directed_to: { ar: 'Appraisal directed to', en: 'Appraisal directed to' },
  hint_email: { ar: 'Email', en: 'Email' },
  other_contracts: { ar: 'Other contracts', en: 'Other contracts' },
  parcel_area: { ar: 'Area', en: 'Area' },
  purpose: { ar: 'Appraisal purpose', en: 'Appraisal purpose' },
  purpose_text: { ar: 'Appraisal purpose details', en: 'Appraisal purpose details' },
  request_real_estate_appraisal_button: {
    ar: 'Request certified real estate appraisal',
    en: 'Request certified real estate appraisal',
  },
  request_real_estate_appraisal_button_description: {
    ar: 'Evaluating real estate assets and their value',
    en: 'Evaluating real estate assets and their value',
  },
  request_real_estate_consultancy_button: {
    ar: 'Request real estate consultancy',
    en: 'Request real estate consultancy',
  },
  request_real_estate_consultancy_button_description: {
    ar: 'Get a comprehensive study on real estate or the market',
    en: 'Get a comprehensive study on real estate or the market',
  },
  selling: { ar: 'Selling', en: 'Selling' },
};
