export const offices = {
  accept: { ar: 'Accept', en: 'Accept' },
  choose_office_hint: { ar: 'Drag the map to select a location', en: 'Drag the map to select a location' },
  choose_office_location: { ar: 'Choose Location', en: 'Choose Location' },
  explanatory_points: { ar: 'Explanatory points', en: 'Explanatory points' },
  iam_error: { ar: 'IAM (Absher) Error', en: 'IAM (Absher) Error' },
  joining_office_accepted_confirmed: {
    ar: 'You have been added to the office',
    en: 'You have been added to the office',
  },
  joining_office_accepted_error: { ar: 'Joining office accepted error', en: 'Joining office accepted error' },
  joining_office_join: { ar: 'Join', en: 'Join' },
  joining_office_note_1: {
    ar: 'When you confirm joining all your list will be under the office account',
    en: 'When you confirm joining all your list will be under the office account',
  },
  joining_office_note_2: {
    ar: "Your profile will be changed to the offices' profile",
    en: "Your profile will be changed to the offices' profile",
  },
  joining_office_note_3: { ar: 'Joining office note 3', en: 'Joining office note 3' },
  joining_office_note_4: {
    ar: 'The office owner can move your listing to another user and delete your account.',
    en: 'The office owner can move your listing to another user and delete your account.',
  },
  joining_office_note_confirmation: {
    ar: 'By continuing, you agree with all of the previous points.',
    en: 'By continuing, you agree with all of the previous points.',
  },
  joining_office_title: { ar: 'Joining an office', en: 'Joining an office' },
  leave_office_request_warning: {
    ar: 'Are you sure you want to leave the shared account?',
    en: 'Are you sure you want to leave the shared account?',
  },
  office_agreement: {
    ar: 'أنا {{full_name}} هوية رقم {{id}} أتعهد أني أملك/مفوض على السجل التجاري رقم {{cert_id}} والمسؤول عنه',
    en: 'I {{full_name}} ID number {{id}} I own/authorized on the commercial register {{cert_id}}',
  },
  office_employee_removal_success: { ar: 'User removed successfully', en: 'User removed successfully' },
  office_employee_remove_option_1: { ar: 'Remove user', en: 'Remove user' },
  office_employee_remove_option_2: { ar: 'استبعاد المستخدم مع نقل اعلاناته إلى حسابه', en: '' },
  office_employee_remove_warning: {
    ar: 'Are you sure you want to remove this user?',
    en: 'Are you sure you want to remove this user?',
  },
  office_location_updated_successfully: {
    ar: 'Office location updated successfully',
    en: 'Office location updated successfully',
  },
  office_verification_init_continue: { ar: 'Continue', en: 'Continue' },
  office_verification_init_points_1: {
    ar: 'A commercial registry with real estate activity.',
    en: 'A commercial registry with real estate activity.',
  },
  office_verification_init_points_2: {
    ar: 'Account verification through IAM (Absher).',
    en: 'Account verification through IAM (Absher).',
  },
  office_verification_init_points_3: {
    ar: 'The account name will be changed to the name in the commercial register.',
    en: 'The account name will be changed to the name in the commercial register.',
  },
  office_verification_init_title: { ar: 'This service requires', en: 'This service requires' },
  office_verification_pending: { ar: 'Office verification pending', en: 'Office verification pending' },
  remove: { ar: 'Remove', en: 'Remove' },
  select_location_inside_saudi: {
    ar: 'Please select location inside Saudi Arabia',
    en: 'Please select location inside Saudi Arabia',
  },
  unknown_error: { ar: 'unknown error', en: 'unknown error' },
  upload_office_license: { ar: 'Please upload your office license', en: 'Please upload your office license' },
  verify_office_certificate: { ar: 'Commercial Registration No', en: 'Commercial Registration No' },
  verify_office_certificate_placeholder: {
    ar: 'Please enter 10 digits certificate ID',
    en: 'Please enter 10 digits certificate ID',
  },
  verify_office_error_certificate: {
    ar: 'Please enter correct commercial registration no',
    en: 'Please enter correct commercial registration no',
  },
  verify_office_error_iam: {
    ar: "Account isn't verified throw IAM (Absher) please try again",
    en: "Account isn't verified throw IAM (Absher) please try again",
  },
};
