export const agreements = {
  add_agreement_terms: { ar: 'Add agreement terms', en: 'Add agreement terms' },
  add_existing_marketing_agreement: {
    ar: 'Add existing marketing agreement',
    en: 'Add existing marketing agreement',
  },
  agent_birthdate: { ar: 'Agent birthdate', en: 'Agent birthdate' },
  agent_evaluation_enter_description: {
    ar: 'Agent evaluation enter description',
    en: 'Agent evaluation enter description',
  },
  agent_evaluation_title: {
    ar: 'How do you rate your call with the owner?',
    en: 'How do you rate your call with the owner?',
  },
  agent_phone_number: { ar: 'Agent phone number', en: 'Agent phone number' },
  agent_verification_accept_agreement: {
    ar: 'Agent verification accept agreement',
    en: 'Agent verification accept agreement',
  },
  agent_verification_active: { ar: 'Agent verification active', en: 'Agent verification active' },
  agent_verification_add: { ar: 'Agent verification add', en: 'Agent verification add' },
  agent_verification_agreement: { ar: 'Agreements', en: 'Agreements' },
  agent_verification_agreement_coverage: {
    ar: 'Agent verification agreement coverage',
    en: 'Agent verification agreement coverage',
  },
  agent_verification_agreement_sended: {
    ar: 'Agent verification agreement sended',
    en: 'Agent verification agreement sended',
  },
  agent_verification_agreement_successfully: {
    ar: 'Agent verification agreement successfully',
    en: 'Agent verification agreement successfully',
  },
  agent_verification_agreement_type: {
    ar: 'Agent verification agreement type',
    en: 'Agent verification agreement type',
  },
  agent_verification_already_finished: {
    ar: 'Agent verification already finished',
    en: 'Agent verification already finished',
  },
  agent_verification_archived: { ar: 'Agent verification archived', en: 'Agent verification archived' },
  agent_verification_contract_review: {
    ar: 'Agent verification contract review',
    en: 'Agent verification contract review',
  },
  agent_verification_contract_verification: {
    ar: 'Agent verification contract verification',
    en: 'Agent verification contract verification',
  },
  agent_verification_ended: { ar: 'Agent verification ended', en: 'Agent verification ended' },
  agent_verification_enter_partـdescription: {
    ar: 'الرجاء إدخال معلومات الجزء الخاضع للاتفاقية',
    en: 'Please enter part description',
  },
  agent_verification_entire_building: {
    ar: 'Agent verification entire building',
    en: 'Agent verification entire building',
  },
  agent_verification_i_have_react_and_accept: {
    ar: 'I have read the full details of the 6 articles agreement and I pledge to abide it and agree to all terms',
    en: 'I have read the full details of the 6 articles agreement and I pledge to abide it and agree to all terms',
  },
  agent_verification_information_sended: {
    ar: 'Agent verification information sended',
    en: 'Agent verification information sended',
  },
  agent_verification_is_rejected: {
    ar: 'Agent verification is rejected',
    en: 'Agent verification is rejected',
  },
  agent_verification_is_waiting_property_verficatiion: {
    ar: 'Agent verification is waiting property verficatiion',
    en: 'Agent verification is waiting property verficatiion',
  },
  agent_verification_is_waiting_second_part: {
    ar: 'Agent verification is waiting second part',
    en: 'Agent verification is waiting second part',
  },
  agent_verification_no: { ar: 'Agent verification no', en: 'Agent verification no' },
  agent_verification_other_info: { ar: 'Agent verification other info', en: 'Agent verification other info' },
  agent_verification_other_role: { ar: 'Agent verification other role', en: 'Agent verification other role' },
  agent_verification_owner_verification: {
    ar: 'Waiting for owner verification',
    en: 'Waiting for owner verification',
  },
  agent_verification_part_building: {
    ar: 'Agent verification part building',
    en: 'Agent verification part building',
  },
  agent_verification_partـdescription: { ar: 'وصف الجزء المحدد محل الاتفاقية', en: 'Part description' },
  agent_verification_property_info: {
    ar: 'Agent verification property info',
    en: 'Agent verification property info',
  },
  agent_verification_rejected: { ar: 'Agent verification rejected', en: 'Agent verification rejected' },
  agent_verification_reverification: {
    ar: 'Agent verification reverification',
    en: 'Agent verification reverification',
  },
  agent_verification_view: { ar: 'Agent verification view', en: 'Agent verification view' },
  agent_verification_waiting_agreement_info: {
    ar: 'Agent verification waiting agreement info',
    en: 'Agent verification waiting agreement info',
  },
  agent_verification_waiting_owner_approval: {
    ar: 'Agent verification waiting owner approval',
    en: 'Agent verification waiting owner approval',
  },
  agent_verification_waiting_property_verification: {
    ar: 'Agent verification waiting property verification',
    en: 'Agent verification waiting property verification',
  },
  agent_verification_waiting_second_approval: {
    ar: 'Agent verification waiting second approval',
    en: 'Agent verification waiting second approval',
  },
  agent_verification_your_info: { ar: 'Agent verification your info', en: 'Agent verification your info' },
  agent_verification_your_role: { ar: 'Agent verification your role', en: 'Agent verification your role' },
  agreement_added_successfully: { ar: 'Agreement added successfully', en: 'Agreement added successfully' },
  agreement_image: { ar: 'Agreement image', en: 'Agreement image' },
  attach_deed_image: { ar: 'Attach deed image', en: 'Attach deed image' },
  contract_duration: { ar: 'Contract duration', en: 'Contract duration' },
  create_new_marketing_agreement: { ar: 'إنشاء اتفاقية جديدة', en: 'Create new agreement' },
  crno: { ar: 'Commercial Registration', en: 'Commercial Registration' },
  enter_address: { ar: 'Enter address', en: 'Enter address' },
  exclusive: { ar: 'Exclusive', en: 'Exclusive' },
  full_name: { ar: 'Full name', en: 'Full name' },
  iqama: { ar: 'IQAMAH', en: 'IQAMAH' },
  more_than_nine: { ar: 'More than nine', en: 'More than nine' },
  more_than_thousand: { ar: 'More than thousand', en: 'More than thousand' },
  nid: { ar: 'National ID', en: 'National ID' },
  non_exclusive: { ar: 'Non exclusive', en: 'Non exclusive' },
  property_value: { ar: 'Property value', en: 'Property value' },
  rejected: { ar: 'Rejected', en: 'Rejected' },
  service_for_subscribers_only: { ar: 'Service for subscribers only', en: 'Service for subscribers only' },
};
